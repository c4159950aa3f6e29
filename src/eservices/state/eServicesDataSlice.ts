import { stateSlice } from '@/core/stateSlice';

/** Service key -> what the service last answered. */
export type EServicesStatus = Readonly<Record<string, unknown>>;

interface EServicesDataState {
  status: EServicesStatus;
  /** Some of it came from the server since the start. */
  isFromApi: boolean | undefined;
}

const initialState: EServicesDataState = { status: {}, isFromApi: undefined };

export const eServicesDataSlice = stateSlice('eServicesDataReducer', initialState, (merge) => ({
  setEServicesData: merge,
}));

export const { setEServicesData } = eServicesDataSlice.actions;
