// The entries that take the length as an argument.
#include <iterator>

#include "kvtg.h"

// One table entry, the name of the function for length N; the trailing comma lets the entries
// follow each other in an initializer.
#define FUNCTION(N, TRANSFORM, ELEMENT) kvtg##TRANSFORM##_##N##_##ELEMENT,

// Entry i must be the function for length i + 2, so the lengths have to be listed from 2 upwards
// without a gap. The unsigned subtraction lets one comparison reject both ends: length 1 becomes
// 4294967295. A bad length returns before the pointers or the flag are looked at.
#define GENERIC(TRANSFORM, ELEMENT)                                                                           \
    int kvtg##TRANSFORM##_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int length, int flag) {       \
        static constexpr int (*functions[])(const kvt##ELEMENT*, kvt##ELEMENT*, int) = {                      \
            KVTG_LENGTHS(FUNCTION, TRANSFORM, ELEMENT)};                                                      \
        const unsigned index = unsigned(length) - 2;                                                          \
        return index < std::size(functions) ? functions[index](src, dst, flag) : int(kvtStatusBadLength);     \
    }

// This defines kvtgDFTFwd_CToC_32fc, which for length 5 calls entry 3, kvtgDFTFwd_CToC_5_32fc.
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
