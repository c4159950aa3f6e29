import { stateSlice } from '@/core/stateSlice';

/** A regular customer of the store. */
export interface SukiRecord {
  id: string;
  /** The local form: "0" and the national digits. */
  phone_number: string;
  first_name: string;
  last_name: string;
  created_at: string;
  updated_at: string;
  suki_id: string;
  /** Text that contains the key of each service this customer is kept for. */
  active_services: string;
  /** The back end's form of the number, on customers added by hand. */
  mobile_number?: string;
}

interface SukiCustomersState {
  sukis: readonly SukiRecord[];
  sukisLoading: boolean;
  error: unknown;
}

const initialState: SukiCustomersState = { sukis: [], sukisLoading: true, error: null };

export const sukiCustomersSlice = stateSlice('sukiCustomersReducer', initialState, (merge) => ({ addAllSukis: merge }));

export const { addAllSukis } = sukiCustomersSlice.actions;
