import { genericEvent } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { MissionRewardTypes } from '@/contract/missions';
import { MissionStatus } from '@/contract/promotions';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import { read } from '@/core/state/store';
import { coinsChanged } from '@/profile/requests/userData';
import { dispatchMissions } from '@/rewards/requests/missions';
import type { Mission } from '@/rewards/rules/missions';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { runOperation } from '@/services/requests/runOperation';
import { TURN_MISSION } from './turnMissionDocument';

export interface WonReward {
  /** The id of one of the wheel's options. */
  id: string;
  image?: string;
  name?: string;
  redirect?: string;
  value?: string;
  referenceId?: string;
  description?: string;
  buttonLabel?: string;
  /** One of `MissionRewardTypes`. */
  type?: string;
  /** JSON text. */
  meta?: string;
}

/** Spins a mission's wheel. A wheel can be spun only once, so a second request returns the same prize. */
export const turnMission = async ({ id: progressId }: Mission) => {
  const { response: reward } = await runOperation<{ response?: WonReward | null }>({
    query: TURN_MISSION,
    variables: { progressId },
    location: 'TURN_MISSION',
  });
  if (!reward?.id) throw new Error('The spin has no prize');
  genericEvent({
    parameters: {
      eventName: 'finish_spin_the_wheel',
      popup_name: 'SpinTheWheelCongratulationsPopUp',
      rewardName: reward.name,
      current_screen_name: screenHistory().currentScreen,
    },
  });
  if (reward.type === MissionRewardTypes.REBATE) coinsChanged();
  if (reward.type === MissionRewardTypes.FMCG_PROMO) emitAppEvent(productRefreshEvents.onRefreshCartPromos);
  return reward;
};

/** Marks a mission as completed and adds the prize to it, without loading the missions again. */
export const completeSpin = (mission: Mission, { image, name = '', description, value }: WonReward) => {
  const completed: Mission = {
    ...mission,
    status: MissionStatus.COMPLETED,
    rewardImage: image,
    rewardName: name,
    rewardDescription: description,
    value,
  };
  const missions = read(missionsSlice.selectors.missions);
  dispatchMissions({ missionsList: missions.map((one) => (one.id === mission.id ? completed : one)) });
  return completed;
};
