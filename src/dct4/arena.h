// The block of memory that a specification record lives in, with its plan nodes, its tables and its work buffers.
#pragma once

#include <cstddef>
#include <cstdint>
#include <new>

#include "common/basics.h"

namespace {

// A place in the block, told by its distance from the start; 0 is none.
template <class X>
struct Ref {
    int32_t offset = 0;
};

constexpr int32_t round32(int32_t size) { return (size + 31) / 32 * 32; }

// Hands the block out from front to back, in slots of whole 32 bytes that start on 32-byte boundaries. The block itself
// may start anywhere. Its first word says how much of it is taken.
class SpecArena {
 public:
    explicit SpecArena(void* block) : block(static_cast<unsigned char*>(block)) {}

    void init() { set_taken(64 - reinterpret_cast<std::uintptr_t>(block) % 32); }

    template <class X>
    Ref<X> alloc(int32_t size) {
        const Ref<X> slot{taken()};
        set_taken(slot.offset + round32(size));
        return slot;
    }

    // Slots are only counted, not told apart: when all are released, the arena is as it was.
    void release(int32_t size) { set_taken(taken() - round32(size)); }

    template <class X>
    X* operator[](Ref<X> ref) const {
        return reinterpret_cast<X*>(block + ref.offset);
    }

    void* start() const { return block; }

 private:
    int32_t taken() const { return load(reinterpret_cast<const int32_t*>(block)); }
    void set_taken(int32_t size) { store(reinterpret_cast<int32_t*>(block), size); }

    unsigned char* block;
};

struct PlanNode;

// Nodes that are linked through their `next`.
struct NodeList {
    Ref<PlanNode> first;
};

// What the record and every node of its plan begin with. A node's constructor makes its part of the plan: it takes the
// node's table or work buffer and creates the nodes below.
struct PlanNode {
    int32_t position = 0;     // in the block
    int32_t node_size = 0;    // in bytes
    int32_t buffer_size = 0;  // of the table or work buffer
    NodeList owned_nodes;
    Ref<PlanNode> next;

    template <class Node, class... Arguments>
    static Ref<Node> create(SpecArena arena, Arguments... arguments) {
        const Ref<Node> ref = arena.alloc<Node>(sizeof(Node));
        Node* const node = new (arena[ref]) Node(arena, arguments...);
        node->position = ref.offset;
        node->node_size = sizeof(Node);
        return ref;
    }

    // Gives back all that the node has taken, and its own slot.
    void destroy(SpecArena arena) const {
        for (auto node = owned_nodes.first; node.offset; node = arena[node]->next) arena[node]->destroy(arena);
        arena.release(buffer_size);
        arena.release(node_size);
    }

    SpecArena arena() { return SpecArena(reinterpret_cast<unsigned char*>(this) - position); }

 protected:
    template <class T>
    Ref<T> take_buffer(SpecArena arena, int32_t count) {
        buffer_size = count * sizeof(T);
        return arena.alloc<T>(buffer_size);
    }

    template <class Node, class... Arguments>
    Ref<Node> create_owned(SpecArena arena, Arguments... arguments) {
        const Ref<Node> node = create<Node>(arena, arguments...);
        arena[node]->next = owned_nodes.first;
        owned_nodes.first.offset = node.offset;
        return node;
    }
};

}  // namespace
