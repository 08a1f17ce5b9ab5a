// Times every function of the tables on aligned arrays. Choose some with --benchmark_filter=CToC_16.
#include <benchmark/benchmark.h>

#include "functions.h"
#include "kvtg.h"

// With a work buffer of the caller's, and with a null buffer.
static void time_walsh_hadamard(benchmark::State& state, const WalshHadamardFunction& f, bool has_buffer) {
    // The alignment carries over to the vectors' storage. 1024 lines are 65536 bytes, just enough
    // for 2^13 doubles, the highest order.
    struct alignas(64) Line { unsigned char bytes[64]; };
    // The division rounds down, so the extra line makes room for a remainder, and a size of 0
    // still gives a vector that is not empty.
    std::vector<Line> src(1024), dst(1024), buffer(f.buffer_size() / 64 + 1);
    for (auto _ : state) {
        f.transform(src.data(), dst.data(), kvtScaleNone, has_buffer ? buffer.data() : nullptr);
        benchmark::ClobberMemory();
    }
    state.SetItemsProcessed(state.iterations() * f.length());
}

int main(int argc, char** argv) {
    for (const Function& f : functions()) {
        // The lambda keeps a reference to f and runs in RunSpecifiedBenchmarks, so the table must
        // still exist then.
        benchmark::RegisterBenchmark(f.name.c_str(), [&f](benchmark::State& state) {
            alignas(64) unsigned char src[2048] = {}, dst[2048];
            for (auto _ : state) {
                f.transform(src, dst, kvtScaleNone);
                benchmark::ClobberMemory();
            }
        });
    }
    for (const WalshHadamardFunction& f : walsh_hadamard_functions()) {
        benchmark::RegisterBenchmark(f.name.c_str(), time_walsh_hadamard, f, true);
        // An order without a buffer ignores the argument, so a second timing would measure the
        // same thing.
        if (f.buffer_size()) benchmark::RegisterBenchmark((f.name + "/null").c_str(), time_walsh_hadamard, f, false);
    }
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
