// The functions of the type-IV DCT.
#include "dct4/second_pass.h"
#include "dct4/short_networks.h"
#include "dct4/size.h"
#include "dct4/sub_transform.h"
#include "kvtcore.h"
#include "kvtg.h"

namespace {

// The length is checked before the pointer, and *size stays as it was on failure.
template <class T>
int get_size(int length, int* size) {
    if (!is_supported<T>(length)) return kvtStatusBadLength;
    if (!size) return kvtStatusNullPointer;
    *size = block_size<T>(length);
    return kvtStatusOk;
}

// Writes nothing for an unsupported length: the block may be of any size then.
template <class T, class Spec>
int init(Spec** specOut, int length, void* block) {
    if (!specOut || !block) return kvtStatusNullPointer;
    if (!is_supported<T>(length)) return kvtStatusBadLength;
    SpecArena arena(block);
    // Sets the first slot to the next 32-byte boundary behind the taken count. A block at an
    // address of 16 modulo 32 gets offset 64 - 16 = 48. The offset is at least 33, so no slot has
    // offset 0, which means none.
    arena.init();
    *specOut = reinterpret_cast<Spec*>(arena[PlanNode::create<DCT4Spec<T>>(arena, length)]);
    return kvtStatusOk;
}

// The record lies inside the allocated block, not at its start, so it has to go back through
// release, not straight to kvtFree.
template <class T, class Spec>
int init_alloc(Spec** specOut, int length) {
    if (!specOut) return kvtStatusNullPointer;
    if (!is_supported<T>(length)) return kvtStatusBadLength;
    void* const block = kvtMalloc(block_size<T>(length));
    // The arguments have passed the same checks above, so init can fail here only on a null block,
    // with kvtStatusNullPointer.
    const int status = init<T>(specOut, length, block);
    if (status != kvtStatusOk) kvtFree(block);
    return status;
}

// Needs no element type, since the walk uses only what PlanNode holds. The record must come from
// init_alloc: one that init made in a caller's block would send that block to kvtFree.
int release(PlanNode* spec) {
    if (!spec) return kvtStatusNullPointer;
    // The start of the block is found from the record's own position, so this comes before the
    // block is freed.
    const SpecArena arena = spec->arena();
    spec->destroy(arena);
    kvtFree(arena.start());
    return kvtStatusOk;
}

// The two passes, see planner.h. The first has read all of src when the second begins, so that src and dst may be the
// same array.
//
// Where the columns have a network, all is compiled in one piece, with every distance known to the compiler.
template <int r, int L, class T>
[[gnu::flatten]] void run_passes(const T* src, T* dst, T* work_buffer, const T* table) {
    // There are only L/2 row pairs to take side by side. With L = 8 that is 4, even if a register
    // has more lanes.
    constexpr int N = r * L, rows = std::min(L / 2, lane_count<T>);
    transform_columns<L>(Samples<T>{src, src + N, 2 * r}, RowPairs<r, T>{work_buffer});
    SecondPass<r, T, rows>{table, dst, N}(work_buffer);
}

// Each case must use the r that choose_radix gives for N, because the second pass table was filled
// for it: 512 has r = 16 and L = 32.
template <class T>
[[gnu::noinline]] void run_passes(const T* src, T* dst, DCT4Spec<T>& spec) {
    constexpr int r = long_radix;
    const SpecArena arena = spec.arena();
    // Both passes write to this buffer in the record's block, so two transforms must not use one
    // record at the same time.
    T* const work_buffer = arena[spec.work_buffer];
    const T* const table = arena[arena[spec.second_pass]->table];
    const int N = spec.length;
    switch (N) {
        case 64: return run_passes<8, 8>(src, dst, work_buffer, table);
        case 128: return run_passes<8, 16>(src, dst, work_buffer, table);
        case 256: return run_passes<16, 16>(src, dst, work_buffer, table);
        case 512: return run_passes<16, 32>(src, dst, work_buffer, table);
        case 1024: return run_passes<32, 32>(src, dst, work_buffer, table);
        case 2048: return run_passes<32, 64>(src, dst, work_buffer, table);
    }
    // The plan for the columns exists only if N / r is above 64, as for N = 4096 with columns of
    // 128. Any length with shorter columns needs a case above.
    run_sub_transform(arena, *arena[spec.columns], Samples<T>{src, src + N, 2 * r}, RowPairs<r, T>{work_buffer});
    SecondPass<r, T>{table, dst, N}(work_buffer);
}

template <class T>
int transform(const T* src, T* dst, DCT4Spec<T>* spec) {
    if (!spec || !src || !dst) return kvtStatusNullPointer;
    // This field lies at the same place in the records of both element types, so a record of the
    // other type is told apart before its plan is used.
    if (spec->element_size != sizeof(T)) return kvtStatusBadSpec;
    // The constructor doubles 2^type until it reaches N, or stops at 6: for N = 8 it passes 2 and
    // 4 and ends at type 3. The cases must keep to that count.
    switch (spec->type) {
        case 1: short_network<2>(src, dst); break;
        case 2: short_network<4>(src, dst); break;
        case 3: short_network<8>(src, dst); break;
        case 4: short_network<16>(src, dst); break;
        case 5: short_network<32>(src, dst); break;
        case 6: run_passes(src, dst, *spec); break;
        default: return kvtStatusBadSpec;
    }
    return kvtStatusOk;
}

}  // namespace

#define DCT4_FUNCTIONS(ELEMENT)                                                                                 \
    int kvtgDCT4GetSize_##ELEMENT(int length, int* size) { return get_size<kvt##ELEMENT>(length, size); }       \
    int kvtgDCT4Init_##ELEMENT(DCT4Spec_##ELEMENT** specOut, int length, void* block) {                         \
        return init<kvt##ELEMENT>(specOut, length, block);                                                      \
    }                                                                                                           \
    int kvtgDCT4InitAlloc_##ELEMENT(DCT4Spec_##ELEMENT** specOut, int length) {                                 \
        return init_alloc<kvt##ELEMENT>(specOut, length);                                                       \
    }                                                                                                           \
    int kvtgDCT4Free_##ELEMENT(DCT4Spec_##ELEMENT* spec) { return release(reinterpret_cast<PlanNode*>(spec)); } \
    int kvtgDCT4_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, DCT4Spec_##ELEMENT* spec) {              \
        return transform(src, dst, reinterpret_cast<DCT4Spec<kvt##ELEMENT>*>(spec));                            \
    }

DCT4_FUNCTIONS(32f)
DCT4_FUNCTIONS(64f)
