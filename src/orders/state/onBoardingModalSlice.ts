import { stateSlice } from '@/core/state/stateSlice';

/** The order-tracking tip to show next. */
interface OnBoardingModalState {
  toDisplayModal?: string;
}

const initialState: OnBoardingModalState = { toDisplayModal: '' };

export const onBoardingModalSlice = stateSlice('onBoardingModal', initialState, () => ({
  updateOnboardModal: (_, payload?: OnBoardingModalState) => payload ?? {},
  clearOnboardModal: () => initialState,
}));

export const { updateOnboardModal, clearOnboardModal } = onBoardingModalSlice.actions;
