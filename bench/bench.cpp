// Times every function of the tables on aligned arrays. Choose some with --benchmark_filter=CToC_16.
#include <benchmark/benchmark.h>

#include "functions.h"
#include "kvtg.h"

int main(int argc, char** argv) {
    for (const Function& f : functions()) {
        benchmark::RegisterBenchmark(f.name.c_str(), [&f](benchmark::State& state) {
            alignas(64) unsigned char src[2048] = {}, dst[2048];
            for (auto _ : state) {
                f.transform(src, dst, kvtScaleNone);
                benchmark::ClobberMemory();
            }
        });
    }
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
