#include "functions.h"

#include "kvtg.h"

// The same signature for all: the element type is left to the callee.
template <auto function, class Element, class... Arguments>
static int untyped(const void* src, void* dst, Arguments... arguments) {
    return function(static_cast<const Element*>(src), static_cast<Element*>(dst), arguments...);
}

#define ROW(N, KIND, TYPE)                                                                                  \
    {"kvtg" #KIND "_" #N "_" #TYPE, Kind::KIND, N, #TYPE[0] == '3' ? 4 : 8,                                 \
     untyped<kvtg##KIND##_##N##_##TYPE, kvt##TYPE, int>, untyped<kvtg##KIND##_##TYPE, kvt##TYPE, int, int>},

const std::vector<Function>& functions() {
    static const std::vector<Function> table = {
        KVTG_LENGTHS(ROW, DFTFwd_CToC, 32fc)
        KVTG_LENGTHS(ROW, DFTFwd_CToC, 64fc)
        KVTG_LENGTHS(ROW, DFTInv_CToC, 32fc)
        KVTG_LENGTHS(ROW, DFTInv_CToC, 64fc)
        KVTG_LENGTHS(ROW, DFTFwd_RToCCS, 32f)
        KVTG_LENGTHS(ROW, DFTFwd_RToCCS, 64f)
        KVTG_LENGTHS(ROW, DFTFwd_RToPack, 32f)
        KVTG_LENGTHS(ROW, DFTFwd_RToPack, 64f)
        KVTG_LENGTHS(ROW, DFTFwd_RToPerm, 32f)
        KVTG_LENGTHS(ROW, DFTFwd_RToPerm, 64f)
        KVTG_LENGTHS(ROW, DFTInv_CCSToR, 32f)
        KVTG_LENGTHS(ROW, DFTInv_CCSToR, 64f)
        KVTG_LENGTHS(ROW, DFTInv_PackToR, 32f)
        KVTG_LENGTHS(ROW, DFTInv_PackToR, 64f)
        KVTG_LENGTHS(ROW, DFTInv_PermToR, 32f)
        KVTG_LENGTHS(ROW, DFTInv_PermToR, 64f)
        KVTG_LENGTHS(ROW, Hartley, 32f)
        KVTG_LENGTHS(ROW, Hartley, 64f)
    };
    return table;
}

#define WALSH_HADAMARD_ROW(ORDER, TYPE)                                                                     \
    {"kvtgWHT_" #ORDER "_" #TYPE, ORDER, sizeof(kvt##TYPE),                                                 \
     untyped<kvtgWHT_##ORDER##_##TYPE, kvt##TYPE, int, void*>,                                              \
     untyped<kvtgWHT_##TYPE, kvt##TYPE, int, int, void*>, kvtgWHTGetBufferSize_##TYPE},

const std::vector<WalshHadamardFunction>& walsh_hadamard_functions() {
    static const std::vector<WalshHadamardFunction> table = {
        KVTG_ORDERS_1_TO_13(WALSH_HADAMARD_ROW, 32f)
        KVTG_ORDERS_1_TO_13(WALSH_HADAMARD_ROW, 64f)
    };
    return table;
}
