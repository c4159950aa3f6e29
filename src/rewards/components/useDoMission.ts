import { useClickDoMission } from '@/analytics/events/engagement';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { isActive } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { type Mission, missionProgress } from '@/rewards/rules/missions';
import { isDUriduMission, isSpinTheWheel } from '@/rewards/rules/missionTests';
import { updateActiveSpinMission } from '@/rewards/state/activeSpinMissionSlice';

/**
 * Opens the prize wheel or the mission's link. If the store can't order goods, a mission about orders opens a notice.
 */
export const useDoMission = (current_screen_name: string) => {
  const { runEventClickDoMission } = useClickDoMission();
  return (mission: Mission) => {
    if (isSpinTheWheel(mission.metric)) {
      dispatch(updateActiveSpinMission({ mission, isTopupEnabled: false }));
      return;
    }
    runEventClickDoMission({ mission_id: mission.id, progress: missionProgress(mission), current_screen_name });
    const { FMCG } = read(storeServiceStatusesSlice.selectors.storeServiceStatuses);
    if (!isDUriduMission(mission.classification) && !isActive(FMCG)) {
      return navigate('Products', { screen: 'EserveUnserviceableScreen' });
    }
    redirect({ redirect_to: mission.redirect });
  };
};
