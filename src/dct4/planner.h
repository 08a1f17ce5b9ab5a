// The specification record and its plan. A transform of N elements, 64 or more, takes two passes: the first transforms
// r columns of L = N/r samples, the second joins them. Columns of more than 64 samples are split again, into R shorter
// ones each.
#pragma once

#include "dct4/arena.h"
#include "dct4/twiddles.h"

namespace {

// Into how many columns a length is split.
constexpr int choose_radix(int length) { return length >= 1024 ? 32 : length >= 256 ? 16 : 8; }

// Longer columns have no network of their own.
inline constexpr int longest_column = 64;

// Columns are split only where the radix of the two passes has reached its limit.
inline constexpr int long_radix = 32;

template <class T>
struct TwiddleStage : PlanNode {
    Ref<T> table;

    TwiddleStage(SpecArena arena, int L, int R)
        : table(take_buffer<T>(arena, L / (2 * R) * (R - 1) * stage_factor<T>)) {
        fill_stage_table(arena[table], L, R);
    }
};

// Splits columns of L samples into R of L/R each, and joins what has become of them.
template <class T>
struct SubTransform : PlanNode {
    int32_t sub_length, sub_radix;  // L and R
    Ref<TwiddleStage<T>> stage;
    Ref<SubTransform> inner;  // splits the shorter columns again; none if they have a network
    Ref<T> work_buffer;

    SubTransform(SpecArena arena, int L) : sub_length(L), sub_radix(choose_radix(L)) {
        stage = create_owned<TwiddleStage<T>>(arena, L, sub_radix);
        if (L / sub_radix > longest_column) inner = create_owned<SubTransform>(arena, L / sub_radix);
        work_buffer = take_buffer<T>(arena, L * long_radix);
    }

    // How many row pairs each of the shorter columns has.
    int units() const { return sub_length / (2 * sub_radix); }
};

template <class T>
struct SecondPassTable : PlanNode {
    Ref<T> table;

    SecondPassTable(SpecArena arena, int N, int r) : table(take_buffer<T>(arena, N)) {
        fill_second_pass_table(arena[table], N, r);
    }
};

// The specification record, the first node in its block.
template <class T>
struct DCT4Spec : PlanNode {
    int32_t element_size = sizeof(T);  // tells the records of floats from those of doubles
    int32_t type;  // 1 ... 5: the network of length 2^type; 6: the two passes, which need all that follows
    int32_t length;
    Ref<SubTransform<T>> columns;  // none if they have a network
    Ref<SecondPassTable<T>> second_pass;
    Ref<T> work_buffer;

    DCT4Spec(SpecArena arena, int N) : type(1), length(N) {
        while (type < 6 && N > 1 << type) type++;
        if (type < 6) return;
        const int r = choose_radix(N);
        second_pass = create_owned<SecondPassTable<T>>(arena, N, r);
        if (N / r > longest_column) columns = create_owned<SubTransform<T>>(arena, N / r);
        work_buffer = take_buffer<T>(arena, N);
    }
};

}  // namespace
