// The version record. Callers may compare its texts: they are not to be updated.
#include "kvtg.h"

static const kvtgVersionRecord version_record = {
    6, 1, 137, 333, "m3", "kvtgenm3-6.1.dll", "6.1 build 137.53", "Jan 23 2010",
};

const kvtgVersionRecord* kvtgenGetLibVersion() { return &version_record; }
