/* kvtcore: the memory that kvtg works with where its caller supplies none. */
#ifndef KVTCORE_H
#define KVTCORE_H

#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif

/* A block of at least `size` bytes that starts on a 16-byte boundary, or null when there is no memory. */
__attribute__((visibility("default"))) void *kvtMalloc(int32_t size);

/* Gives back a block of kvtMalloc's; does nothing with null. */
__attribute__((visibility("default"))) void kvtFree(void *block);

#ifdef __cplusplus
}
#endif

#endif
