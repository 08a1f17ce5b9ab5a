// Where the three formats keep R_k and I_k, the real and imaginary parts of line k of a real signal's spectrum:
//   CCS           R_0, 0, R_1, I_1, ..., and for even N at the end R_(N/2), 0
//   Pack          R_0, R_1, I_1, ..., and for even N at the end R_(N/2)
//   Perm          for even N R_0, R_(N/2), R_1, I_1, ...; for odd N the same as Pack
#pragma once

#include "common/frame.h"

namespace {

enum class Format { CCS, Pack, Perm };

template <Format F, int N>
constexpr int position_of_re(int k) {
    if (F == Format::CCS) return 2 * k;
    if (F == Format::Perm && N % 2 == 0) return 2 * k == N ? 1 : 2 * k;
    return k == 0 ? 0 : 2 * k - 1;
}

template <Format F, int N>
constexpr int position_of_im(int k) {
    return position_of_re<F, N>(k) + 1;
}

}  // namespace
