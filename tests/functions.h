// The tables of the functions that are made for one length or order, for the tests and the benchmark.
#pragma once

#include <string>
#include <vector>

enum class Kind {
    DFTFwd_CToC, DFTInv_CToC,
    DFTFwd_RToCCS, DFTFwd_RToPack, DFTFwd_RToPerm,
    DFTInv_CCSToR, DFTInv_PackToR, DFTInv_PermToR,
    Hartley
};

struct Function {
    std::string name;
    Kind kind;
    int length;
    int element_size;  // of a real element, or of one part of a complex one: 4 or 8 bytes
    int (*transform)(const void* src, void* dst, int flag);
    int (*generic)(const void* src, void* dst, int length, int flag);

    // How many real elements the arrays hold.
    int input_size() const { return size(Kind::DFTInv_CCSToR); }
    int output_size() const { return size(Kind::DFTFwd_RToCCS); }

   private:
    int size(Kind ccs) const {
        if (kind == Kind::DFTFwd_CToC || kind == Kind::DFTInv_CToC) return 2 * length;
        return kind == ccs ? length / 2 * 2 + 2 : length;
    }
};

const std::vector<Function>& functions();

// The Walsh-Hadamard functions take a work buffer as well, and an order in place of the length.
struct WalshHadamardFunction {
    std::string name;
    int order;
    int element_size;  // 4 or 8 bytes
    int (*transform)(const void* src, void* dst, int flag, void* buffer);
    int (*generic)(const void* src, void* dst, int order, int flag, void* buffer);
    int (*get_buffer_size)(int order, int* size);

    int length() const { return 1 << order; }
    int buffer_size() const {
        int size = -1;
        get_buffer_size(order, &size);
        return size;
    }
};

const std::vector<WalshHadamardFunction>& walsh_hadamard_functions();
