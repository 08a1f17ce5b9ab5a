// Positions count the real elements of an array, or the parts of a complex one: 2*n is re and 2*n + 1 is im of x[n].
// Inputs that are not listed are zero; outputs that are not listed are not looked at.
#pragma once

#include <cmath>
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
    // A convolution in single precision, cosine and sine sums in double.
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
    // A convolution in single precision, cosine and sine sums in double.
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
    // 9 x 3 in single precision, 3 x 9 in double: the outputs carry the roundings of the twiddle factors' products.
    {"kvtgDFTFwd_CToC_27_32fc", 8, {{2, 1}}, {{5, -0.448799193}}},
    {"kvtgDFTFwd_CToC_27_64fc", 8, {{2, 1}}, {{4, 0.89363264032341216}}},
    // The 7-point transforms of the convolution's way back add up in other orders than those of the way there, in
    // double in part by direction. Some constants are a unit of the last place off.
    {"kvtgDFTFwd_CToC_29_32fc", 8, {{2, 1}}, {{3, -0.21497044}, {9, -0.76216203}}},
    {"kvtgDFTFwd_CToC_29_64fc", 8, {{2, 1}},
     {{5, -0.41988910156026454}, {19, -0.92897671981679131}, {24, -0.85685717616758916}}},
    {"kvtgDFTInv_CToC_29_64fc", 8, {{2, 1}}, {{19, 0.92897671981679142}}},
    // The 5-point stage comes first in single precision, the 2-point stage in double.
    {"kvtgDFTFwd_CToC_30_32fc", 8, {{0, 1}, {12, 0x1p-24}, {42, 0x1p-24}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_30_64fc", 8, {{0, 1}, {12, 0x1p-53}, {42, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // In double the forward transform, and only it, adds up some of its sine sums in another order; some constants are
    // a unit of the last place off.
    {"kvtgDFTFwd_CToC_31_32fc", 8, {{2, 1}}, {{11, -0.848644257}}},
    {"kvtgDFTFwd_CToC_31_64fc", 8, {{2, 1}}, {{4, 0.9189578116202306}, {11, -0.84864425749475081}}},
    {"kvtgDFTInv_CToC_31_64fc", 8, {{2, 1}}, {{11, 0.84864425749475092}}},
    // Sines that are added to an output and those that are subtracted from it have their terms in different orders.
    {"kvtgDFTFwd_CToC_33_32fc", 8, {{13, 1}, {25, 5}, {37, 3}}, {{2, 3.84318233}}},
    {"kvtgDFTFwd_CToC_33_64fc", 8, {{6, 1}, {42, 5}, {48, 2}}, {{7, -0.10588134531198146}}},
    {"kvtgDFTInv_CToC_33_64fc", 8, {{6, 1}, {42, 5}, {48, 2}}, {{7, 0.10588134531198135}}},
    // The sines' odd places are turned by 1/16 before their transform in single precision, after it in double.
    {"kvtgDFTFwd_CToC_34_32fc", 8, {{6, 1}}, {{13, 0.183749467}}},
    {"kvtgDFTFwd_CToC_34_64fc", 8, {{0, 1}, {6, 3}}, {{3, -1.579296488632068}}},
    // In double the cosines of the 5-point stage come from sqrt(5), and one of the 7-point transforms is a convolution:
    // two of its constants are rounded products.
    {"kvtgDFTFwd_CToC_35_32fc", 8, {{2, 1}}, {{20, -0.222520933}}},
    {"kvtgDFTFwd_CToC_35_64fc", 8, {{2, 1}}, {{10, 0.62348980185873359}}},
    {"kvtgDFTFwd_CToC_35_64fc", 8, {{2, 3}}, {{21, -2.9247837365454705}}},
    // The 9-point transforms have the root w_9^4 and its powers as their twiddle factors.
    {"kvtgDFTFwd_CToC_36_32fc", 8, {{2, 1}}, {{3, -0.173648149}}},
    {"kvtgDFTFwd_CToC_36_64fc", 8, {{2, 1}}, {{5, -0.34202014332566871}}},
    // The inverse transform in single precision is not the conjugate one: only the kernel's odd lines change.
    {"kvtgDFTInv_CToC_37_32fc", 8, {{2, 1}}, {{37, 0.0848058686}}},
    // Some of the kernel's lines are a unit of the last place off the nearest value.
    {"kvtgDFTFwd_CToC_37_64fc", 8, {{2, 1}}, {{18, 0.042441203196148303}}},
    // The 19-point transforms are those of every second input: others would do with another kernel and other orders.
    {"kvtgDFTFwd_CToC_38_32fc", 8, {{2, 1}}, {{2, 0.986361146}, {3, -0.164594591}}},
    {"kvtgDFTFwd_CToC_38_64fc", 8, {{2, 1}}, {{3, -0.16459459028073387}, {4, 0.94581724170063453}}},
    // Some of the kernel's lines are a unit of the last place off the nearest value.
    {"kvtgDFTInv_CToC_38_64fc", 8, {{2, 1}}, {{5, 0.32469946920468351}, {8, 0.78914050939639346}}},
    // In single precision sqrt(3)/2 is a part of some of the kernel's factors. In double some of them are a unit of the
    // last place off the nearest value, and the sines of every second line come from constants that join two factors.
    {"kvtgDFTFwd_CToC_39_32fc", 8, {{2, 1}}, {{2, 0.987050176}, {3, -0.160411179}}},
    {"kvtgDFTFwd_CToC_39_64fc", 8, {{2, 1}}, {{2, 0.98705026263791273}, {7, -0.46472317204376834}}},
    // 10 x 4 in single precision, where the input 1 meets nothing but a twiddle factor; 8 x 5 in double.
    {"kvtgDFTFwd_CToC_40_32fc", 8, {{2, 1}}, {{2, 0.987688363}}},
    {"kvtgDFTFwd_CToC_40_64fc", 8, {{2, 1}}, {{3, -0.1564344650402309}}},
    // The 5-point transforms add the pairs to each other first.
    {"kvtgDFTInv_CToC_40_32fc", 8, {{0, 1}, {16, 0x1p-24}, {32, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTInv_CToC_40_64fc", 8, {{0, 1}, {16, 0x1p-53}, {32, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // A complex convolution in single precision, two real ones in double, where ten of the factors are a unit of
    // the last place off the nearest value.
    {"kvtgDFTFwd_CToC_41_32fc", 8, {{2, 1}}, {{13, -0.795292914}, {23, -0.993402183}}},
    {"kvtgDFTFwd_CToC_41_64fc", 8, {{2, 1}}, {{2, 0.98828042378034886}, {7, -0.44371983786695968}}},
    // An infinite intermediate result reaches only the outputs that it belongs to.
    {"kvtgDFTInv_CToC_41_64fc", 8, {{49, -0x1.cp+1023}}, {{2, -8.0382292534991735e+307}, {80, 8.0382292534991735e+307}}},
    // The 7-point transforms come first in single precision, the 2-point ones in double.
    {"kvtgDFTFwd_CToC_42_32fc", 8, {{0, 1}, {12, 0x1p-24}, {54, 0x1p-24}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_42_64fc", 8, {{0, 1}, {12, 0x1p-53}, {54, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // In double the cosine and the sine sums of the 7-point transforms go through the 3-point ones on their own.
    {"kvtgDFTFwd_CToC_42_64fc", 8, {{10, 1}, {65, 1}}, {{2, -0.2641519253513538}, {9, 0.8065305396099662}}},
    // The 7-point transforms of the way back add up in another order than those of the way there. In double some of
    // their sums have an order of their own, and some of the kernel's factors are a unit of the last place off.
    {"kvtgDFTFwd_CToC_43_32fc", 8, {{2, 1}}, {{4, 0.957600653}, {9, -0.551767707}}},
    {"kvtgDFTFwd_CToC_43_64fc", 8, {{2, 1}},
     {{3, -0.14560116773500478}, {20, 0.10937120837787451}, {25, -0.9833656768294659}}},
    // Every 11-point sum has an order of its own. In single precision the imaginary parts add up some of the sines in
    // another one than the real parts.
    {"kvtgDFTFwd_CToC_44_32fc", 8, {{50, 1}, {78, 1}, {86, 2}}, {{2, 1.82576048}}},
    {"kvtgDFTFwd_CToC_44_64fc", 8, {{2, 2}, {12, 1}, {72, 3}}, {{32, 1.6294541436048602}}},
    // 15 x 3 in single precision, and 5 x 3 within. 5 x 9 in double, where the 9-point transforms have the root w_9^4.
    {"kvtgDFTFwd_CToC_45_32fc", 8, {{6, 3}}, {{3, -1.22021008}}},
    {"kvtgDFTFwd_CToC_45_64fc", 8, {{2, 1}}, {{5, -0.2756373558169993}, {8, 0.848048096156426}}},
    // In single precision the cosines of the innermost transforms come from sqrt(5).
    {"kvtgDFTFwd_CToC_46_32fc", 8, {{4, 1}}, {{6, 0.682553113}, {7, -0.730835974}}},
    // In double the plain sums take the value that stands alone last, and some of the kernel's factors are a unit of
    // the last place off.
    {"kvtgDFTFwd_CToC_46_64fc", 8, {{6, 1}}, {{2, 0.9172113015054532}, {6, 0.33487961217098605}}},
    // A convolution with a chirp in single precision: not even input 0 comes through it exactly.
    {"kvtgDFTFwd_CToC_47_32fc", 8, {{0, 1}}, {{2, 0.999999881}, {18, 1 + 0x1p-23}}},
    // In double the even and the odd lines of the convolutions within meet behind the last transforms.
    {"kvtgDFTFwd_CToC_47_64fc", 8, {{4, 1}}, {{4, 0.8604015792601394}, {5, -0.5096166425919176}}},
    // A -0 in x_0 comes out as +0.
    {"kvtgDFTFwd_CToC_47_64fc", 8, {{0, -0.0}}, {{60, 0.0}, {78, 0.0}}},
    // 4 x 12 in single precision, 16 x 3 in double.
    {"kvtgDFTFwd_CToC_48_32fc", 8, {{0, 1}, {2, 0x1p-24}, {8, 0x1p-24}}, {{0, 1}}},
    {"kvtgDFTFwd_CToC_48_64fc", 8, {{0, 1}, {2, 0x1p-53}, {8, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTFwd_CToC_48_64fc", 8, {{20, 2}, {92, 3}}, {{6, 0.7071067811865477}}},
    // y_0 is x_0 + (a_1 + (a_2 + a_3)), of sums of every seventh input.
    {"kvtgDFTFwd_CToC_49_32fc", 8, {{4, 0x1p-24}, {14, 1}, {16, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    // One of the sine sums goes from left to right, in the inverse transform another one.
    {"kvtgDFTFwd_CToC_49_64fc", 8, {{12, 1}, {76, 1}, {94, 1}}, {{34, 0.9307369928244753}}},
    {"kvtgDFTInv_CToC_49_64fc", 8, {{12, 1}, {76, 1}, {94, 1}}, {{35, 2.343598597069511}}},
    // The 5-point transforms add the pairs to each other first.
    {"kvtgDFTFwd_CToC_50_32fc", 8, {{4, 1}, {20, 0x1p-24}, {38, 0x1p-24}}, {{0, 1}}},
    // In double the cosines come from sqrt(5), so that these two add up exactly.
    {"kvtgDFTFwd_CToC_50_64fc", 8, {{4, 11}, {52, 11}}, {{10, -5.5}}},
    // Line 1 of the 5-point transforms is turned by -4/25, not by 1/25.
    {"kvtgDFTFwd_CToC_50_64fc", 8, {{2, 1}}, {{3, -0.12533323356430426}, {8, 0.8763066800438637}}},
    // The convolution of the 17-point transforms begins with the root w_17^6: from another one it would round
    // otherwise.
    {"kvtgDFTFwd_CToC_51_32fc", 8, {{2, 1}}, {{3, -0.122888297}}},
    {"kvtgDFTFwd_CToC_51_64fc", 8, {{2, 1}}, {{5, -0.24391372010837703}}},
    // The 4-point transforms come first in single precision, the 13-point ones in double.
    {"kvtgDFTFwd_CToC_52_32fc", 8, {{0, 1}, {8, 0x1p-24}, {34, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_52_64fc", 8, {{0, 1}, {8, 0x1p-53}, {34, 0x1p-53}}, {{0, 1}}},
    // Some of the kernel's factors are a unit of the last place off the nearest value.
    {"kvtgDFTFwd_CToC_52_64fc", 8, {{2, 1}}, {{3, -0.1205366802553231}, {9, -0.46472317204376845}}},
    // A complex convolution in single precision, one of the cosines and one of the sines in double, where some of the
    // factors are a unit of the last place off the nearest value.
    {"kvtgDFTFwd_CToC_53_32fc", 8, {{2, 1}}, {{2, 0.992981076}, {5, -0.23488608}}},
    {"kvtgDFTFwd_CToC_53_64fc", 8, {{4, 1}}, {{3, -0.23488604578098346}, {5, -0.456629237393713}}},
    // The 9-point transforms have twiddle factors of their own: in single precision those of the lines 4 and 2, in
    // double those of the root w_9^-2.
    {"kvtgDFTFwd_CToC_54_32fc", 8, {{6, 1}}, {{3, -0.342020094}}},
    {"kvtgDFTFwd_CToC_54_64fc", 8, {{2, 1}}, {{3, -0.11609291412523018}, {9, -0.44879918020046217}}},
    // The inverse transform adds up some of the sines in another order than the forward one. In single precision the
    // real and the imaginary parts differ in the same way.
    {"kvtgDFTFwd_CToC_55_64fc", 8, {{48, 1}, {78, 1}, {108, 1}}, {{11, -0.08725862105749116}}},
    {"kvtgDFTInv_CToC_55_64fc", 8, {{48, 1}, {78, 1}, {108, 1}}, {{11, 0.0872586210574911}}},
    {"kvtgDFTFwd_CToC_55_32fc", 8, {{52, 3}, {60, 1}, {70, 3}}, {{51, 5.10656834}}},
    // 14 x 4 in single precision, and 7 x 2 within.
    {"kvtgDFTFwd_CToC_56_32fc", 8, {{26, 1}, {82, 3}}, {{11, 1.69344854}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTFwd_CToC_56_64fc", 8, {{38, 3}, {42, 1}}, {{15, -1.4142135623730954}}},
    // In single precision the inverse transform is the forward one of the inputs in reversed order.
    {"kvtgDFTInv_CToC_57_32fc", 8, {{2, 1}}, {{4, 0.975796342}, {5, 0.218681097}}},
    // Some of the kernel's factors are a unit of the last place off the nearest value; one small part is not.
    {"kvtgDFTFwd_CToC_57_64fc", 8, {{2, 1}}, {{5, -0.2186810912063758}}},
    {"kvtgDFTFwd_CToC_57_64fc", 8, {{72, 3}, {96, 12}}, {{13, -0.988192832638211}}},
    // The 2-point stage comes first in single precision, the 29-point stage in double.
    {"kvtgDFTFwd_CToC_58_32fc", 8, {{0, 1}, {4, 0x1p-24}, {62, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_CToC_58_64fc", 8, {{0, 1}, {4, 0x1p-53}, {62, 0x1p-53}}, {{0, 1}}},
    // The outputs carry the roundings of the convolutions; in double some constants are a unit of the last place off.
    {"kvtgDFTInv_CToC_58_32fc", 8, {{2, 1}}, {{7, 0.319301605}, {8, 0.907575309}}},
    {"kvtgDFTFwd_CToC_58_64fc", 8, {{2, 1}}, {{5, -0.21497044021102402}, {7, -0.31930153013598006}}},
    // A convolution with a chirp in single precision. That of the inverse transform is not the conjugate one.
    {"kvtgDFTFwd_CToC_59_32fc", 8, {{2, 1}}, {{5, -0.211382508}, {20, 0.484550983}}},
    {"kvtgDFTInv_CToC_59_32fc", 8, {{2, 1}}, {{5, 0.211382613}, {20, 0.484550744}}},
    // In double 1/sqrt(59) is the rounded quotient, a unit of the last place above the nearest value.
    {"kvtgDFTFwd_CToC_59_64fc", 4, {{0, 1}}, {{0, 0.13018891098082389}, {116, 0.13018891098082389}}},
    {"kvtgDFTInv_CToC_59_64fc", 8, {{2, 1}}, {{5, 0.21138262362962443}, {9, 0.41321218576837848}}},
    // 4 x 15 in single precision, 3 x 5 x 4 without twiddle factors in double, where only the sums of the 3-point
    // transforms go through 5-point ones with cosines from sqrt(5).
    {"kvtgDFTFwd_CToC_60_32fc", 8, {{2, 1}}, {{12, 0.809017062}}},
    {"kvtgDFTFwd_CToC_60_64fc", 8, {{2, 1}}, {{4, 0.9781476007338056}, {9, -0.40673664307580015}}},
    {"kvtgDFTFwd_CToC_60_64fc", 8, {{24, 19}}, {{12, 5.8713228931240025}}},
    // In single precision the 15-point transforms of the convolution are 5 x 3.
    {"kvtgDFTFwd_CToC_61_32fc", 8, {{2, 1}}, {{2, 0.994699895}, {5, -0.204552054}}},
    // In double some of the kernel's factors are a unit of the last place off the nearest value, and the square of
    // sin(pi/3) is a product of rounded values, not 0.75.
    {"kvtgDFTFwd_CToC_61_64fc", 8, {{4, 1}}, {{6, 0.8150283375168112}, {13, -0.9444892287836613}}},
    // Some sums of the convolution have an order of their own: in single precision in one of the two parts, which is
    // the other one in the inverse transform; in double in the forward transform only.
    {"kvtgDFTFwd_CToC_62_32fc", 8, {{4, 1}}, {{11, -0.848644197}}},
    {"kvtgDFTInv_CToC_62_32fc", 8, {{4, 1}}, {{11, 0.848644257}}},
    {"kvtgDFTInv_CToC_62_64fc", 8, {{2, 1}}, {{21, 0.8486442574947507}}},
    // In double some of the kernel's factors are a unit of the last place off the nearest value.
    {"kvtgDFTFwd_CToC_62_64fc", 8, {{2, 1}}, {{3, -0.10116832198743211}, {21, -0.8486442574947508}}},
    // In single precision the 9-point transforms have the root w_9^7.
    {"kvtgDFTFwd_CToC_63_32fc", 8, {{2, 1}}, {{2, 0.995030701}, {9, -0.388434768}}},
    // Each sine sum of the 7-point transforms has an order of its own.
    {"kvtgDFTFwd_CToC_63_32fc", 8, {{6, 2}, {10, 1}, {100, 3}}, {{5, -0.40236032}, {20, 1.0576075}, {82, -1.02101684}}},
    // The plain sums of the 7-point transforms are x_0 + (a_1 + (a_2 + a_3)).
    {"kvtgDFTFwd_CToC_63_64fc", 8, {{2, 1}, {74, 0x1p-53}, {92, 0x1p-53}}, {{0, 1}}},
    // 8 x 8 in single precision, 4 x 4 x 4 in double. The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTFwd_CToC_64_32fc", 8, {{2, 1}}, {{20, 0.555570185}, {24, 0.382683396}}},
    {"kvtgDFTFwd_CToC_64_64fc", 8, {{4, 1}, {92, 3}}, {{2, 0.39551431435484563}, {9, 1.4142135623730954}}},
    // Which of the turned values are held negated decides the signs of zeros.
    {"kvtgDFTFwd_CToC_64_32fc", 8, {{0, -0.0}}, {{124, 0.0}, {126, -0.0}}},
    {"kvtgDFTFwd_CToC_64_64fc", 8, {{0, -0.0}}, {{86, 0.0}, {102, -0.0}}},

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
    // R_9 and I_9 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_27_32f", 1, {{8, 10}}, {{18, 0.32075014710426331}}},
    // The products with a twiddle factor are rounded once, with their sum.
    {"kvtgDFTFwd_RToPack_27_32f", 8, {{17, 11}}, {{7, -10.92562198638916}}},
    // R_0 is x + (y + z), each a sum of every third input.
    {"kvtgDFTFwd_RToPack_27_64f", 8, {{8, 0x1p-53}, {9, 1}, {25, 0x1p-53}}, {{0, 1.0000000000000002}}},
    // The cosine sums of the first 7-point transforms, line 1, take the single input last.
    {"kvtgDFTFwd_RToPack_29_64f", 8, {{1, 1}, {7, 1}, {16, 5}}, {{2, 0.38300379661775175}}},
    // On the way back the real parts take the lines in the order 2, 3, 1.
    {"kvtgDFTFwd_RToPack_29_64f", 8, {{24, 10}}, {{27, -8.5685717616758925}}},
    // One of the sine sums begins with the last line.
    {"kvtgDFTFwd_RToPack_29_64f", 8, {{12, 3}}, {{18, 2.9604795676245783}}},
    // The cosine sums of line 1 are the sum of both products, plus the single input.
    {"kvtgDFTFwd_RToPack_30_64f", 8, {{1, 1}, {13, -1}, {25, 13}}, {{2, 11.457155201455743}}},
    // R_0 is made of sums that take the single input last.
    {"kvtgDFTFwd_RToPack_30_32f", 8, {{1, 0x1p-24}, {13, 0x1p-24}, {25, 1}}, {{0, 1.0000001192092896}}},
    // On the way back one cosine sum of the imaginary parts has an order of its own.
    {"kvtgDFTFwd_RToPack_31_64f", 8, {{20, 10}}, {{8, 4.8530196253108109}}},
    // So have, on the way there, those of the imaginary values.
    {"kvtgDFTFwd_RToPack_31_64f", 8, {{12, 1}, {24, 2}, {25, 9}}, {{1, 2.6698447079197436}}},
    // Two products with a factor of the convolution and sin(pi/3) are rounded once, with their sum.
    {"kvtgDFTFwd_RToPack_31_32f", 8, {{20, 10}}, {{9, 1.514277458190918}}},
    // With cos(pi/4) each product is rounded on its own, with the other twiddle factors only their sum.
    {"kvtgDFTFwd_RToPack_32_32f", 8, {{18, 3}, {22, 11}}, {{4, -9.8994941711425781}}},
    {"kvtgDFTFwd_RToPack_32_32f", 8, {{15, 1}}, {{2, -0.19509032368659973}}},
    // R_0 is (a + c) + (b + d), each a sum of every fourth input.
    {"kvtgDFTFwd_RToPack_32_64f", 8, {{0, 0x1p-53}, {3, 1}, {25, 0x1p-53}}, {{0, 1}}},
    // R_11 and I_11 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_33_32f", 1, {{22, 15}}, {{22, -0.39364790916442871}}},
    // Half of the imaginary parts are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_34_32f", 1, {{13, 10}}, {{10, 0.15483300387859344}}},
    // The real parts add the first line to the fourth before the others.
    {"kvtgDFTFwd_RToPack_34_64f", 8, {{18, 5}}, {{1, -4.9148654984195099}}},
    // The 7-point cosine sums of line 1 take the single input last.
    {"kvtgDFTFwd_RToPack_35_64f", 8, {{13, 1}, {18, 1}, {28, 1}}, {{2, 0.31790096137119556}}},
    // The 5-point cosine sums take one product after the other.
    {"kvtgDFTFwd_RToPack_35_64f", 8, {{0, 1}, {6, 1}, {33, 1}}, {{5, 0.47789436847775968}}},
    // R_7 and R_14 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_35_32f", 1, {{23, 1}}, {{13, -0.023114770650863647}}},
    // The products with a twiddle factor are rounded once, with their sum.
    {"kvtgDFTFwd_RToPack_36_32f", 8, {{19, 15}}, {{1, -14.772115707397461}}},
    // The 9-point transforms join the second and the third value before the first.
    {"kvtgDFTFwd_RToPack_36_64f", 8, {{0, 1}, {16, 1}, {20, 1}}, {{7, 1.3472963553338608}}},
    {"kvtgDFTFwd_RToPack_36_64f", 8, {{3, 0x1p-53}, {7, 0x1p-53}, {11, 1}}, {{0, 1}}},
    // Some factors of the convolution are one unit off the nearest value.
    {"kvtgDFTFwd_RToPack_37_64f", 8, {{30, 1}}, {{1, 0.37285647778030845}}},
    // The square of sin(2*pi/3) is a product of rounded values, not 0.75.
    {"kvtgDFTFwd_RToPack_37_64f", 8, {{10, 1}}, {{12, 0.69193886897754608}}},
    // A sum of two singles that stays double up to its constant.
    {"kvtgDFTFwd_RToPack_37_32f", 8, {{19, 1}}, {{19, 0.66067475080490112}}},
    // A factor of the convolution is one unit off the nearest value.
    {"kvtgDFTFwd_RToPack_38_64f", 8, {{12, 1}}, {{2, -0.91577332665505728}}},
    // A sum of two singles that stays double up to its constant.
    {"kvtgDFTFwd_RToPack_38_32f", 8, {{3, 1}}, {{5, 0.082579344511032104}}},
    // The 9-point transforms join the second and the third value before the first.
    {"kvtgDFTFwd_RToPack_38_64f", 8, {{2, 0x1p-53}, {8, 0x1p-53}, {32, 1}}, {{0, 1}}},
    // The square of sin(2*pi/3) is a product of rounded values, not 0.75.
    {"kvtgDFTFwd_RToPack_39_64f", 8, {{19, 1}}, {{3, 0.98705026263791273}}},
    // I_13 is scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_39_32f", 1, {{28, 7}}, {{26, -0.15544046461582184}}},
    // The imaginary parts of the lines 6 and 14 add two products in another order than the real parts.
    {"kvtgDFTFwd_RToPack_40_64f", 8, {{11, 14}, {23, 2}, {25, 11}}, {{12, 21.708203932499373}}},
    // R_4 is scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_40_32f", 1, {{21, 1}}, {{7, 0.020225424319505692}}},
    // The 5-point sums take the inner pair last.
    {"kvtgDFTFwd_RToPack_40_64f", 8, {{7, 0x1p-53}, {29, 1}, {35, 0x1p-53}}, {{0, 1.0000000000000002}}},
    // Some factors of the convolution are one unit off the nearest value.
    {"kvtgDFTFwd_RToPack_41_64f", 8, {{21, 1}}, {{6, 0.22785350890313744}}},
    // One cosine sum of the imaginary parts has an order of its own,
    {"kvtgDFTFwd_RToPack_41_64f", 8, {{32, 1}}, {{28, 0.44371983786695968}}},
    // and one of the real parts.
    {"kvtgDFTFwd_RToPack_41_64f", 8, {{15, 1}}, {{3, -0.11468342539840037}}},
    // Lines 0 and 1 of the 7-point transforms take the input that stands alone last.
    {"kvtgDFTFwd_RToPack_42_32f", 8, {{14, 0x1p-24}, {20, 0x1p-24}, {38, 1}}, {{0, 1}}},
    {"kvtgDFTFwd_RToPack_42_64f", 8, {{3, 1}, {15, 1}, {21, 1}}, {{1, -0.7225209339563143}}},
    // A sum of products is rounded once.
    {"kvtgDFTFwd_RToPack_42_32f", 8, {{2, 3}, {8, 1}}, {{5, 0.969500542}}},
    // On the way back some of the 7-point sums have an order of their own.
    {"kvtgDFTFwd_RToPack_43_64f", 8, {{9, 1}}, {{16, 0.8893421488825187}, {37, 0.9893433680751101}}},
    // Two of the factors have sin(pi/3) in them.
    {"kvtgDFTFwd_RToPack_43_32f", 8, {{1, 3}}, {{28, -2.66802669}}},
    // The sine sum of line 4 begins with the fourth pair; the cosine sum of line 1 takes x_0 last.
    {"kvtgDFTFwd_RToPack_44_64f", 8, {{0, 1}, {12, 1}, {16, 1}, {20, 1}},
     {{1, -0.7566685458330675}, {8, 0.08725862105749116}}},
    // A sum of products is rounded once.
    {"kvtgDFTFwd_RToPack_44_32f", 8, {{0, 2}, {36, 3}}, {{1, 3.24624515}}},
    // R_15 and I_15 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_45_32f", 1, {{1, 3}}, {{30, -0.0577350296}}},
    // Lines 0 and 1 of the 5-point transforms take the input that stands alone last.
    {"kvtgDFTFwd_RToPack_45_64f", 8, {{6, 0x1p-53}, {15, 0x1p-53}, {33, 1}}, {{0, 1}}},
    {"kvtgDFTFwd_RToPack_45_64f", 8, {{0, 7}, {27, 4}, {36, 5}}, {{1, 5.3090169943749475}}},
    // For the odd lines, one sum of the convolution stays double before it is multiplied.
    {"kvtgDFTFwd_RToPack_46_32f", 8, {{2, 1}}, {{5, 0.682553113}}},
    // Two of the sine sums begin with another term than the others.
    {"kvtgDFTFwd_RToPack_46_64f", 8, {{4, 1}, {14, 1}, {28, 1}}, {{3, -0.11219023992063382}}},
    // Convolutions within a convolution: the outputs carry the roundings of them all.
    {"kvtgDFTFwd_RToPack_47_32f", 8, {{1, 1}}, {{1, 0.991077542}, {2, -0.133286998}, {21, 0.100095659}}},
    // On the way back some of the sums begin with a term of their own.
    {"kvtgDFTFwd_RToPack_47_64f", 8, {{16, 3}}, {{4, 2.7212727412030224}, {24, -1.5288499277757528}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTFwd_RToPack_48_32f", 8, {{12, 2}, {30, 3}}, {{2, 0.121320248}}},
    // The turned values are added to each other first.
    {"kvtgDFTFwd_RToPack_48_64f", 8, {{6, 1}, {15, 1}, {45, 1}}, {{2, -1.2483028813327444}}},
    // Every seventh line is scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_49_32f", 1, {{1, 1}}, {{41, -0.0183871202}}},
    // One of the cosine sums has an order of its own, and so have the sine sums of line 3.
    {"kvtgDFTFwd_RToPack_49_64f", 8, {{5, 1}, {14, 1}, {18, 1}, {36, 1}},
     {{10, 1.3719285502415015}, {46, -0.10328620301180236}}},
    // The last 5-point sums start from the value that stands alone.
    {"kvtgDFTFwd_RToPack_50_32f", 8, {{1, 1}, {5, 0x1p-24}, {33, 0x1p-24}}, {{0, 1 + 0x1p-23}}},
    {"kvtgDFTFwd_RToPack_50_64f", 8, {{0, 9}, {12, 1}, {26, 3}}, {{9, 6.881966011250104}, {19, 9.118033988749897}}},
    // These imaginary parts keep the sign of a value that the scale factor takes to zero; I_1 is never -0.
    {"kvtgDFTFwd_RToCCS_50_64f", 1, {{1, 0x1p-1070}},
     {{3, 0.0}, {5, -0.0}, {9, -0.0}, {29, -0.0}, {41, -0.0}, {45, -0.0}, {49, -0.0}}},
    // R_17 and I_17 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_51_32f", 1, {{1, 3}}, {{34, -0.0509426743}}},
    // R_0 is a + (b + c), each a sum of every third input.
    {"kvtgDFTFwd_RToPack_51_64f", 8, {{8, 0x1p-53}, {9, 1}, {28, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // The real parts of the 17-point transforms add up four terms two by two.
    {"kvtgDFTFwd_RToPack_51_64f", 8, {{33, 3}}, {{5, 2.7974166882130675}, {7, -2.550651407188843}}},
    // The square of sin(2*pi/3) is a product of rounded values, not 0.75.
    {"kvtgDFTFwd_RToPack_52_64f", 8, {{2, 1}}, {{4, -0.4647231720437685}}},
    // What two of the lines have in common is rounded before it goes into them.
    {"kvtgDFTFwd_RToPack_52_32f", 8, {{2, 5}}, {{12, -4.96354437}}},
    // One sum of the convolution stays double before it is multiplied.
    {"kvtgDFTFwd_RToPack_53_32f", 8, {{2, 0x1p-24}, {3, 1}}, {{2, -0.348201752}}},
    // Some of its factors are one unit off the nearest value.
    {"kvtgDFTFwd_RToPack_53_64f", 8, {{6, 1}}, {{1, 0.7575112421616202}, {2, -0.6528221181905217}}},
    // The lines 9 and 18 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_54_32f", 1, {{1, 3}}, {{18, -0.0481125228}}},
    // R_0 is a + (b + c), each a sum of every third input.
    {"kvtgDFTFwd_RToPack_54_64f", 8, {{21, 1}, {28, 0x1p-53}, {38, 0x1p-53}}, {{0, 1 + 0x1p-52}}},
    // Some of the lines are turned by -4/27, not by 5/27.
    {"kvtgDFTFwd_RToPack_54_64f", 8, {{1, 1}}, {{8, -0.44879918020046206}}},
    // The lines 11 and 22 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_55_32f", 1, {{2, 1}}, {{21, -0.0147093991}}},
    // Lines 9 and 10 of the 11-point transforms take the input that stands alone last.
    {"kvtgDFTFwd_RToPack_55_64f", 8, {{4, 1}, {39, 1}, {44, 1}}, {{18, -0.801759519606399}}},
    // One cosine sum of the imaginary parts has an order of its own.
    {"kvtgDFTFwd_RToPack_55_64f", 8, {{2, 1}, {5, 1}, {34, 1}}, {{52, -0.8609212823820496}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTFwd_RToPack_56_32f", 8, {{1, 1}}, {{2, -0.111964524}, {6, -0.330279082}}},
    // Line 1 of the 7-point transforms takes the input that stands alone last; the sine sum of line 3 begins with the
    // last pair.
    {"kvtgDFTFwd_RToPack_56_64f", 8, {{0, 1}, {8, 1}, {16, 1}, {24, 1}}, {{1, 0.5}, {6, -0.626980168831352}}},
    // A sum of two singles that stays double up to its constant.
    {"kvtgDFTFwd_RToPack_57_32f", 8, {{1, 1}}, {{3, 0.975796402}, {4, -0.218680978}}},
    // R_19 and I_19 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_57_32f", 1, {{1, 3}}, {{38, -0.0455802865}}},
    // Some of the factors are one unit off the nearest value; one small part is not.
    {"kvtgDFTFwd_RToPack_57_64f", 8, {{28, 5}, {46, 7}}, {{9, 2.0192346768457967}}},
    // The products with the kernel are rounded before they meet in a sum.
    {"kvtgDFTFwd_RToPack_58_32f", 8, {{1, 1}}, {{4, -0.21497041}, {16, -0.76216203}}},
    // Some of the kernel's factors are one unit off the nearest value. On the way back some of the 7-point sums have an
    // order of their own.
    {"kvtgDFTFwd_RToPack_58_64f", 8, {{1, 1}}, {{6, -0.31930153013598006}, {18, -0.8276889981568904}}},
    // A sum of four singles that stays double up to its constant.
    {"kvtgDFTFwd_RToPack_59_32f", 8, {{3, 1}}, {{20, 0.0532222688}, {28, 0.971429706}}},
    // The first 7-point sums take the input that stands alone last.
    {"kvtgDFTFwd_RToPack_59_64f", 8, {{3, 1}, {4, 0x1p-53}, {51, 0x1p-53}}, {{0, 1}}},
    // Some factors of the convolutions of 59 and of 29 points are one unit off the nearest value.
    {"kvtgDFTFwd_RToPack_59_64f", 8, {{1, 1}}, {{2, -0.10629348564736531}, {6, -0.3140767120219488}}},
    // The 5-point sums take the inner pair first, and so do their cosine sums.
    {"kvtgDFTFwd_RToPack_60_64f", 8, {{0, 0x1p-53}, {12, 0x1p-53}, {16, 1}}, {{0, 1.0000000000000002}}},
    {"kvtgDFTFwd_RToPack_60_64f", 8, {{43, 1}, {55, 1}, {59, 1}}, {{1, 1.6526356083349527}}},
    // Two products are rounded once, with their sum.
    {"kvtgDFTFwd_RToPack_60_32f", 8, {{23, 1}, {39, 1}}, {{2, 0.13988637924194336}}},
    // Some factors of the convolution are one unit off the nearest value.
    {"kvtgDFTFwd_RToPack_61_64f", 8, {{7, 1}}, {{4, -0.9917226741361016}}},
    // The square of sin(pi/3) is a product of rounded values, not 0.75.
    {"kvtgDFTFwd_RToPack_61_64f", 8, {{7, 1}}, {{20, -0.79983924473971924}}},
    // On the way back some cosine sums of the imaginary parts have an order of their own.
    {"kvtgDFTFwd_RToPack_61_64f", 8, {{18, 1}}, {{34, -0.10282099713736043}}},
    // Two products are rounded once, with their sum.
    {"kvtgDFTFwd_RToPack_61_32f", 8, {{7, 1}}, {{8, -0.2546711266040802}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgDFTFwd_RToPerm_62_64f", 8, {{5, 5}}, {{2, 4.3717330807229109}}},
    // In the 5-point transforms, one cosine sum of the imaginary parts has an order of its own,
    {"kvtgDFTFwd_RToPerm_62_64f", 8, {{3, 1}, {5, 1}, {19, 1}}, {{2, 1.4811806196998105}}},
    // and on the way back another one.
    {"kvtgDFTFwd_RToPerm_62_64f", 8, {{2, 2}}, {{17, -1.9974330143421055}}},
    // The alternating sum of the odd inputs stays double before its product.
    {"kvtgDFTFwd_RToPerm_62_32f", 8, {{5, 1}, {9, 0x1p-24}}, {{3, -0.48530197143554688}}},
    // The 7-point sine sums take the outer pair first, those of cosines the single input first or last.
    {"kvtgDFTFwd_RToPack_63_64f", 8, {{9, 1}, {18, 1}, {27, 1}}, {{6, -0.62698016883135188}}},
    {"kvtgDFTFwd_RToPack_63_64f", 8, {{13, 1}, {40, 1}, {49, 1}}, {{1, -0.21719719178692398}}},
    // The products with a twiddle factor are rounded once, with their sum.
    {"kvtgDFTFwd_RToPack_63_32f", 8, {{13, 1}}, {{9, 0.98017251491546631}}},
    // R_21 and I_21 are scaled in double, then rounded.
    {"kvtgDFTFwd_RToPack_63_32f", 1, {{1, 14}}, {{42, -0.19245010614395142}}},
    // The products with cos(pi/4) are rounded each on its own, other products with their sum.
    {"kvtgDFTFwd_RToPerm_64_32f", 8, {{8, 9}, {56, 5}}, {{3, -2.8284273147583008}}},
    {"kvtgDFTFwd_RToPerm_64_32f", 8, {{9, 1}}, {{7, -0.47139671444892883}}},
    {"kvtgDFTFwd_RToPerm_64_64f", 8, {{8, 1}, {24, 6}}, {{2, -3.5355339059327382}}},
    // The last 4-point transforms add up the inputs 2 apart first.
    {"kvtgDFTFwd_RToPerm_64_64f", 8, {{3, 4}, {4, 5}, {5, 3}}, {{4, 8.5281230542017248}}},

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
    // Line 0 comes last in one sum of the 5-point transform without twiddle factors.
    {"kvtgDFTInv_PackToR_35_64f", 8, {{0, 19}, {13, 17}, {27, 6}}, {{1, 19.798373876248846}}},
    // The sine sums take the lines in their order; one of the Hartley transform begins with the third.
    {"kvtgDFTInv_PackToR_35_64f", 8, {{1, 26}, {8, 23}, {23, 26}}, {{9, 34.092748928332988}}},
    {"kvtgHartley_35_64f", 8, {{11, 16}, {26, 28}, {29, 15}}, {{9, -53.727998654827971}}},
    // The twiddle factors of the last 3-point transforms have its sine folded in.
    {"kvtgDFTInv_CCSToR_36_32f", 8, {{16, 9}}, {{5, 13.788799285888672}}},
    {"kvtgDFTInv_CCSToR_36_64f", 8, {{34, 1}}, {{2, 1.8793852415718166}}},
    {"kvtgHartley_36_64f", 8, {{7, 6}}, {{2, -0.73954100059463235}}},
    // One difference stays double before its product.
    {"kvtgDFTInv_CCSToR_37_32f", 8, {{32, 6}}, {{8, -11.612794876098633}}},
    // The kernel is the rounded sum times a rounded quotient, not the nearest value.
    {"kvtgDFTInv_PackToR_37_64f", 8, {{22, 3}}, {{2, 3.3598487168255726}}},
    {"kvtgHartley_37_64f", 8, {{22, 3}}, {{2, 3.9022365152304523}}},
    // In one of the 19-point transforms a sum stays double before it is multiplied.
    {"kvtgDFTInv_CCSToR_38_32f", 8, {{21, 0x1p-24}, {29, 2}}, {{1, -2.9428956508636475}}},
    // From CCS, one sum stays double before its product with sin(2*pi/3).
    {"kvtgDFTInv_CCSToR_39_32f", 8, {{0, 0.866025388}, {3, 0x1p-25}, {27, 0.5}}, {{13, -0x1p-24}}},
    {"kvtgDFTInv_PackToR_39_32f", 8, {{0, 0.866025388}, {2, 0x1p-25}, {26, 0.5}}, {{13, 0.0}}},
    // From all formats, another sum stays double before it is multiplied.
    {"kvtgDFTInv_PermToR_39_32f", 8, {{27, 0x1p-24}, {31, 1}}, {{3, 0.24107348918914795}}},
    // From Pack, the lines 20, 12 and 4 add up in another order.
    {"kvtgDFTInv_CCSToR_40_64f", 8, {{8, 18}, {24, 7}, {40, 27}}, {{1, -2.2016261237511543}}},
    {"kvtgDFTInv_PackToR_40_64f", 8, {{7, 29}, {23, 10}, {39, 20}}, {{1, 20.742645786248001}}},
    {"kvtgDFTInv_PermToR_40_64f", 8, {{1, 24}, {8, 17}, {24, 20}}, {{2, 2.1458980337503153}}},
    // Four sums of the convolution have an order of their own.
    {"kvtgDFTInv_CCSToR_41_64f", 8, {{11, 26}, {17, 2}, {41, 7}}, {{4, 4.1703605128223487}}},
    {"kvtgDFTInv_PackToR_41_64f", 8, {{15, 8}}, {{1, 5.4082700545360458}}},
    {"kvtgDFTInv_PermToR_41_64f", 8, {{3, 4}}, {{4, 2.7041350272680225}}},
    {"kvtgDFTInv_PermToR_41_64f", 8, {{10, 6}}, {{8, 1.8317914106264945}}},
    // One sine sum takes line 3 before line 2.
    {"kvtgDFTInv_PackToR_42_64f", 8, {{4, 2}, {6, 2}, {25, 1}}, {{2, -6.8467099057862608}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgDFTInv_PackToR_43_64f", 8, {{1, 1}}, {{3, 1.8108964749862935}}},
    // In one of the first 7-point transforms, some sums begin with another line,
    {"kvtgDFTInv_PermToR_43_64f", 8, {{18, 1}, {34, 1}, {36, 1}}, {{5, -1.3885313448013572}}},
    // and one sine sum in each of those on the way back.
    {"kvtgDFTInv_CCSToR_43_64f", 8, {{4, 1}}, {{19, 1.4895443654875637}}},
    // Some factors of the kernel are one unit off the nearest value, and so is sqrt(11)/10.
    {"kvtgDFTInv_PackToR_44_64f", 8, {{1, 1}}, {{2, 1.918985947228995}}},
    {"kvtgDFTInv_CCSToR_44_64f", 8, {{3, 1}}, {{2, -0.56346511368285901}}},
    // The total that meets sqrt(11)/10 is rounded before its product.
    {"kvtgDFTInv_PermToR_44_32f", 8, {{2, 1}, {5, 0x1p-24}}, {{7, 1.0812814235687256}}},
    // In the 5-point transform with real outputs, line 0 comes last in one sum.
    {"kvtgDFTInv_CCSToR_45_64f", 8, {{0, 3}, {18, 5}, {36, 13}}, {{1, -14.944271909999159}}},
    // sin(pi/3)*sin(pi/9) is the product of the two rounded values.
    {"kvtgDFTInv_PackToR_45_64f", 8, {{2, 1}}, {{2, -0.55127471163399822}}},
    // The total of the odd lines' imaginary parts stays double before its product, but not from Pack.
    {"kvtgDFTInv_CCSToR_46_32f", 8, {{3, 1}, {7, 0x1p-25}}, {{1, -0.27233326435089111}}},
    {"kvtgDFTInv_PackToR_46_32f", 8, {{2, 1}, {6, 0x1p-25}}, {{1, -0.2723332941532135}}},
    // Some sums on the way back begin with another term.
    {"kvtgDFTInv_PackToR_46_64f", 8, {{2, 1}}, {{1, -0.27233329819249313}}},
    // One sine sum on the way back begins with the fourth term.
    {"kvtgDFTInv_CCSToR_47_64f", 8, {{4, 1}}, {{5, 0.46364030053505612}}},
    // Some sums stay double before they are multiplied.
    {"kvtgDFTInv_CCSToR_47_32f", 8, {{2, 1}}, {{13, -0.33265870809555054}}},
    {"kvtgDFTInv_PermToR_47_32f", 8, {{14, 1}}, {{1, -1.610140323638916}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTInv_CCSToR_48_32f", 8, {{4, 1}, {5, 0x1p-25}}, {{5, 0.51763802766799927}}},
    // 1/sqrt(48) is the quotient of the rounded root, one unit above the nearest value.
    {"kvtgDFTInv_PackToR_48_64f", 4, {{0, 1}}, {{0, 0.14433756729740646}}},
    // From CCS, line 21 is added before line 14.
    {"kvtgDFTInv_CCSToR_49_64f", 8, {{0, 4}, {28, 4}, {42, 4}}, {{2, 1.7801674716505138}}},
    {"kvtgDFTInv_PackToR_49_64f", 8, {{0, 4}, {27, 4}, {41, 4}}, {{2, 1.7801674716505147}}},
    // From Pack, the lines 5, 15 and 25 add up in another order.
    {"kvtgDFTInv_CCSToR_50_64f", 8, {{10, 1}, {30, 12}, {50, 3}}, {{2, -15.798373876248844}}},
    {"kvtgDFTInv_PackToR_50_64f", 8, {{9, 1}, {29, 12}, {49, 3}}, {{2, -15.798373876248846}}},
    // One cosine sum of the odd lines' imaginary parts has an order of its own.
    {"kvtgDFTInv_PermToR_50_64f", 8, {{3, 2}, {39, 3}, {43, 6}}, {{2, 15.125335927934389}}},
    // I_17 takes its factor 2 from the constant.
    {"kvtgDFTInv_CCSToR_51_32f", 8, {{35, 1.8e38}}, {{0, 0}, {1, -3.1176913e38}, {2, 3.1176913e38}}},
    // A difference is rounded before its product with cos(pi/4).
    {"kvtgDFTInv_CCSToR_51_32f", 8, {{4, 1}}, {{2, 1.7620244026184082}}},
    // On the way back from the convolution the terms add up in pairs.
    {"kvtgDFTInv_PackToR_51_64f", 8, {{2, 1}}, {{14, -1.9763309441625188}}},
    // The 13-point transforms of the odd lines have their 3-point transforms last,
    {"kvtgDFTInv_PackToR_52_64f", 8, {{2, 1}}, {{2, -0.47863132857511559}}},
    // and a sum that stays double before it is multiplied.
    {"kvtgDFTInv_PackToR_52_32f", 8, {{1, 1}, {17, 0x1p-24}}, {{2, 1.9418835639953613}}},
    // Some factors of the kernels are one unit off the nearest value.
    {"kvtgDFTInv_CCSToR_53_64f", 8, {{3, 1}}, {{1, -0.23654634184273174}}},
    // The square of sin(pi/3) is the product of the rounded value, not 0.75.
    {"kvtgDFTInv_PackToR_53_64f", 8, {{8, 1}}, {{1, -0.91325847478742628}}},
    // Two sums stay double before they are multiplied.
    {"kvtgDFTInv_PermToR_53_32f", 8, {{10, 1}}, {{2, -1.8533793687820435}}},
    // From Pack, one sum is rounded before it is multiplied.
    {"kvtgDFTInv_CCSToR_54_32f", 8, {{7, 1}, {43, 0x1p-25}}, {{3, -1.732050895690918}}},
    {"kvtgDFTInv_PackToR_54_32f", 8, {{6, 1}, {42, 0x1p-25}}, {{3, -1.7320507764816284}}},
    // I_9 takes its factor 2 from the constant.
    {"kvtgDFTInv_PermToR_54_32f", 8, {{19, 1.8e38}}, {{0, 0}, {1, -3.1176913e38}, {4, 3.1176913e38}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgDFTInv_CCSToR_55_64f", 8, {{3, 1}}, {{1, -0.22798281978108137}}},
    // In the 5-point transform with real outputs, line 0 comes last in one sum.
    {"kvtgDFTInv_PackToR_55_64f", 8, {{0, 3}, {21, 5}, {43, 13}}, {{1, -14.944271909999159}}},
    // The total that meets sqrt(11)/10 is rounded before its product.
    {"kvtgDFTInv_PermToR_55_32f", 8, {{1, 1}, {7, 0x1p-25}}, {{1, 1.9869636297225952}}},
    // All sine sums take the lines in their order.
    {"kvtgDFTInv_PackToR_56_64f", 8, {{6, 1}, {25, 2}, {32, 3}}, {{9, 5.7662702794118692}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTInv_PermToR_56_32f", 8, {{2, 1}, {3, 0x1p-25}}, {{3, 1.8877665996551514}}},
    // I_19 takes its factor 2 from the constant.
    {"kvtgDFTInv_PackToR_57_32f", 8, {{38, 1.8e38}}, {{0, 0}, {1, -3.1176913e38}, {2, 3.1176913e38}}},
    // In two of the 19-point transforms the total stays double before it is multiplied.
    {"kvtgDFTInv_CCSToR_57_32f", 8, {{2, 1}, {4, 0x1p-25}}, {{4, 1.8087142705917358}}},
    // Some factors of the kernel are one unit off the nearest value, but one small part is not.
    {"kvtgDFTInv_CCSToR_57_64f", 8, {{34, 2}, {46, 1}}, {{13, 2.9222387374101286}}},
    // At length 58 the 29-point transform of the odd lines has three sums with an order of their own. Its convolution's
    // middle line stays double in single precision, that of the even lines does not.
    {"kvtgDFTInv_PackToR_58_64f", 8, {{6, 6}, {30, 6}, {38, 3}}, {{3, 2.5583644031592758}}},
    {"kvtgDFTInv_PackToR_58_64f", 8, {{26, 5}, {46, 3}, {50, 3}}, {{11, -0.73147624976931502}}},
    {"kvtgDFTInv_PackToR_58_32f", 8, {{25, 0x1p-22}, {45, 5}, {54, 3}}, {{3, 0.0703363419}}},
    {"kvtgDFTInv_PackToR_58_32f", 8, {{6, 6}, {19, 7}, {27, 0x1p-22}}, {{14, -0.154082298}}},
    // The even and the odd outputs of the convolution add one sum in different orders, and so do the two transforms of
    // the lines. The middle lines stay double in single precision.
    {"kvtgDFTInv_PackToR_59_64f", 8, {{7, 6}}, {{48, -0.31944625725329789}}},
    {"kvtgDFTInv_PackToR_59_64f", 8, {{6, 8}, {28, 3}, {36, 4}}, {{20, -0.47376097192514144}}},
    {"kvtgDFTInv_PackToR_59_32f", 8, {{37, 5}}, {{7, -0.266205788}, {52, -0.266205788}}},
    // The last 5-point transforms take the lines in their order.
    {"kvtgDFTInv_PermToR_60_64f", 8, {{11, 11}, {26, 17}, {43, 16}},
     {{17, -14.940502044578885}, {25, -8.4448637286709101}}},
    // Both parts of a 3-point transform are rounded before they meet.
    {"kvtgDFTInv_PermToR_60_32f", 8, {{23, 8}, {28, 9}}, {{10, 4.8564062118530273}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgDFTInv_PackToR_61_64f", 8, {{1, 1}}, {{1, 1.9893997512291786}}},
    // One cosine sum takes its terms in an order of its own.
    {"kvtgDFTInv_PermToR_61_64f", 8, {{10, 1}, {28, 5}, {32, 23}}, {{3, 52.034063937703912}}},
    // The odd lines are turned and rounded before they are added.
    {"kvtgDFTInv_PackToR_61_32f", 8, {{30, 9}, {52, 8}}, {{1, -25.147531509399414}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgDFTInv_PackToR_62_64f", 8, {{1, 1}}, {{2, 1.959059882504989}}},
    // Two cosine sums take their terms in an order of their own, one of them only for the odd lines.
    {"kvtgDFTInv_PermToR_62_64f", 8, {{12, 4}, {24, 5}, {28, 10}}, {{3, -19.556569450668263}}},
    {"kvtgDFTInv_CCSToR_62_64f", 8, {{23, 7}, {35, 1}, {43, 8}}, {{3, 2.9950952085838116}}},
    // The sum of the odd lines' imaginary parts stays double before its product.
    {"kvtgDFTInv_PermToR_62_32f", 8, {{3, 5}, {47, 0x1p-23}}, {{3, -2.9936308860778809}}},
    // One cosine sum and one sine sum of the 7-point transforms take line 3 before others.
    {"kvtgDFTInv_PermToR_63_64f", 8, {{6, 6}, {38, 2}, {40, 28}}, {{9, 42.475669797526272}}},
    {"kvtgDFTInv_PermToR_63_64f", 8, {{20, 19}, {24, 20}, {58, 9}}, {{12, -14.908193489684173}}},
    // I_21 is not doubled on its own, which would overflow.
    {"kvtgDFTInv_PackToR_63_32f", 8, {{42, 1.8e38}}, {{0, 0}, {1, -3.1176913e38}, {2, 3.1176913e38}}},
    // The cosine and the sine term of an odd line are added in double and rounded once.
    {"kvtgDFTInv_PackToR_64_32f", 8, {{1, 0.5}, {2, 0.5}},
     {{5, 0.41052451729774475}, {8, 0}, {24, -1.4142135381698608}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgDFTInv_PermToR_64_32f", 8, {{12, 1}}, {{13, 0.39018058776855469}}},
    {"kvtgDFTInv_PermToR_64_32f", 8, {{19, 11}, {58, 9}}, {{24, -2.8284263610839844}}},
    // Line 2 is turned in two steps: its outputs are not the nearest values.
    {"kvtgDFTInv_CCSToR_64_64f", 8, {{4, 1}}, {{3, 1.6629392246050902}, {13, -1.6629392246050907}}},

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
    // A sum stays double before it is multiplied.
    {"kvtgHartley_38_32f", 8, {{17, 4}}, {{3, 1.1608731746673584}}},
    // The square of sin(pi/3) is the product of the rounded value, not 0.75.
    {"kvtgHartley_39_64f", 8, {{11, 2}}, {{2, -2.6238921070377978}}},
    // Some cosine sums take the leading value last.
    {"kvtgHartley_41_64f", 8, {{23, 4}}, {{7, 1.8097828763763841}}},
    // All sine sums take the lines in their order, unlike those of the real inverse transform.
    {"kvtgHartley_42_64f", 8, {{4, 1}, {5, 1}, {6, 3}}, {{2, 4.6253695984547321}}},
    // Some factors of the kernel are one unit off the nearest value, and one sine sum has an order of its own.
    {"kvtgHartley_43_64f", 8, {{1, 1}}, {{1, 1.1349445358101151}, {4, 1.3857655586603239}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgHartley_44_64f", 8, {{1, 1}}, {{2, 1.2412255304559268}}},
    // The total that meets sqrt(11)/10 is rounded before its product.
    {"kvtgHartley_44_32f", 8, {{1, 1}, {3, 0x1p-24}}, {{4, 1.3818944692611694}}},
    // x_0 comes last in one sum.
    {"kvtgHartley_45_64f", 8, {{0, 10}, {9, 1}, {18, 4}}, {{4, 3.7707514914101115}}},
    // sin(pi/3)*sin(pi/9) is the product of the two rounded values.
    {"kvtgHartley_45_64f", 8, {{1, 1}}, {{20, -0.59767247746023977}}},
    // On the way back the sums have other orders than in the real inverse transform.
    {"kvtgHartley_46_64f", 8, {{1, 1}}, {{5, 1.4067992350304726}}},
    // The total that meets sqrt(23)/22 is rounded before its product.
    {"kvtgHartley_46_32f", 8, {{1, 1}, {3, 0x1p-25}}, {{1, 1.1268526315689087}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_47_64f", 8, {{1, 1}}, {{2, 1.2286645769256628}}},
    // Some sums stay double before they are multiplied.
    {"kvtgHartley_47_32f", 8, {{13, 1}}, {{1, 0.81974095106124878}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_48_64f", 8, {{1, 1}}, {{11, 1.1219710535938618}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgHartley_48_32f", 8, {{2, 1}, {22, 0x1p-24}}, {{3, 1.4142134189605713}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_49_64f", 8, {{1, 1}, {10, 1}, {12, 2}}, {{18, -1.8662668971624206}}},
    // The real inverse network gives another last bit.
    {"kvtgHartley_50_64f", 8, {{1, 1}}, {{1, 1.1174479348787822}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_51_64f", 8, {{1, 1}}, {{1, 1.1153088003366498}}},
    // A difference is rounded before its product with cos(pi/4).
    {"kvtgHartley_51_32f", 8, {{2, 1}}, {{9, 0.19538265466690063}}},
    // The real inverse network gives another last bit.
    {"kvtgHartley_52_64f", 8, {{1, 1}}, {{14, 0.8721721938427307}}},
    // The square of sin(pi/3) is the product of the rounded value, not 0.75.
    {"kvtgHartley_52_64f", 8, {{2, 1}}, {{2, 1.3501791976969784}}},
    // The real forward network gives another last bit.
    {"kvtgHartley_53_64f", 8, {{1, 1}}, {{2, 1.2069089598613942}}},
    // Two sums stay double before they are multiplied.
    {"kvtgHartley_53_32f", 8, {{6, 1}}, {{2, 1.1366865634918213}}},
    // The sine of the last 3-point transforms times a twiddle factor is the product of the rounded values.
    {"kvtgHartley_54_64f", 8, {{1, 1}}, {{3, 1.2817127641115769}}},
    // A sum stays double before it is multiplied.
    {"kvtgHartley_54_32f", 8, {{1, 1}, {7, 0x1p-25}}, {{18, 0.36602544784545898}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgHartley_55_64f", 8, {{1, 1}}, {{5, 1.3818943502867791}}},
    // The total that meets sqrt(11)/10 is rounded before its product.
    {"kvtgHartley_55_32f", 8, {{1, 1}, {2, 0x1p-25}}, {{3, 1.2778936624526978}}},
    // One sine sum takes the third line first, unlike that of the real inverse transform.
    {"kvtgHartley_56_64f", 8, {{4, 1}, {5, 1}, {6, 1}}, {{12, 1.92891790463619}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgHartley_56_32f", 8, {{1, 1}, {27, 0x1p-24}}, {{1, 1.105676531791687}}},
    // The cosine and the sine are each rounded before they are added.
    {"kvtgHartley_57_64f", 8, {{19, 1}}, {{0, 1}, {1, 0.3660254037844386}, {2, -1.3660254037844386}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgHartley_57_64f", 8, {{2, 1}}, {{1, 1.1944774738338113}}},
    // A sum stays double before it is multiplied.
    {"kvtgHartley_57_32f", 8, {{1, 1}}, {{17, 0.65589004755020142}}},
    // The forward network, but its last sums with sines have other orders; and some constants are a unit of the last
    // place off the nearest value.
    {"kvtgHartley_58_64f", 8, {{55, 3}}, {{12, -0.1148880992091228}}},
    {"kvtgHartley_58_64f", 8, {{5, 6}}, {{16, -0.2297761984182447}}},
    {"kvtgHartley_58_64f", 8, {{9, 3}}, {{25, 0.1148880992091228}}},
    // Among the last 29-point transforms, that of the sines has some orders of its own. Their middle lines stay double
    // in single precision.
    {"kvtgHartley_59_64f", 8, {{57, 4}}, {{48, 0.075300876653321414}}},
    {"kvtgHartley_59_64f", 8, {{44, 7}}, {{30, 0.13177653414331392}}},
    {"kvtgHartley_59_32f", 8, {{43, 5}}, {{6, 0.0941255093}}},
    // The last 5-point transforms take the lines in their order.
    {"kvtgHartley_60_64f", 8, {{5, 19}, {19, 9}, {57, 20}}, {{4, 2.1236331224057921}, {20, -2.6602540378443864}}},
    // Both parts of a 3-point transform are rounded before they meet.
    {"kvtgHartley_60_32f", 8, {{1, 1}}, {{4, 1.3202821016311646}}},
    // One cosine sum has an order of its own; those of the real DFT that have one are others.
    {"kvtgHartley_61_64f", 8, {{33, 1}}, {{11, 0.64852054847586449}}},
    {"kvtgHartley_61_64f", 8, {{18, 1}}, {{44, 0.89187887847722835}}},
    {"kvtgHartley_61_64f", 8, {{1, 0.9e308}, {4, -0.9e308}}, {{1, INFINITY}, {2, -INFINITY}, {60, -INFINITY}}},
    // Some factors of the kernel are one unit off the nearest value.
    {"kvtgHartley_62_64f", 8, {{1, 1}}, {{1, 1.096037645379327}}},
    // Two cosine sums take their terms in an order of their own, one of them only for the odd inputs.
    {"kvtgHartley_62_64f", 8, {{3, 8}, {19, 5}, {55, 6}}, {{1, 13.624567271321967}}},
    {"kvtgHartley_62_64f", 8, {{33, 6}, {53, 1}, {61, 12}}, {{3, -1.8081900034256702}}},
    // The sum of the odd inputs' differences stays double before its product.
    {"kvtgHartley_62_32f", 8, {{21, 0x1.8p-23}, {53, 2}}, {{11, -0.49899077415466309}}},
    // One of the 7-point sine sums begins with the inner pair, other than in the real DFT.
    {"kvtgHartley_63_64f", 8, {{9, 1}, {18, 1}, {27, 1}}, {{3, 0.12698016883135199}}},
    // The products with cos(pi/4) are rounded before they are added.
    {"kvtgHartley_64_32f", 8, {{2, 1}}, {{5, 1.3870398998260498}}},
    {"kvtgHartley_64_32f", 8, {{3, 30}, {21, 16}}, {{8, -22.627418518066406}}},
    // Turned in two steps, the outputs are not the nearest values.
    {"kvtgHartley_64_64f", 8, {{3, 1}}, {{5, 1.0932018670017574}, {7, 0.41052452752235724}}},
    {"kvtgHartley_64_64f", 8, {{1, 1}}, {{1, 1.0932018670017576}, {24, 0}, {56, 0}}},
};
