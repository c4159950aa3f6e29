import { setTTIStartTime } from '@/analytics/timing';
import { MissionRewardTypes } from '@/contract/missions';
import { storageKeys } from '@/contract/names/storageKeys';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import { dispatch, read } from '@/core/state/store';
import { resultOrTimeout } from '@/platform/device/idle';
import { type Mission, sortMissionsByPriority } from '@/rewards/rules/missions';
import { processMissions, type StoreMission } from '@/rewards/rules/processMissions';
import { changeMissions, forgetCompletedMission, missionsSlice } from '@/rewards/state/missionsSlice';
import { oneAtATime } from '@/services/requests/oneAtATime';
import { answered, recordFault } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { GET_MISSIONS } from './missionsDocument';

interface Answer {
  missions?: { collection?: readonly StoreMission[] | null } | null;
}

interface Listed {
  missionsList: readonly Mission[];
  compareMissions?: boolean;
}

/** Sorts the missions as the app shows them, and puts them into the app's state. */
export const dispatchMissions = ({ missionsList, compareMissions }: Listed) =>
  dispatch(changeMissions({ missions: sortMissionsByPriority(missionsList), compareMissions }));

const askForMissions = async () => {
  const { missions } = await runOperation<Answer>({ query: GET_MISSIONS, location: 'GET Missions' });
  return answered(missions?.collection);
};

const take = (missions: readonly StoreMission[], compareMissions: boolean) => {
  dispatchMissions({ missionsList: processMissions(missions), compareMissions });
  setTTIStartTime({ key: storageKeys.TTI_START_MERCHANT_SELECTION_VOUCHERS });
  if (!compareMissions) return;
  const { rewardType } = read(missionsSlice.selectors.recentlyCompletedMission);
  if (rewardType === MissionRewardTypes.FMCG_PROMO) emitAppEvent(productRefreshEvents.onRefreshCartPromos);
};

let latest: Promise<void> | undefined;

const load = (compareMissions = false) => {
  const own: Promise<void> = askForMissions().then((missions) =>
    // If the app has sent a newer request in the meantime, ignore this answer and wait for the newer one.
    latest === own ? take(missions, compareMissions) : latest,
  );
  latest = own;
  return own;
};

/** Loads the store's missions. If that fails, the known missions stay. */
export const loadMissions = oneAtATime(() => load());

/** Loads the missions again after a payment, and finds the mission that the payment has completed. */
export const missionsChanged = () => {
  // Forget the mission that an earlier payment has completed. Otherwise, the result of this payment shows it again.
  dispatch(forgetCompletedMission());
  load(true).catch(recordFault);
};

/** Waits until the missions have loaded, but not for long. */
export const waitForMissions = () => resultOrTimeout(Promise.resolve(latest));
