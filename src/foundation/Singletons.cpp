/*
 * Instantiates the data reader for `DontDestroyComponent`, whose `DATA` line stands in the header.
 */
#include "foundation/Singletons.h"

namespace QuorBrindlex {

DATA_READER(DontDestroyComponent)

} // namespace QuorBrindlex
