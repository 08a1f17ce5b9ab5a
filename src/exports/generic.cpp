// The entries that take the length as an argument.
#include "kvtg.h"

// For N = 5, Hartley and 32f this returns kvtgHartley_5_32f(src, dst, flag), so the fixed-length
// entry must exist.
#define CASE(N, TRANSFORM, ELEMENT) \
    case N:                         \
        return kvtg##TRANSFORM##_##N##_##ELEMENT(src, dst, flag);

// Each case returns the status of its fixed-length entry. A length without a case falls out of the
// switch and gives kvtStatusBadLength, with src and dst untouched.
#define GENERIC(TRANSFORM, ELEMENT)                                                                     \
    int kvtg##TRANSFORM##_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int length, int flag) { \
        switch (length) { KVTG_LENGTHS(CASE, TRANSFORM, ELEMENT) }                                      \
        return kvtStatusBadLength;                                                                      \
    }

// Both arguments are pasted into names, so they must be spelled as in the fixed-length entries.
GENERIC(DFTFwd_CToC, 32fc)
GENERIC(DFTFwd_CToC, 64fc)
GENERIC(DFTInv_CToC, 32fc)
GENERIC(DFTInv_CToC, 64fc)
GENERIC(DFTFwd_RToCCS, 32f)
GENERIC(DFTFwd_RToCCS, 64f)
GENERIC(DFTFwd_RToPack, 32f)
GENERIC(DFTFwd_RToPack, 64f)
GENERIC(DFTFwd_RToPerm, 32f)
GENERIC(DFTFwd_RToPerm, 64f)
GENERIC(DFTInv_CCSToR, 32f)
GENERIC(DFTInv_CCSToR, 64f)
GENERIC(DFTInv_PackToR, 32f)
GENERIC(DFTInv_PackToR, 64f)
GENERIC(DFTInv_PermToR, 32f)
GENERIC(DFTInv_PermToR, 64f)
GENERIC(Hartley, 32f)
GENERIC(Hartley, 64f)
