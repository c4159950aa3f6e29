import { stateSlice } from '@/core/state/stateSlice';
import type { Mission } from '@/rewards/rules/missions';

/** The mission whose prize wheel is open. */
interface ActiveSpinMissionState {
  isVisible: boolean;
  activeMission: Mission | null;
  /** True if the wheel opened after an order. Then the owner can ask a rider for a top-up after the spin. */
  isTopupEnabled: boolean;
}

const initialState: ActiveSpinMissionState = { isVisible: false, activeMission: null, isTopupEnabled: false };

export const activeSpinMissionSlice = stateSlice('activeSpinMission', initialState, () => ({
  updateActiveSpinMission: (_, { mission, isTopupEnabled }: { mission: Mission; isTopupEnabled: boolean }) => ({
    isVisible: true,
    activeMission: mission,
    isTopupEnabled,
  }),
  clearActiveSpinMission: () => initialState,
}));

export const { updateActiveSpinMission, clearActiveSpinMission } = activeSpinMissionSlice.actions;
