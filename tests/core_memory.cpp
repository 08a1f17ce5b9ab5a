/*
 * Gives every request guarded memory of its own and records requests, held blocks and null frees
 * in core_memory for tests to check.
 */
#include "core_memory.h"

#include <gtest/gtest.h>

#include "kvtcore.h"

CoreMemory core_memory;

// The block ends where nobody may touch memory, and holds NaNs.
void* kvtMalloc(int32_t size) {
    core_memory.requests.push_back(size);
    if (core_memory.is_exhausted) return nullptr;
    auto memory = std::make_unique<GuardedMemory>(size);
    memory->fill(0xFF);
    // Rounds 17 up to 32, so the block starts a multiple of 16 before the end.
    void* const block = memory->end() - (size + 15) / 16 * 16;
    core_memory.held[block] = std::move(memory);
    return block;
}

void kvtFree(void* block) {
    if (!block) core_memory.nulls_freed++;
    else EXPECT_TRUE(core_memory.held.erase(block)) << "not a block that is held";
}
