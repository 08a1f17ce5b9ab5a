// Most Hartley transforms are a real DFT network with another way in or out.
#pragma once

#include <initializer_list>

#include "common/real_arrays.h"

namespace {

// The lengths that take the forward network. The others take the inverse one, but for the few that have their own.
constexpr bool hartley_is_forward(int length) {
    for (const int N : {3, 4, 6, 8, 9, 16, 19, 24, 26, 29, 38, 39, 41, 47, 49, 50, 52, 57, 58, 59, 61, 63}) {
        if (N == length) return true;
    }
    return false;
}

// A real inverse network computes the Hartley transform of x when it finds the sums of the mirrored inputs in place of
// its real parts, and their differences in place of its imaginary parts.
template <int N, class T>
struct MirroredPairs {
    static constexpr Format format = Format::Pack;  // sums that depend on the format have this one's order
    static constexpr bool hartley = true;

    const RealInput<T, N>& x;

    T re(int n) const { return n == 0 || 2 * n == N ? x[n] : x[n] + x[N - n]; }
    T im(int n) const { return x[N - n] - x[n]; }
    Pair<T> line(int n) const { return sum_and_difference(x[N - n], x[n]); }
    Four<T> both(int j, int k) const {
        const auto line_at = [&](int n) { return n < 0 ? conjugate(line(-n)) : line(n); };
        return {line_at(j), line_at(k)};
    }
    double im_times(double s, int n) const { return s * im(n); }
    Pair<double> im_times(double s, int j, int k) const { return s * seconds(line(j), line(k)); }
};

// A real forward network computes it when the real and imaginary parts of each line are added and subtracted at the
// end: pass it a HartleyLines<N, T>&, then call write_to.
template <int N, class T>
struct HartleyLines {
    static constexpr bool hartley = true;

    Pair<T> lines[N / 2 + 1];  // a sum with cosines beside one with sines

    struct RealLine {
        Pair<T>& line;
        void operator=(T value) const { line = Pair<T>(value, 0); }
    };
    RealLine re(int k) { return {lines[k]}; }

    // As many lines at once as fill a register: their outputs are neighbours.
    void write_to(RealOutput<T> H) const {
        constexpr int last = (N - 1) / 2, fitting = 16 / sizeof(T), left = last % fitting;
        H[0] = lines[0].first();
        if (N % 2 == 0) H[N / 2] = lines[N / 2].first();
        unroll<last / fitting>([&](auto i) { write<fitting>(H, fitting * i + 1); });
        if (left >= 2) write<2>(H, last - left + 1);
        if (left % 2) write<1>(H, last);
    }

 private:
    template <int count>
    void write(RealOutput<T> H, int k) const {
        const Pair<T>* line = lines + k;
        if constexpr (count == 1) {
            H[k] = line->first() + line->second();
            H[N - k] = line->first() - line->second();
        } else if constexpr (count == 2) {
            const Pair<T> cosines = firsts(line[0], line[1]), sines = seconds(line[0], line[1]);
            write_pair(H, k, k + 1, cosines + sines);
            write_pair(H, N - k - 1, N - k, exchanged(cosines - sines));
        } else {
            const __m128 a = _mm_unpacklo_ps(line[0].all, line[1].all);
            const __m128 b = _mm_unpacklo_ps(line[2].all, line[3].all);
            const __m128 cosines = _mm_movelh_ps(a, b), sines = _mm_movehl_ps(b, a), difference = cosines - sines;
            const __m128 scale = _mm_set1_ps(H.scale);
            _mm_storeu_ps(H.dst + k, scale * (cosines + sines));
            _mm_storeu_ps(H.dst + N - k - 3, scale * _mm_shuffle_ps(difference, difference, _MM_SHUFFLE(0, 1, 2, 3)));
        }
    }
};

template <int N, class T, class Value>
void write_line(HartleyLines<N, T>& X, int k, Pair<Value> line) {
    X.lines[k] = conjugate(Pair<T>(line));
}
template <int N, class T, class Value>
void write_conjugate(HartleyLines<N, T>& X, int k, Pair<Value> line) {
    X.lines[k] = line;
}

// The lines n, three or four at once.
template <int... n, int N, class T>
void write_any_lines(HartleyLines<N, T>& X, Four<T> re, Four<T> im) {
    const Four<T> a = firsts(re, im), b = seconds(re, im);
    const Pair<T> lines[4] = {a.low(), b.low(), a.high(), b.high()};
    int i = 0;
    (..., (2 * n < N ? write_line(X, n, lines[i++]) : write_conjugate(X, N - n, lines[i++])));
}

// 2 x p without twiddle factors: the differences of the inputs p apart give the odd outputs, their sums the even ones.
// The two transforms of length p are done side by side.
template <int p, class T>
void hartley_2_x_odd(const RealInput<T, 2 * p>& x, RealOutput<T> H) {
    constexpr int N = 2 * p;
    Pair<T> a[p / 2 + 1], b[p / 2 + 1];
    a[0] = difference_and_sum(x[0], x[p]);
    unroll<p / 2>([&](auto i) {
        constexpr int j = i + 1, k = 2 * j, m = p - k;
        a[j] = difference_and_sum(x[k] + x[N - k], x[m] + x[N - m]);
        b[j] = difference_and_sum(x[k] - x[N - k], x[N - m] - x[m]);
    });

    // The odd one and the even one of the outputs k and k + p.
    const auto write_both = [&](int k, Pair<T> outputs) {
        write_pair(H, k % 2 ? k : k + p, k % 2 ? k + p : k, outputs);
    };
    Pair<T> sum = a[0];
    unroll<p / 2>([&](auto i) { sum = sum + a[i + 1]; });
    write_both(0, sum);
    unroll<p / 2>([&](auto line) {
        constexpr int k = line + 1;
        Pair<double> cosines = a[0] + C<k, p> * a[1], sines = S<k, p> * b[1];
        unroll<p / 2 - 1>([&](auto i) {
            constexpr int j = i + 2;
            cosines = cosines + C<j * k, p> * a[j];
            sines = sines + S<j * k, p> * b[j];
        });
        const Pair<T> c = cosines, s = sines;
        write_both(k, c + s);
        write_both(p - k, c - s);
    });
}

}  // namespace
