import { stateSlice } from '@/core/state/stateSlice';

/** The hint about tracking an order that the app shows next. */
interface OnBoardingModalState {
  toDisplayModal?: string;
}

const initialState: OnBoardingModalState = { toDisplayModal: '' };

export const onBoardingModalSlice = stateSlice('onBoardingModal', initialState, () => ({
  updateOnboardModal: (_, payload?: OnBoardingModalState) => payload ?? {},
  clearOnboardModal: () => initialState,
}));

export const { updateOnboardModal, clearOnboardModal } = onBoardingModalSlice.actions;
