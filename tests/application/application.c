/*
 * Transforms a 16-point impulse as a plain C program and answers by exit code: 1 when a call
 * fails, 2 for a wrong value.
 */
#include <kvtcore.h>
#include <kvtg.h>

int main(void) {
    /* An impulse has a flat spectrum. */
    const kvt64fc x[16] = {{1, 0}};
    kvt64fc *const X = kvtMalloc(16 * sizeof *X);
    if (!X || kvtgDFTFwd_CToC_16_64fc(x, X, kvtScaleNone) != kvtStatusOk) return 1;
    for (int k = 0; k < 16; k++) {
        if (X[k].re != 1 || X[k].im != 0) return 2;
    }
    kvtFree(X);
    return 0;
}
