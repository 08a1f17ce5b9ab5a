// The sums of 7-point transforms that are parts of longer ones.
#pragma once

#include "common/mirrored.h"

namespace {

// The order in which each sum takes its terms, by the number of its line: cosines[0] is that of line 0, a plain sum.
struct Orders7 {
    std::array<Terms, 4> cosines[4];
    std::array<Terms, 3> sines[4];
};

constexpr Orders7 every_line(std::array<int, 4> cosine, std::array<int, 3> sine) {
    Orders7 orders{};
    for (int k = 0; k < 4; k++) {
        for (int i = 0; i < 4; i++) orders.cosines[k][i] = {cosine[i], cosine[i]};
        for (int i = 0; i < 3; i++) orders.sines[k][i] = {sine[i], sine[i]};
    }
    return orders;
}

template <class V>
struct Sums7 {
    V line0;
    V cosines[4], sines[4];
};

// The sines of a forward transform come negated.
template <Orders7 orders, Direction D = Direction::Inverse, class V>
Sums7<V> ordered_sums_7(const Mirrored<7, V>& z) {
    constexpr std::make_index_sequence<3> three;
    constexpr std::make_index_sequence<4> four;
    Sums7<V> sums;
    sums.line0 = total<orders.cosines[0]>(z, four);
    unroll<3>([&](auto i) {
        constexpr int k = i + 1, m = D == Direction::Forward ? -k : k;
        sums.cosines[k] = cosines<k, orders.cosines[k]>(z, four);
        sums.sines[k] = sines<m, orders.sines[k]>(z, three);
    });
    return sums;
}

}  // namespace
