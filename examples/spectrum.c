/* Transforms a signal of two tones and draws what the transform finds in it. */
#include <math.h>
#include <stdio.h>

#include "kvtg.h"

/* The transform called below has 24 in its name, so the two must change together. */
enum { N = 24 };

static void draw(const char *name, double value, int width) {
    printf("%s ", name);
    for (int i = 0; i < width; i++) printf(i < value * width ? "█" : " ");
}

int main(void) {
    const double pi = acos(-1);
    double signal[N];
    kvt64fc spectrum[N / 2 + 1];

    for (int n = 0; n < N; n++) signal[n] = 1.0 * cos(2 * pi * 3 * n / N) + 0.5 * sin(2 * pi * 8 * n / N);

    const int status = kvtgDFTFwd_RToCCS_24_64f(signal, &spectrum[0].re, kvtScaleFwd);
    if (status != kvtStatusOk) return fprintf(stderr, "The transform answered %d.\n", status), 1;

    printf("A wave of 3 periods, one of 8 periods and half the height, in %d samples:\n\n", N);
    for (int n = 0; n < N; n++) {
        printf("  %2d ", n);
        /* The signal stays between -1.5 and 1.5, so the shift keeps the column between 0 and 48. */
        for (int i = 0; i < (signal[n] + 1.5) * 16; i++) putchar(' ');
        puts("*");
    }
    puts("\nIts spectrum, periods and height:\n");
    for (int k = 0; k <= N / 2; k++) {
        const double height = (k == 0 || k == N / 2 ? 1 : 2) * hypot(spectrum[k].re, spectrum[k].im);
        char name[8];
        snprintf(name, sizeof name, "  %2d", k);
        /* Cell i is filled while i < value * width, 24 cells for 0.5. The small deduction keeps a
           rounding error from filling one more. */
        draw(name, height - 1e-9, 48);
        printf(" %.2f\n", height);
    }
    return 0;
}
