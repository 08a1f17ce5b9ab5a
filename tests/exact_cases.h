// Positions count the real elements of an array, or the parts of a complex one: 2*n is re and 2*n + 1 is im of x[n].
// Inputs that are not listed are zero; outputs that are not listed are not looked at.
#pragma once

#include <initializer_list>
#include <utility>

struct ExactCase {
    const char* function;
    int flag;
    std::initializer_list<std::pair<int, double>> src, dst;
};

inline const std::initializer_list<ExactCase> exact_cases = {
    // ---- Complex DFT ----

    // The product with sin(2*pi/3) is formed in double and rounded once.
    {"kvtgDFTFwd_CToC_3_32fc", 8, {{3, 5}}, {{2, 4.330127239227295}}},
    // y_0 is (x_0 + x_2) + (x_1 + x_3).
    {"kvtgDFTFwd_CToC_4_32fc", 8, {{0, 1}, {2, 0x1p-24}, {6, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    // y_0 is summed as (x_0 + a_1) + a_2 in single precision, as x_0 + (a_1 + a_2) in double.
    {"kvtgDFTFwd_CToC_5_32fc", 8, {{0, 1}, {2, 0x1p-25}, {4, 0x1p-25}, {6, 0x1p-25}, {8, 0x1p-25}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_5_64fc", 8, {{0, 1}, {2, 0x1p-54}, {4, 0x1p-54}, {6, 0x1p-54}, {8, 0x1p-54}}, {{0, 1 + 0x1p-52}}},
    // The sine sum of y_2 and y_3 is +0, also where it adds zeros of both signs.
    {"kvtgDFTFwd_CToC_5_32fc", 8, {{0, -0.0}, {4, -0.0}, {6, -0.0}, {7, -0.0}}, {{4, 0.0}, {6, -0.0}}},
    {"kvtgDFTInv_CToC_5_64fc", 8, {{0, -0.0}, {4, -0.0}, {6, -0.0}, {7, -0.0}}, {{4, 0.0}, {6, -0.0}}},
    // The product with sin(pi/3) is formed in single precision, not in double as at length 3.
    {"kvtgDFTFwd_CToC_6_32fc", 8, {{5, 5}}, {{2, 4.330126762390137}, {3, -2.5}}},
    // A convolution in single precision, the pair form in double.
    {"kvtgDFTFwd_CToC_7_32fc", 8, {{2, 1}}, {{4, -0.222520977}, {7, -0.433883756}}},
    {"kvtgDFTFwd_CToC_7_64fc", 8, {{2, 1}}, {{4, -0.2225209339563144}, {7, -0.4338837391175581}}},
    // The twiddle factor is the nearest value to 1/sqrt(2), the scale factor is the one below it.
    {"kvtgDFTFwd_CToC_8_64fc", 8, {{2, 1}}, {{2, 0.7071067811865476}, {3, -0.7071067811865476}}},
    {"kvtgDFTFwd_CToC_2_64fc", 4, {{0, 1}}, {{0, 0.7071067811865475}, {2, 0.7071067811865475}}},
    // 4 x 2 in single precision: the split 2 x 4 gives the neighbouring value.
    {"kvtgDFTFwd_CToC_8_32fc", 8, {{3, 3}, {6, 1}}, {{2, 1.4142135381698608}}},
    // The outputs carry the roundings of both stages: they are not the nearest cosine or sine.
    {"kvtgDFTFwd_CToC_9_32fc", 8, {{2, 1}}, {{9, -0.342020124}, {16, 0.766044378}}},
    {"kvtgDFTFwd_CToC_9_64fc", 8, {{2, 1}}, {{5, -0.9848077530122081}}},
    // y_0 is a sum of pairs first; in double the cosines come from sqrt(5).
    {"kvtgDFTFwd_CToC_10_32fc", 8, {{0, 1}, {4, 0x1p-24}, {8, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_10_64fc", 8, {{4, 15}}, {{2, 4.635254915624213}}},
    // A convolution in single precision, the pair form in double.
    {"kvtgDFTFwd_CToC_11_32fc", 8, {{2, 1}}, {{4, 0.415414989}, {5, -0.909632027}}},
    {"kvtgDFTFwd_CToC_11_64fc", 8, {{2, 1}}, {{4, 0.41541501300188644}, {5, -0.9096319953545183}}},
    // The 4-point stage comes first in single precision, the 3-point stage in double.
    {"kvtgDFTFwd_CToC_12_32fc", 8, {{0, 1}, {8, 0x1p-24}, {20, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_12_64fc", 8, {{0, 1}, {6, 0x1p-53}, {14, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // At the lengths 13, 19, 23 and 26 some constants are a unit of the last place off the nearest value.
    {"kvtgDFTFwd_CToC_13_64fc", 8, {{2, 1}}, {{2, 0.8854560256532098}, {4, 0.56806474673115581}}},
    // The second sine sum is s2*b_1 - (s3*b_2 + s1*b_3).
    {"kvtgDFTFwd_CToC_14_32fc", 8, {{6, 1}, {12, 1}, {18, 1}}, {{5, -0.62698012590408325}}},
    {"kvtgDFTFwd_CToC_14_64fc", 8, {{6, 1}, {12, 1}, {18, 1}}, {{5, -0.62698016883135188}}},
    // The 5-point transforms are completed in single precision only; y_0 is summed from left to right.
    {"kvtgDFTFwd_CToC_15_32fc", 8, {{2, 1}}, {{2, 0.913545489}, {9, -0.994521856}}},
    {"kvtgDFTFwd_CToC_15_64fc", 8, {{2, 1}}, {{3, -0.40673664307580015}, {14, -0.9781476007338056}}},
    {"kvtgDFTFwd_CToC_15_64fc", 8, {{0, 1}, {6, 0x1p-53}, {12, 0x1p-53}}, {{0, 1}}},
    // 4 x 4 in single precision, 2 x 8 in double: the other split gives the neighbouring value.
    {"kvtgDFTFwd_CToC_16_32fc", 8, {{4, 3}, {29, 1}}, {{2, 1.4142135381698608}}},
    {"kvtgDFTFwd_CToC_16_64fc", 8, {{4, 3}, {29, 1}}, {{2, 1.4142135623730954}}},
    // The sums are trees: 16 equal values add up without rounding, and a constant signal has exact zeros as its lines.
    {"kvtgDFTFwd_CToC_17_64fc", 8,
     {{0, 1.1}, {2, 1.1}, {4, 1.1}, {6, 1.1}, {8, 1.1}, {10, 1.1}, {12, 1.1}, {14, 1.1}, {16, 1.1},
      {18, 1.1}, {20, 1.1}, {22, 1.1}, {24, 1.1}, {26, 1.1}, {28, 1.1}, {30, 1.1}, {32, 1.1}},
     {{0, 18.700000000000003}, {2, 0}, {3, 0}, {4, 0}, {6, 0}, {32, 0}}},
    // Twiddle factors leave a residue in single precision; the network in double has none.
    {"kvtgDFTFwd_CToC_18_32fc", 8, {{0, 1}, {4, 1}, {8, 1}, {12, 1}, {16, 1}, {20, 1}, {24, 1}, {28, 1}, {32, 1}},
     {{0, 9}, {18, 9}, {30, 0x1p-21}}},
    {"kvtgDFTFwd_CToC_18_64fc", 8, {{0, 1}, {4, 1}, {8, 1}, {12, 1}, {16, 1}, {20, 1}, {24, 1}, {28, 1}, {32, 1}},
     {{0, 9}, {18, 9}, {30, 0}}},
    {"kvtgDFTFwd_CToC_18_64fc", 8, {{2, 1}}, {{9, -0.9848077530122081}}},
    {"kvtgDFTFwd_CToC_19_64fc", 8, {{2, 1}}, {{2, 0.94581724170063453}, {4, 0.78914050939639357}}},
    // The 4-point stage comes first in single precision, the 5-point stage in double.
    {"kvtgDFTFwd_CToC_20_32fc", 8, {{0, 1}, {8, 0x1p-24}, {28, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_20_64fc", 8, {{0, 1}, {8, 0x1p-53}, {28, 0x1p-53}}, {{0, 1}}},
    // The second sine sum is grouped as s_2*b_1 - (s_3*b_2 + s_1*b_3).
    {"kvtgDFTFwd_CToC_21_32fc", 8, {{6, -3}, {12, 3}, {18, -3}}, {{19, 1.88094044}}},
    {"kvtgDFTFwd_CToC_21_64fc", 8, {{6, -3}, {12, 3}, {18, -3}}, {{19, 1.8809405064940561}}},
    // The 2-point stage comes first in single precision, the 11-point stage in double.
    {"kvtgDFTFwd_CToC_22_32fc", 8, {{0, 1}, {4, 0x1p-24}, {26, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_22_64fc", 8, {{0, 1}, {4, 0x1p-53}, {26, 0x1p-53}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_23_64fc", 8, {{2, 1}}, {{10, 0.20345601305263375}, {11, -0.97908408768232313}}},
    // 4 x 6 in single precision, 3 x 8 in double.
    {"kvtgDFTFwd_CToC_24_32fc", 8, {{0, 1}, {2, 0x1p-24}, {4, 0x1p-24}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_24_64fc", 8, {{0, 1}, {2, 0x1p-53}, {4, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // In double the forward transform, and only it, adds up two sums of its second line in another order.
    {"kvtgDFTFwd_CToC_25_64fc", 8, {{2, 2}, {4, 3}, {40, 3}}, {{5, -1.7331353678320562}}},
    {"kvtgDFTInv_CToC_25_64fc", 8, {{2, 2}, {4, 3}, {40, 3}}, {{5, 1.733135367832056}}},
    {"kvtgDFTFwd_CToC_25_32fc", 8, {{0, 1}, {2, 0x1p-24}, {4, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_26_64fc", 8, {{2, 1}}, {{4, 0.8854560256532098}, {5, -0.46472317204376834}}},

    // ---- Real forward DFT ----

    {"kvtgDFTFwd_RToCCS_2_32f", 8, {{0, -0.0}, {1, -0.0}}, {{0, -0.0}, {1, 0.0}, {2, 0.0}, {3, 0.0}}},
    // Scaled in double and negated there: what is too small for a float keeps its sign.
    {"kvtgDFTFwd_RToPack_3_32f", 1, {{1, 0x1p-149}}, {{1, -0.0}, {2, -0.0}}},
    // A negated zero is +0.
    {"kvtgDFTFwd_RToPack_4_32f", 8, {{1, 1}, {3, 1}}, {{2, 0.0}}},
    // R_0 is x_0 + (a_1 + a_2).
    {"kvtgDFTFwd_RToPack_5_32f", 8, {{0, 1}, {1, 0x1p-24}, {3, 0x1p-24}}, {{0, 1.0000001192092896}}},
    // Scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_5_32f", 4, {{4, 1}}, {{2, 0.42532539367675781}}},
    // R_1 is x_0 plus the sum of both products.
    {"kvtgDFTFwd_RToPack_5_64f", 8, {{0, 11}, {3, 6}, {4, 5}}, {{1, 7.6909830056250525}}},
    // The products are rounded before they are added.
    {"kvtgDFTFwd_RToPack_6_32f", 8, {{4, 3}, {5, 4}}, {{4, 0.86602544784545898}}},
    // R_0 is x_0 + (a_1 + a_2 + a_3).
    {"kvtgDFTFwd_RToPack_7_32f", 8, {{0, 0x1p-23}, {1, 1}, {5, 0x1p-24}}, {{0, 1.0000001192092896}}},
    // R_1 is x_0 plus the sum of the products.
    {"kvtgDFTFwd_RToPack_7_64f", 8, {{0, 1}, {1, 1}, {4, 1}}, {{1, 0.72252093395631434}}},
    // I_3 takes one product after the other.
    {"kvtgDFTFwd_RToPack_7_64f", 8, {{2, 4}, {3, 2}, {6, 4}}, {{6, 2.9130050619787045}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTFwd_RToCCS_8_32f", 8, {{3, 3}, {5, 1}}, {{3, -1.4142134189605713}}},
    // R_1 is c_0 plus the sum of the turned values.
    {"kvtgDFTFwd_RToPack_9_32f", 8, {{0, 1}, {5, 1}, {7, 1}}, {{1, 0.23395556211471558}}},
    // R_3 and I_3 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_9_32f", 1, {{7, 14}}, {{6, -1.3471506834030151}}},
    // The 5-point sums are (a_1 + a_2) + x_0.
    {"kvtgDFTFwd_RToPack_10_32f", 8, {{0, 0x1p-24}, {2, 1}, {4, 0x1p-23}}, {{0, 1.0000002384185791}}},
    // The 5-point cosine sums of line 1 are x_0 plus the sum of both products.
    {"kvtgDFTFwd_RToPack_10_64f", 8, {{5, 5}, {7, 1}, {9, 12}}, {{1, 4.3991869381244229}}},
    // Eleven products that do not cancel exactly: the order of the sums decides what is left.
    {"kvtgDFTFwd_RToCCS_11_32f", 8,
     {{0, 1}, {1, 1}, {2, 1}, {3, 1}, {4, 1}, {5, 1}, {6, 1}, {7, 1}, {8, 1}, {9, 1}, {10, 1}},
     {{0, 11}, {2, 0}, {4, -0x1p-52}, {6, 0}, {8, 0x1p-54}, {10, 0x1p-52}}},
    // R_0 is x + (y + z).
    {"kvtgDFTFwd_RToPack_12_32f", 8, {{5, 0x1p-23}, {9, 1}, {10, 0x1p-24}}, {{0, 1.0000002384185791}}},
    // The lines 2 and 4 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_12_32f", 1, {{5, 3}}, {{4, 0.21650636196136475}}},
    // The square of sin(2*pi/3) is a product of rounded values, not 0.75.
    {"kvtgDFTFwd_RToCCS_13_64f", 8, {{1, 1}}, {{11, -0.66312265824079497}}},
    // R_0 and R_7 take one pair sum after the other.
    {"kvtgDFTFwd_RToPack_14_32f", 8, {{1, 1}, {7, 0x1p-23}, {12, 0x1p-24}}, {{0, 1.0000002384185791}}},
    // So do the cosine sums.
    {"kvtgDFTFwd_RToPack_14_64f", 8, {{4, 1}, {7, 1}, {8, 1}}, {{11, -0.12348980185873348}}},
    // Scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_14_32f", 1, {{4, 1}}, {{4, 0.030991697683930397}}},
    // R_0 is (x_0 + a_1) + a_2.
    {"kvtgDFTFwd_RToPack_15_32f", 8, {{5, 1}, {6, 0x1p-24}, {8, 0x1p-24}}, {{0, 1}}},
    // So are the cosine sums.
    {"kvtgDFTFwd_RToPack_15_64f", 8, {{3, 7}, {5, 15}, {14, 9}}, {{1, 2.8850280794080398}}},
    // The lines 3 and 6 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_15_32f", 1, {{14, 3}}, {{5, 0.06180340051651001}}},
    // A sum of two products is rounded once.
    {"kvtgDFTFwd_RToCCS_16_32f", 8, {{5, 1}, {9, 1}}, {{2, -1.3065630197525024}}},
    // R_1 is e_1 + (c_1 + c_3).
    {"kvtgDFTFwd_RToCCS_16_64f", 8, {{5, 1}, {14, 1}, {15, 1}}, {{2, 1.2483028813327444}}},
    // I_3 is scaled before it is rounded.
    {"kvtgDFTFwd_RToCCS_17_32f", 1, {{1, 1}}, {{7, -0.0526566617}}},
    // The lines 3 and 6 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_18_32f", 1, {{7, 14}}, {{6, -0.67357534170150757}}},
    // A sum of two singles that stays double up to its constant.
    {"kvtgDFTFwd_RToCCS_19_32f", 8, {{2, 1}}, {{14, -0.0825793892}}},
    // The 5-point sums are (a_1 + a_2) + x_0.
    {"kvtgDFTFwd_RToPack_20_32f", 8, {{0, 0x1p-24}, {8, 0x1p-23}, {16, 1}}, {{0, 1.0000002384185791}}},
    // The 5-point cosine sums of line 1 are x_0 plus the sum of both products.
    {"kvtgDFTFwd_RToPack_20_64f", 8, {{1, 3}, {5, 5}, {13, 12}}, {{2, 3.7811529493745262}}},
    // The 5-point cosine sums of line 2 take x_0 in first.
    {"kvtgDFTFwd_RToPack_20_64f", 8, {{3, 3}, {11, 16}, {15, 14}}, {{3, -1.9827790731256831}}},
    // The order of the 7-point sums decides what is left of the products.
    {"kvtgDFTFwd_RToCCS_21_64f", 8, {{0, 1}, {1, 1}, {2, 1}, {3, 1}, {4, 1}, {5, 1}, {6, 1}, {7, 1}, {8, 1}, {9, 1},
     {10, 1}, {11, 1}, {12, 1}, {13, 1}, {14, 1}, {15, 1}, {16, 1}, {17, 1}, {18, 1}, {19, 1}, {20, 1}},
     {{0, 21}, {6, -3.3306690738754696e-16}, {18, -6.661338147750939e-16}, {20, 0}}},
    // R_1 is scaled before it is rounded.
    {"kvtgDFTFwd_RToCCS_22_32f", 1, {{5, 1}}, {{2, 0.00646885671}}},
    // The imaginary parts add three products in another order than the real parts.
    {"kvtgDFTFwd_RToCCS_23_64f", 8, {{5, 5}}, {{13, -4.7113046105941025}}},
    // The products with sqrt(1/2) are rounded before they are added.
    {"kvtgDFTFwd_RToPack_24_32f", 8, {{7, 2}}, {{1, -0.51763802766799927}}},
    // R_5 is scaled in double, then rounded.
    {"kvtgDFTFwd_RToCCS_25_32f", 4, {{23, 1}}, {{10, -0.16180339455604553}}},
    // R_1 adds the inner pair to the sum of the others.
    {"kvtgDFTFwd_RToCCS_25_64f", 8, {{2, 1}, {3, 1}, {9, 1}}, {{2, 0.9678513177165855}}},
    // A factor of the convolution is one unit off the nearest value.
    {"kvtgDFTFwd_RToCCS_26_64f", 8, {{1, 1}}, {{3, -0.23931566428755779}}},

    // ---- Real inverse DFT ----

    // I_1 is not doubled on its own, which would overflow.
    {"kvtgDFTInv_CCSToR_3_32f", 8, {{3, 1.8e38}}, {{0, 0}, {1, -3.1176913e38}, {2, 3.1176913e38}}},
    // The imaginary parts of the first and the last line are never read.
    {"kvtgDFTInv_CCSToR_4_32f", 2, {{0, 10}, {1, 7}, {2, -2}, {3, 2}, {4, -2}, {5, 7}}, {{0, 1}, {1, 2}, {2, 3}}},
    // R_0 is added last in the first cosine sum; a sine sum is rounded once.
    {"kvtgDFTInv_CCSToR_5_64f", 8, {{0, 17}, {2, 13}, {4, 10}}, {{1, 8.8541019662496847}}},
    {"kvtgDFTInv_CCSToR_5_32f", 8, {{3, 4}, {5, 5}}, {{1, -13.48630428314209}}},
    // From CCS, line 3 is added before line 2.
    {"kvtgDFTInv_CCSToR_7_64f", 8, {{2, 0.5}, {4, -0.5}, {6, 0x1p-54}}, {{0, 0}}},
    {"kvtgDFTInv_PackToR_7_64f", 8, {{1, 0.5}, {3, -0.5}, {5, 0x1p-54}}, {{0, 0x1p-53}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTInv_CCSToR_8_32f", 8, {{6, 3}, {7, 1}}, {{3, 2.8284268379211426}}},
    // The last stage's sine is folded into the twiddle factor.
    {"kvtgDFTInv_CCSToR_9_32f", 8, {{9, 5}}, {{4, 9.8480777740478516}}},
    {"kvtgDFTInv_CCSToR_9_64f", 8, {{4, 1}}, {{4, 1.532088886237956}}},
    // R_0 is added first in every sum, unlike at length 5.
    {"kvtgDFTInv_CCSToR_10_64f", 8, {{0, 8}, {6, 7}, {8, 8}}, {{1, -9.2705098312484235}}},
    // sqrt(11)/10 is a product of doubles, one unit above the nearest value.
    {"kvtgDFTInv_PackToR_11_64f", 8, {{4, 1}}, {{1, -1.8192639907090367}}},
    // I_2 and I_4 are not doubled, so they do not overflow.
    {"kvtgDFTInv_CCSToR_12_32f", 8, {{9, 1.8e38}}, {{0, 0}, {1, -3.1176913239361931e+38}, {2, 3.1176913239361931e+38}}},
    // One factor of the kernel is one unit below the nearest value.
    {"kvtgDFTInv_PackToR_13_64f", 8, {{11, 1}}, {{3, -1.4970214963422022}}},
    // One sine sum takes the lines in an order of its own.
    {"kvtgDFTInv_CCSToR_14_64f", 8, {{3, 8}, {9, 5}, {11, 5}}, {{2, 1.5788127935053415}}},
    {"kvtgDFTInv_CCSToR_15_64f", 8, {{8, 2}, {11, 5}, {14, 5}}, {{4, 1.6852338563145999}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTInv_CCSToR_16_32f", 8, {{10, 6}, {15, 2}}, {{2, -5.6568536758422852}}},
    // I_2 and I_8 are not doubled on their own, which would overflow.
    {"kvtgDFTInv_CCSToR_17_32f", 8, {{5, 2e38}}, {{0, 0}, {1, -2.69478239564226e+38}, {16, 2.69478239564226e+38}}},
    // sin(2*pi/3)*sin(8*pi/9) is the product of the two rounded values.
    {"kvtgDFTInv_CCSToR_18_64f", 8, {{3, 4}}, {{1, -2.7361611466053493}}},
    // Two sums reach their constant without being rounded.
    {"kvtgDFTInv_PackToR_19_32f", 8, {{2, 1}}, {{7, -1.4714478254318237}}},
    // From Pack, the lines 10, 2 and 6 are added in another order.
    {"kvtgDFTInv_PackToR_20_64f", 8, {{3, 2}, {11, 42}, {19, 41}}, {{2, -25.721359549995796}}},
    {"kvtgDFTInv_PermToR_20_64f", 8, {{1, 41}, {4, 2}, {12, 42}}, {{2, -25.721359549995793}}},
    // I_7 takes its factor 2 from the constant.
    {"kvtgDFTInv_PackToR_21_64f", 8, {{14, 1}}, {{0, 0}, {1, -1.7320508075688772}, {2, 1.7320508075688772}}},
    {"kvtgDFTInv_PackToR_21_32f", 8, {{14, 1.8e38}}, {{0, 0}, {1, -3.1176913e38}, {2, 3.1176913e38}}},
    // The imaginary parts of the odd lines are added up in double, only from Pack in single precision.
    {"kvtgDFTInv_CCSToR_22_32f", 8, {{3, 1}, {19, 0x1p-24}}, {{1, -0.5634651780128479}}},
    {"kvtgDFTInv_PackToR_22_32f", 8, {{2, 1}, {18, 0x1p-24}}, {{1, -0.56346511840820312}}},
    {"kvtgDFTInv_PermToR_22_32f", 8, {{3, 1}, {19, 0x1p-24}}, {{1, -0.5634651780128479}}},
    // Six sums take their terms in an order of their own.
    {"kvtgDFTInv_PackToR_23_64f", 8, {{15, 1}}, {{5, -0.13648482672934181}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTInv_CCSToR_24_32f", 8, {{22, 1}, {23, 7}}, {{1, -5.5553174018859863}}},
    // The cosine sums of the first stage start from their own line.
    {"kvtgDFTInv_CCSToR_25_64f", 8, {{2, 9}, {8, 9}, {18, 6}}, {{1, 19.430291332953018}}},
    // One factor of the kernel is one unit below the nearest value.
    {"kvtgDFTInv_PackToR_26_64f", 8, {{4, 1}}, {{6, -0.47863132857511553}}},

    // ---- Hartley transform ----

    // The factor 1/sqrt(2) is the quotient of the rounded root, one unit below the nearest value.
    {"kvtgHartley_2_64f", 4, {{0, 1}}, {{0, 0.7071067811865475}, {1, 0.7071067811865475}}},
    // The cosine and the sine sum are each rounded before they are added.
    {"kvtgHartley_3_32f", 8, {{1, 1}}, {{1, 0.36602538824081421}}},
    // The odd inputs add up before they meet the even ones.
    {"kvtgHartley_4_32f", 8, {{0, 1}, {1, 0x1p-24}, {3, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    // x_0 comes last in the first cosine sum.
    {"kvtgHartley_5_64f", 8, {{0, 7}, {2, 2}, {4, 7}}, {{1, 2.0632598623936085}}},
    // The 3-point transforms come first, those of the mirrored pairs would give 1.3660254478.
    {"kvtgHartley_6_32f", 8, {{1, 3}, {4, 2}}, {{1, 1.3660253286361694}}},
    // The third sine sum adds the pairs in the order 1, 2, 3.
    {"kvtgHartley_7_64f", 8, {{1, 1}, {2, 1}, {3, 1}}, {{3, 0.12698016883135188}}},
    // The products with cos(pi/4) are rounded on their own.
    {"kvtgHartley_8_32f", 8, {{5, 2}, {7, 3}}, {{1, -2.8284273147583008}}},
    {"kvtgHartley_9_32f", 8, {{2, 1}}, {{1, 1.1584558486938477}}},
    {"kvtgHartley_9_64f", 8, {{2, 1}}, {{4, 0.12325683343243876}}},
    {"kvtgHartley_10_32f", 8, {{4, 1}, {7, 1}}, {{1, -1.4813052415847778}}},
    {"kvtgHartley_10_64f", 8, {{7, 3}, {8, 2}}, {{4, 0.59402845557958373}}},
    // Every sine sum adds the pairs in the order 1, 5, 3, 4, 2.
    {"kvtgHartley_11_64f", 8, {{6, 1}, {7, 1}, {8, 1}}, {{4, 0.38443419327606126}}},
    {"kvtgHartley_12_32f", 8, {{5, 1}, {10, 1}}, {{2, -1.732050895690918}}},
    {"kvtgHartley_12_64f", 8, {{5, 2}, {6, 3}}, {{1, -3.7320508075688772}}},
    {"kvtgHartley_13_32f", 8, {{1, 1}}, {{3, 1.1132456064224243}}},
    {"kvtgHartley_13_64f", 8, {{1, 1}}, {{5, -0.085388089930305999}}},
    // Every sum adds the pairs in the order 2, 3, 1.
    {"kvtgHartley_14_64f", 8, {{9, 1}, {10, 1}, {13, 1}}, {{2, 0.12698016883135188}}},
    {"kvtgHartley_14_64f", 8, {{5, 1}, {6, 1}, {10, 1}}, {{5, -0.68193830091872321}}},
    {"kvtgHartley_15_32f", 8, {{2, 1}}, {{2, 0.88999348878860474}}},
    {"kvtgHartley_15_64f", 8, {{8, 1}}, {{2, 1.3202821007184011}}},
    {"kvtgHartley_16_32f", 8, {{1, 1}}, {{1, 1.3065629005432129}}},
    {"kvtgHartley_16_64f", 8, {{2, 1}, {4, 1}}, {{7, -0.99999999999999989}}},
    {"kvtgHartley_17_32f", 8, {{9, 23}}, {{15, 13.138303756713867}}},
    {"kvtgHartley_17_64f", 8, {{9, 23}}, {{16, -18.382142382948626}}},
    {"kvtgHartley_18_32f", 8, {{5, 23}}, {{14, 2.8349075317382812}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_18_64f", 8, {{5, 23}}, {{16, -13.746466981585513}}},
    {"kvtgHartley_19_32f", 8, {{12, 23}}, {{15, -18.900632858276367}}},
    // The real inverse network gives another last bit.
    {"kvtgHartley_19_64f", 8, {{12, 23}}, {{18, 1.3441737980899831}}},
    {"kvtgHartley_20_32f", 8, {{13, 26}}, {{19, 5.7520246505737305}}},
    // The lines 10, 2 and 6 of the real inverse network add up as they do from Pack.
    {"kvtgHartley_20_64f", 8, {{2, 6}, {10, 9}, {14, 1}}, {{18, 3.750960621811342}}},
    // Neither real network gives these.
    {"kvtgHartley_21_64f", 8, {{17, 23}}, {{20, 29.812939779243784}}},
    {"kvtgHartley_21_64f", 8, {{3, 6}, {6, 6}, {9, 2}}, {{18, -1.9720856284355601}}},
    // Neither real network gives these.
    {"kvtgHartley_22_64f", 8, {{3, 23}}, {{21, -2.320443329406384}}},
    {"kvtgHartley_22_64f", 8, {{2, 2}, {5, 2}, {8, 2}}, {{18, -2.5398829769373834}}},
    {"kvtgHartley_23_32f", 8, {{1, 23}}, {{21, 7.7012166976928711}}},
    // Neither real network gives both.
    {"kvtgHartley_23_64f", 8, {{1, 23}}, {{16, -29.374232288665553}, {21, 7.7012154537542692}}},
    {"kvtgHartley_24_32f", 8, {{1, 26}}, {{17, -31.843364715576172}}},
    // The real inverse network gives another last bit.
    {"kvtgHartley_24_64f", 8, {{11, 23}}, {{23, -28.169132042006549}}},
    {"kvtgHartley_25_32f", 8, {{14, 23}}, {{14, -7.0955266952514648}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_25_64f", 8, {{14, 23}}, {{24, -12.91799446368219}}},
    {"kvtgHartley_26_32f", 8, {{9, 23}}, {{24, 13.349462509155273}}},
    // The real inverse network gives another last bit.
    {"kvtgHartley_26_64f", 8, {{9, 23}}, {{24, 13.349461179786216}}},
};
