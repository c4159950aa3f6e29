import { useClickDoMission } from '@/analytics/events/engagement';
import { redirect } from '@/core/links';
import { dispatch } from '@/core/state/store';
import { type Mission, missionProgress } from '@/rewards/rules/missions';
import { isSpinTheWheel } from '@/rewards/rules/missionTests';
import { updateActiveSpinMission } from '@/rewards/state/activeSpinMissionSlice';

/** Leads to where a mission is done: its wheel, or its link. */
export const useDoMission = (current_screen_name: string) => {
  const { runEventClickDoMission } = useClickDoMission();
  return (mission: Mission) => {
    if (isSpinTheWheel(mission.metric)) {
      dispatch(updateActiveSpinMission({ mission, isTopupEnabled: false }));
      return;
    }
    runEventClickDoMission({ mission_id: mission.id, progress: missionProgress(mission), current_screen_name });
    redirect({ redirect_to: mission.redirect });
  };
};
