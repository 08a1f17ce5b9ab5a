// Times the type-IV DCT of 2 to 2^24 elements: the whole transform, and how many elements a second.
#include <benchmark/benchmark.h>

#include <vector>

#include "kvtg.h"

template <class T, class Spec>
static void DCT4(benchmark::State& state, int (*init)(Spec**, int), int (*transform)(const T*, T*, Spec*),
                 int (*release)(Spec*)) {
    const int length = state.range(0);
    std::vector<T> src(length, 1), dst(length);
    Spec* spec;
    if (init(&spec, length) != kvtStatusOk) return state.SkipWithError("no specification record");
    transform(src.data(), dst.data(), spec);  // the first one meets memory that was never used
    for (auto _ : state) {
        transform(src.data(), dst.data(), spec);
        benchmark::ClobberMemory();
    }
    release(spec);
    state.SetItemsProcessed(state.iterations() * length);
}

BENCHMARK_CAPTURE(DCT4, 32f, kvtgDCT4InitAlloc_32f, kvtgDCT4_32f, kvtgDCT4Free_32f)
    ->RangeMultiplier(2)->Range(2, 1 << 24);
BENCHMARK_CAPTURE(DCT4, 64f, kvtgDCT4InitAlloc_64f, kvtgDCT4_64f, kvtgDCT4Free_64f)
    ->RangeMultiplier(2)->Range(2, 1 << 24);
