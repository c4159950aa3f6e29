import { stateSlice } from '@/core/state/stateSlice';

interface LedraState {
  ledraState: string;
  ledraAmount: number;
}

const initialState: LedraState = { ledraState: '', ledraAmount: 0 };

export const ledraSlice = stateSlice('ledraReducer', initialState, () => ({
  setLedraState: (state, { ledraState, ledraAmount }: LedraState) => ({ ...state, ledraState, ledraAmount }),
  setLedraAmount: (state, ledraAmount: number) => ({ ...state, ledraAmount }),
}));

export const { setLedraState, setLedraAmount } = ledraSlice.actions;
