import { SPIN_TRIGGERS } from '@/contract/missions';
import { dispatch, read } from '@/core/state/store';
import { whenTabInFront } from '@/core/tabInFront';
import { findWheel } from '@/rewards/rules/missionTests';
import { updateActiveSpinMission } from '@/rewards/state/activeSpinMissionSlice';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { loadMissions } from './missions';

/** Loads the missions, and opens the prize wheel if there is one for the start of the app. */
export const startMissions = async () => {
  await loadMissions();
  if (!findWheel(read(missionsSlice.selectors.missions), SPIN_TRIGGERS.OPEN)) return;
  whenTabInFront(() => {
    // Look for the wheel again, because the owner may have spun it in the meantime.
    const mission = findWheel(read(missionsSlice.selectors.missions), SPIN_TRIGGERS.OPEN);
    if (mission) dispatch(updateActiveSpinMission({ mission, isTopupEnabled: false }));
  });
};
