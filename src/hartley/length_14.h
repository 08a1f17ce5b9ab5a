#pragma once

#include "hartley/length_10.h"

namespace {

template <class T, class Output>
void hartley_14(const RealInput<T, 14>& x, Output H) {
    hartley_2_x_odd<7>(x, H);
}

}  // namespace
