// Transform constants, worked out by the compiler in 128-bit floating point and rounded once.
#pragma once

namespace kvtg {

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

// The nearest double. Networks in single precision round it once more; that this gives the nearest float is checked.
constexpr double rounded(Exact exact) {
    if (float(double(exact)) != float(exact)) throw "this constant needs a float of its own";
    return double(exact);
}

// C<k, m> = cos(2*pi*k/m) and S<k, m> = sin(2*pi*k/m).
template <long k, long m>
inline constexpr double C = rounded(exact_cos(k, m));

template <long k, long m>
inline constexpr double S = rounded(exact_sin(k, m));

struct ExactComplex {
    Exact re, im;
};

// Line k of the spectrum of the kernel w_p^(g^j), j = 0..p-2, divided by p-1: what a convolution that computes
// a prime length p multiplies its spectrum with. w_n = exp(-2*pi*i/n).
constexpr ExactComplex rader_line(int p, int g, int k) {
    ExactComplex sum{0, 0};
    for (int j = 0, power = 1; j < p - 1; j++, power = power * g % p) {
        const long turn = long(power) * (p - 1) + long(j) * k * p;  // the angle, in parts 1/(p*(p-1)) of a turn
        sum.re += exact_cos(turn, long(p) * (p - 1));
        sum.im -= exact_sin(turn, long(p) * (p - 1));
    }
    // A part that is zero comes out as some 1e-35.
    const auto part = [p](Exact sum) { return sum * sum < 1e-60Q ? 0 : sum / (p - 1); };
    return {part(sum.re), part(sum.im)};
}

// z times exp(-2*pi*i*k/m)
constexpr ExactComplex turned(ExactComplex z, int k, int m) {
    const Exact c = exact_cos(k, m), s = exact_sin(k, m);
    return {c * z.re + s * z.im, c * z.im - s * z.re};
}

struct ComplexFactor {
    double re, im;
};

// What a convolution that computes a prime length multiplies a line of its spectrum with: the kernel's line, twice,
// because the line stands for its conjugate too. The sum is rounded before it is divided by p - 1, and multiplied with
// a rounded quotient: some factors are one unit off the nearest value.
constexpr ComplexFactor kernel_factor(int p, ExactComplex line) {
    return {rounded((p - 1) * line.re) * (2.0 / (p - 1)), rounded((p - 1) * line.im) * (2.0 / (p - 1))};
}

}  // namespace kvtg
