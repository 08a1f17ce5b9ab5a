/* kvtg: fixed-length signal transforms, for C99 and C++.
 *
 * Every transform takes its source array and its destination array, and a scaling flag unless it is the type-IV DCT.
 * The arrays are contiguous and in natural order, may start at any address, and may be the same array or overlap. All
 * functions but the version query return a status, and nothing is written unless it is kvtStatusOk. Any number of
 * threads may call any function at the same time, with work buffers and specification records of their own.
 *
 * A transform of a fixed length is a function of its own, named after its length: kvtgDFTFwd_CToC_16_64fc
 * transforms 16 complex doubles. The function without a length in its name takes the length as an argument. Only the
 * Walsh-Hadamard functions have the order in both places: kvtgWHT_8_32f transforms 2^8 = 256 floats. */
#ifndef KVTG_H
#define KVTG_H

#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif

#define KVTG_API __attribute__((visibility("default")))

/* ---- Elements, statuses and flags ---- */

/* Real and complex elements. The complex ones are laid out like C's float _Complex and C++'s std::complex:
 * pass an array of those with one cast, (const kvt32fc *)array or reinterpret_cast<const kvt32fc *>(array). */
typedef float kvt32f;
typedef double kvt64f;
typedef struct { kvt32f re, im; } kvt32fc;
typedef struct { kvt64f re, im; } kvt64fc;

enum {
    kvtStatusOk = 0,
    kvtStatusBadSpec = -5,     /* a record of the other element type, or no record, which isn't always noticed */
    kvtStatusBadLength = -6,   /* a length or order that is not supported */
    kvtStatusNullPointer = -8, /* a required pointer is null, or no memory was available */
    kvtStatusBadFlag = -16     /* a scaling flag that is none of the four below */
};

/* What the result is multiplied with: s in the formulas below. A forward and an inverse DFT with the same one of the
 * first three undo each other. The transforms that are their own inverse (Hartley, Walsh-Hadamard) take the first two
 * alike: 1/N. */
enum {
    kvtScaleFwd = 1,  /* forward 1/N, inverse 1 */
    kvtScaleInv = 2,  /* forward 1, inverse 1/N */
    kvtScaleSqrt = 4, /* 1/sqrt(N) both ways */
    kvtScaleNone = 8  /* 1 both ways */
};

/* Every length N that has its own functions, in order: F(2, ...) F(3, ...) and so on. */
#define KVTG_LENGTHS(F, ...)                                                                       \
    F(2, __VA_ARGS__) F(3, __VA_ARGS__) F(4, __VA_ARGS__) F(5, __VA_ARGS__) F(6, __VA_ARGS__)      \
    F(7, __VA_ARGS__) F(8, __VA_ARGS__) F(9, __VA_ARGS__) F(10, __VA_ARGS__) F(11, __VA_ARGS__)    \
    F(12, __VA_ARGS__) F(13, __VA_ARGS__) F(14, __VA_ARGS__) F(15, __VA_ARGS__) F(16, __VA_ARGS__) \
    F(17, __VA_ARGS__) F(18, __VA_ARGS__) F(19, __VA_ARGS__) F(20, __VA_ARGS__) F(21, __VA_ARGS__) \
    F(22, __VA_ARGS__) F(23, __VA_ARGS__) F(24, __VA_ARGS__) F(25, __VA_ARGS__) F(26, __VA_ARGS__) \
    F(27, __VA_ARGS__) F(28, __VA_ARGS__) F(29, __VA_ARGS__) F(30, __VA_ARGS__) F(31, __VA_ARGS__) \
    F(32, __VA_ARGS__) F(33, __VA_ARGS__) F(34, __VA_ARGS__) F(35, __VA_ARGS__) F(36, __VA_ARGS__) \
    F(37, __VA_ARGS__) F(38, __VA_ARGS__) F(39, __VA_ARGS__) F(40, __VA_ARGS__) F(41, __VA_ARGS__) \
    F(42, __VA_ARGS__) F(43, __VA_ARGS__) F(44, __VA_ARGS__) F(45, __VA_ARGS__) F(46, __VA_ARGS__) \
    F(47, __VA_ARGS__) F(48, __VA_ARGS__) F(49, __VA_ARGS__) F(50, __VA_ARGS__) F(51, __VA_ARGS__) \
    F(52, __VA_ARGS__) F(53, __VA_ARGS__) F(54, __VA_ARGS__) F(55, __VA_ARGS__) F(56, __VA_ARGS__) \
    F(57, __VA_ARGS__) F(58, __VA_ARGS__) F(59, __VA_ARGS__) F(60, __VA_ARGS__) F(61, __VA_ARGS__) \
    F(62, __VA_ARGS__) F(63, __VA_ARGS__) F(64, __VA_ARGS__)

/* A function of one length, and the function that takes the length as an argument and answers kvtStatusBadLength
 * where there is none. */
#define KVTG_DECLARE_LENGTH(N, TRANSFORM, ELEMENT) \
    KVTG_API int kvtg##TRANSFORM##_##N##_##ELEMENT(const kvt##ELEMENT *src, kvt##ELEMENT *dst, int flag);
#define KVTG_DECLARE(TRANSFORM, ELEMENT)                                                                         \
    KVTG_LENGTHS(KVTG_DECLARE_LENGTH, TRANSFORM, ELEMENT)                                                        \
    KVTG_API int kvtg##TRANSFORM##_##ELEMENT(const kvt##ELEMENT *src, kvt##ELEMENT *dst, int length, int flag);

/* ---- Version ---- */

typedef struct {
    int32_t versionMajor, versionMinor, buildSeries, buildNumber;
    char targetCode[4];
    const char *fileName, *versionString, *dateString;
} kvtgVersionRecord;

/* A constant record that names the version of this interface; don't free it. Its texts are fixed: they do not tell when
 * or with what the library was built. */
KVTG_API const kvtgVersionRecord *kvtgenGetLibVersion(void);

/* ---- Complex DFT ----
 *
 * dst[k] = s * sum over n of src[n] * exp(-2*pi*i*n*k/N) forward, exp(+2*pi*i*n*k/N) inverse; N elements each. */

/* kvtgDFTFwd_CToC_2_32fc, kvtgDFTFwd_CToC_3_32fc, ..., and kvtgDFTFwd_CToC_32fc; and so on below. */
KVTG_DECLARE(DFTFwd_CToC, 32fc)
KVTG_DECLARE(DFTFwd_CToC, 64fc)
KVTG_DECLARE(DFTInv_CToC, 32fc)
KVTG_DECLARE(DFTInv_CToC, 64fc)

/* ---- DFT of real data ----
 *
 * The spectrum of N real values is symmetric, so only its lines k = 0 ... N/2 are stored, as real parts R_k and
 * imaginary parts I_k, in one of three formats:
 *   CCS    R_0, 0, R_1, I_1, ... as pairs: N + 2 elements, or N + 1 for odd N. That is an array
 *          half[N/2 + 1] of kvt32fc or kvt64fc: pass &half[0].re.
 *   Pack   R_0, R_1, I_1, R_2, I_2, ... without the zeros: N elements, for even N with R_(N/2) at the end
 *   Perm   as Pack, but for even N with R_(N/2) right after R_0
 * An array that is transformed in place must have room for both sides. */

/* Forward, N real values to half a spectrum: R_k + i*I_k = s * sum over n of src[n] * exp(-2*pi*i*n*k/N). */
KVTG_DECLARE(DFTFwd_RToCCS, 32f)
KVTG_DECLARE(DFTFwd_RToCCS, 64f)
KVTG_DECLARE(DFTFwd_RToPack, 32f)
KVTG_DECLARE(DFTFwd_RToPack, 64f)
KVTG_DECLARE(DFTFwd_RToPerm, 32f)
KVTG_DECLARE(DFTFwd_RToPerm, 64f)

/* Inverse, half a spectrum to N real values. The zeros of CCS are not read.
 *
 * dst[n] = s * (R_0 + (-1)^n * R_(N/2) + 2 * sum over 0 < k < N/2 of (R_k * cos(2*pi*n*k/N) - I_k * sin(2*pi*n*k/N))),
 * for odd N without R_(N/2). */
KVTG_DECLARE(DFTInv_CCSToR, 32f)
KVTG_DECLARE(DFTInv_CCSToR, 64f)
KVTG_DECLARE(DFTInv_PackToR, 32f)
KVTG_DECLARE(DFTInv_PackToR, 64f)
KVTG_DECLARE(DFTInv_PermToR, 32f)
KVTG_DECLARE(DFTInv_PermToR, 64f)

/* ---- Hartley transform ----
 *
 * dst[k] = s * sum over n of src[n] * (cos(2*pi*n*k/N) + sin(2*pi*n*k/N)); N real values each. */

KVTG_DECLARE(Hartley, 32f)
KVTG_DECLARE(Hartley, 64f)

/* ---- Walsh-Hadamard transform ----
 *
 * dst[k] = s * sum over n of src[n] * (-1)^(number of one bits of n AND k); N = 2^order real values each.
 *
 * The orders from 8 on work through a buffer, which may lie anywhere but in src or dst and serves one call at a time.
 * With a null buffer they take memory of their own for the call; the smaller orders never look at it. */

#define KVTG_ORDERS_1_TO_13(DECLARE, ...)                                                                      \
    DECLARE(1, __VA_ARGS__) DECLARE(2, __VA_ARGS__) DECLARE(3, __VA_ARGS__) DECLARE(4, __VA_ARGS__)            \
    DECLARE(5, __VA_ARGS__) DECLARE(6, __VA_ARGS__) DECLARE(7, __VA_ARGS__) DECLARE(8, __VA_ARGS__)            \
    DECLARE(9, __VA_ARGS__) DECLARE(10, __VA_ARGS__) DECLARE(11, __VA_ARGS__) DECLARE(12, __VA_ARGS__)         \
    DECLARE(13, __VA_ARGS__)

#define KVTG_DECLARE_ORDER(ORDER, ELEMENT) \
    KVTG_API int kvtgWHT_##ORDER##_##ELEMENT(const kvt##ELEMENT *src, kvt##ELEMENT *dst, int flag, void *buffer);

/* kvtgWHT_1_32f ... kvtgWHT_13_32f, kvtgWHT_1_64f ... kvtgWHT_13_64f, and the same with the order as an argument. */
KVTG_ORDERS_1_TO_13(KVTG_DECLARE_ORDER, 32f)
KVTG_ORDERS_1_TO_13(KVTG_DECLARE_ORDER, 64f)
KVTG_API int kvtgWHT_32f(const kvt32f *src, kvt32f *dst, int order, int flag, void *buffer);
KVTG_API int kvtgWHT_64f(const kvt64f *src, kvt64f *dst, int order, int flag, void *buffer);

/* Stores the size in bytes that the work buffer of this order must have: 0 where none is used. */
KVTG_API int kvtgWHTGetBufferSize_32f(int order, int *size);
KVTG_API int kvtgWHTGetBufferSize_64f(int order, int *size);

/* ---- Type-IV DCT ----
 *
 * dst[k] = sum over n of src[n] * cos(pi/N * (n + 1/2) * (k + 1/2)); N real values each, without a scaling flag. Done
 * twice, it gives N/2 times the source. N is a power of two from 2 to 2^26 for 32f, to 2^25 for 64f.
 *
 * The transform works with a specification record, which is built once for a length. A record of 64 elements or more
 * serves one transform at a time, since it holds the memory that the transform works in: 8 to 26 bytes an element for
 * 32f, 16 to 41 for 64f, and so up to 1.4 GB. */

typedef struct DCT4Spec_32f DCT4Spec_32f;
typedef struct DCT4Spec_64f DCT4Spec_64f;

/* Stores the size in bytes that a record of this length needs. */
KVTG_API int kvtgDCT4GetSize_32f(int length, int *size);
KVTG_API int kvtgDCT4GetSize_64f(int length, int *size);

/* Builds a record in a block of the caller's, which may start at any address but must stay where it is. There is
 * nothing to release but the block. */
KVTG_API int kvtgDCT4Init_32f(DCT4Spec_32f **specOut, int length, void *block);
KVTG_API int kvtgDCT4Init_64f(DCT4Spec_64f **specOut, int length, void *block);

/* Builds a record in memory of its own. Free releases such a record, which must not be used after that. It is not for
 * the records of Init, and notices no mistake but a null pointer. */
KVTG_API int kvtgDCT4InitAlloc_32f(DCT4Spec_32f **specOut, int length);
KVTG_API int kvtgDCT4InitAlloc_64f(DCT4Spec_64f **specOut, int length);
KVTG_API int kvtgDCT4Free_32f(DCT4Spec_32f *spec);
KVTG_API int kvtgDCT4Free_64f(DCT4Spec_64f *spec);

/* Transforms as many elements as the record was built for. */
KVTG_API int kvtgDCT4_32f(const kvt32f *src, kvt32f *dst, DCT4Spec_32f *spec);
KVTG_API int kvtgDCT4_64f(const kvt64f *src, kvt64f *dst, DCT4Spec_64f *spec);

#ifdef __cplusplus
}
#endif

#endif
