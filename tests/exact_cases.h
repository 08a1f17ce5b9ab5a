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
    // y_0 is summed as (x_0 + a_1) + a_2 in single precision, as x_0 + (a_1 + a_2) in double.
    {"kvtgDFTFwd_CToC_5_32fc", 8, {{0, 1}, {2, 0x1p-25}, {4, 0x1p-25}, {6, 0x1p-25}, {8, 0x1p-25}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_5_64fc", 8, {{0, 1}, {2, 0x1p-54}, {4, 0x1p-54}, {6, 0x1p-54}, {8, 0x1p-54}}, {{0, 1 + 0x1p-52}}},
    // The product with sin(pi/3) is formed in single precision, not in double as at length 3.
    {"kvtgDFTFwd_CToC_6_32fc", 8, {{5, 5}}, {{2, 4.330126762390137}, {3, -2.5}}},
    // A convolution in single precision, the pair form in double.
    {"kvtgDFTFwd_CToC_7_32fc", 8, {{2, 1}}, {{4, -0.222520977}, {7, -0.433883756}}},
    {"kvtgDFTFwd_CToC_7_64fc", 8, {{2, 1}}, {{4, -0.2225209339563144}, {7, -0.4338837391175581}}},
    // The twiddle factor is the nearest value to 1/sqrt(2), the scale factor is the one below it.
    {"kvtgDFTFwd_CToC_8_64fc", 8, {{2, 1}}, {{2, 0.7071067811865476}, {3, -0.7071067811865476}}},
    {"kvtgDFTFwd_CToC_2_64fc", 4, {{0, 1}}, {{0, 0.7071067811865475}, {2, 0.7071067811865475}}},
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
    // The 5-point transforms are completed in single precision only; y_0 is summed from left to right.
    {"kvtgDFTFwd_CToC_15_32fc", 8, {{2, 1}}, {{2, 0.913545489}, {9, -0.994521856}}},
    {"kvtgDFTFwd_CToC_15_64fc", 8, {{2, 1}}, {{3, -0.40673664307580015}, {14, -0.9781476007338056}}},
    {"kvtgDFTFwd_CToC_15_64fc", 8, {{0, 1}, {6, 0x1p-53}, {12, 0x1p-53}}, {{0, 1}}},
    // The sums are trees: 16 equal values add up without rounding, and a constant signal has exact zeros in its spectrum.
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
};
