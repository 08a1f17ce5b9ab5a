// Transform constants, worked out by the compiler in 128-bit floating point and rounded once, and the numbers of lines.
#pragma once

namespace {

using Exact = __float128;

inline constexpr Exact exact_pi = 3.14159265358979323846264338327950288419716939937510582Q;

constexpr Exact exact_sqrt(Exact x) {
    Exact root = x > 1 ? x : 1;
    for (Exact next = (root + x / root) / 2; next < root; next = (root + x / root) / 2) root = next;
    return root;
}

// The series of the cosine (first = 0) or the sine (first = 1), for angles up to pi/4.
constexpr Exact exact_series(Exact angle, int first) {
    Exact term = first ? angle : 1, sum = term;
    for (int n = first + 2; n < 34; n += 2) {
        term *= -angle * angle / (n * (n - 1));
        sum += term;
    }
    return sum;
}

// cos(2*pi*k/m); folded into the first eighth of the turn, where the series is exact to the last bit we need.
constexpr Exact exact_cos(long k, long m) {
    k = (k % m + m) % m;
    if (2 * k > m) k = m - k;
    if (4 * k > m) return -exact_cos(m - 2 * k, 2 * m);
    return 8 * k <= m ? exact_series(2 * exact_pi * k / m, 0) : exact_series(exact_pi * (m - 4 * k) / (2 * m), 1);
}

constexpr Exact exact_sin(long k, long m) { return exact_cos(4 * k - m, 4 * m); }

// The nearest double. Some networks in single precision round it once more: that gives the nearest float, too.
constexpr double rounded(Exact exact) {
    if (float(double(exact)) != float(exact)) __builtin_trap();  // this constant needs a float of its own
    return double(exact);
}

// C<k, m> = cos(2*pi*k/m) and S<k, m> = sin(2*pi*k/m).
template <long k, long m>
inline constexpr double C = rounded(exact_cos(k, m));

template <long k, long m>
inline constexpr double S = rounded(exact_sin(k, m));

// The n below p*q that leaves a modulo p and b modulo q. That is where a split of a length p*q without twiddle factors
// puts line a of its transforms of length p, line b of those of length q.
template <int p, int q>
constexpr int split_index(int a, int b) {
    int n = (a + p) % p;
    while ((n - b) % q != 0) n += p;
    return n;
}

struct ComplexFactor {
    double re, im;
};
constexpr ComplexFactor operator-(ComplexFactor a) { return {-a.re, -a.im}; }
constexpr ComplexFactor conjugate(ComplexFactor a) { return {a.re, -a.im}; }

// Forward and inverse differ in the sign of every sine, and in the flag that scales by 1/N. An involution, a
// transform that is its own inverse, takes 1/N with both flags.
enum class Direction { Forward, Inverse, Involution };

constexpr Direction opposite(Direction D) { return D == Direction::Inverse ? Direction::Forward : Direction::Inverse; }

// exp(-2*pi*i*k/m), in an inverse transform the conjugate: the twiddle factors. A sine that is zero is +0 in both.
template <long k, long m, Direction D = Direction::Forward>
inline constexpr ComplexFactor root = {C<k, m>, D == Direction::Inverse ? S<k, m> : 0 - S<k, m>};

}  // namespace
