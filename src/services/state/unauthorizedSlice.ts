import { stateSlice } from '@/core/state/stateSlice';

interface UnauthorizedState {
  unauthorized: boolean;
  /** The name of the service that refused the sign-in. */
  code: string;
  otpExpiry: boolean;
  flow: string | undefined;
}

const initialState: UnauthorizedState = { unauthorized: false, code: '', otpExpiry: false, flow: undefined };

export const unauthorizedSlice = stateSlice('unauthorizedReducer', initialState, (merge) => ({ unauthorized: merge }));

export const { unauthorized } = unauthorizedSlice.actions;
