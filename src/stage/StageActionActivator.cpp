#include "stage/StageActionActivator.h"

#include "chart/PlayModeStageChart.h"
#include "engine/scene/ComponentClass.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageActionActivator)

void StageActionActivator::Update() {
    if (StageDataSource::SongIsPaused()) return;
    // Until the notes reach the play-from position, nothing before it may run once more.
    StageDataSource::CurrentPlayModeChart()->ActvaiteStageActions(
        std::max(StageDataSource::SongPosInMillieSecond(), StageDataSource::ReactivePlaySongFromMillieSecond));
}

} // namespace QuorBrindlex
