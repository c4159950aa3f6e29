import { stateSlice } from '@/core/state/stateSlice';

/** The step that the tour of an order's screen shows now. */
interface OnBoardingModalState {
  toDisplayModal?: string;
}

const initialState: OnBoardingModalState = { toDisplayModal: '' };

export const onBoardingModalSlice = stateSlice('onBoardingModal', initialState, () => ({
  updateOnboardModal: (_, payload?: OnBoardingModalState) => payload ?? {},
  clearOnboardModal: () => initialState,
}));

export const { updateOnboardModal, clearOnboardModal } = onBoardingModalSlice.actions;
