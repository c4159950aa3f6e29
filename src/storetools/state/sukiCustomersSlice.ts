import type { SukiRecord } from '@/contract/records/customer';
import { stateSlice } from '@/core/state/stateSlice';

interface SukiCustomersState {
  sukis: readonly SukiRecord[];
  sukisLoading: boolean;
  error: unknown;
}

const initialState: SukiCustomersState = { sukis: [], sukisLoading: true, error: null };

export const sukiCustomersSlice = stateSlice('sukiCustomersReducer', initialState, (merge) => ({ addAllSukis: merge }));

export const { addAllSukis } = sukiCustomersSlice.actions;
