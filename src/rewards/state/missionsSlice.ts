import { stateSlice } from '@/core/state/stateSlice';
import { isMissionCompleted, type Mission, sortMissionsByPriority } from '@/rewards/rules/missions';

interface MissionsState {
  missions: readonly Mission[];
  /** True until the missions have loaded once. */
  loading: boolean;
  /** The mission that has just been completed, or an empty record. */
  recentlyCompletedMission: Partial<Mission>;
}

const initialState: MissionsState = { missions: [], loading: true, recentlyCompletedMission: {} };

const justCompleted = (before: readonly Mission[], now: readonly Mission[]): Partial<Mission> => {
  const open = new Set(before.filter(({ status }) => !isMissionCompleted(status)).map(({ id }) => id));
  return sortMissionsByPriority(now.filter(({ id, status }) => open.has(id) && isMissionCompleted(status)))[0] ?? {};
};

export const missionsSlice = stateSlice('missionsReducer', initialState, () => ({
  changeMissions: (
    state,
    { missions = [], compareMissions = false }: { missions?: readonly Mission[]; compareMissions?: boolean },
  ) => ({
    missions,
    loading: false,
    recentlyCompletedMission: compareMissions
      ? justCompleted(state.missions, missions)
      : state.recentlyCompletedMission,
  }),
  forgetCompletedMission: (state) => ({ ...state, recentlyCompletedMission: {} }),
}));

export const { changeMissions, forgetCompletedMission } = missionsSlice.actions;
