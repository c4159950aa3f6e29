import { stateSlice } from '@/core/state/stateSlice';

export const shipperTopUpVisibilitySlice = stateSlice('shipperTopUpVisibility', false, () => ({
  shipperTopUpVisibility: (_, isVisible: boolean) => isVisible,
}));

export const { shipperTopUpVisibility } = shipperTopUpVisibilitySlice.actions;
