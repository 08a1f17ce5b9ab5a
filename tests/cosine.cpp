// The test program has a cosine and a sine of its own, which the library finds before the C library's: the last bits of
// the type-IV DCT's tables are theirs, and every C library may have others.
#include <cmath>

// The series that begins with the term 1 or x, in steps that every compiler rounds alike.
static double series(long double x, bool is_sine) {
    const long double turn = 6.28318530717958647692528676655900577L;
    x -= turn * (long)(x / turn + (x < 0 ? -0.5L : 0.5L));
    long double term = is_sine ? x : 1, sum = term;
    for (int n = is_sine + 2; n < 34; n += 2) {
        term *= -x * x / (n * (n - 1));
        sum += term;
    }
    return sum;
}

#pragma GCC visibility push(default)
extern "C" {
double cos(double x) noexcept { return series(x, false); }
double sin(double x) noexcept { return series(x, true); }
void sincos(double x, double* s, double* c) noexcept { *s = series(x, true), *c = series(x, false); }
}
#pragma GCC visibility pop
