// Runs the tests if the loader took the build that the argument names by its registers' bits: 128 or 256.
#include <gtest/gtest.h>
#include <dlfcn.h>

#include <cstdio>
#include <cstring>

int main(int argc, char** argv) {
    testing::InitGoogleTest(&argc, argv);
    if (argc > 1) {
        Dl_info library;
        dladdr(dlsym(RTLD_DEFAULT, "kvtgenGetLibVersion"), &library);
        const char* const loaded = std::strstr(library.dli_fname, "x86-64-v3") ? "256" : "128";
        if (std::strcmp(loaded, argv[1]) != 0) {
            std::printf("Loaded %s, the build for %s-bit registers.\n", library.dli_fname, loaded);
            if (__builtin_cpu_supports("avx2")) return 1;
            std::puts("This processor has no AVX2: only the build for 128-bit registers could be tested.");
            return 77;
        }
    }
    return RUN_ALL_TESTS();
}
