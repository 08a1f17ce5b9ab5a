#pragma once

#include <sys/mman.h>
#include <unistd.h>

#include <cstring>

// A few pages between two that nobody may touch: an access past either end crashes.
class GuardedMemory {
   public:
    explicit GuardedMemory(size_t least = 1) : size((least + page - 1) / page * page) {
        pages = static_cast<unsigned char*>(
            mmap(nullptr, size + 2 * page, PROT_NONE, MAP_PRIVATE | MAP_ANONYMOUS, -1, 0));
        mprotect(begin(), size, PROT_READ | PROT_WRITE);
    }
    ~GuardedMemory() { munmap(pages, size + 2 * page); }
    GuardedMemory(const GuardedMemory&) = delete;

    unsigned char* begin() { return pages + page; }
    unsigned char* end() { return begin() + size; }
    void fill(unsigned char byte) { std::memset(begin(), byte, size); }

   private:
    const size_t page = sysconf(_SC_PAGESIZE), size;
    unsigned char* pages;
};
