import { stateSlice } from '@/core/stateSlice';

export const shipperTopUpVisibilitySlice = stateSlice('shipperTopUpVisibility', false, () => ({
  shipperTopUpVisibility: (_, isVisible: boolean) => isVisible,
}));

export const { shipperTopUpVisibility } = shipperTopUpVisibilitySlice.actions;
