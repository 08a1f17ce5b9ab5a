/*
 * Hands out blocks on 16-byte boundaries from the C library's heap.
 */
#include "kvtcore.h"

#include <stdlib.h>

void *kvtMalloc(int32_t size) {
    if (size < 0) return nullptr;
    // Rounds up to a multiple of the alignment: 20 becomes 32.
    return aligned_alloc(16, (size_t(size) + 15) / 16 * 16);
}

void kvtFree(void *block) { free(block); }
