// The test program has a kvtMalloc and a kvtFree of its own, which the library finds before the core library's.
#pragma once

#include <map>
#include <memory>
#include <vector>

#include "guarded_memory.h"

struct CoreMemory {
    std::vector<int> requests;                            // the sizes asked for, also in vain
    std::map<void*, std::unique_ptr<GuardedMemory>> held;  // the blocks not given back yet
    bool is_exhausted = false;                            // kvtMalloc answers null
    int nulls_freed = 0;                                  // kvtFree's calls with null
};

extern CoreMemory core_memory;
