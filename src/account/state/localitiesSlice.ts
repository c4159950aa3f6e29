import { stateSlice } from '@/core/stateSlice';

export interface LocalityEntry {
  id: string;
  barangay_value: string;
  is_serviceable: string;
  [field: string]: unknown;
}

/** Province -> city -> its barangays. */
export type LocalityTree = Readonly<
  Record<string, { readonly cities: Readonly<Record<string, { readonly barangays: readonly LocalityEntry[] }>> }>
>;

export const localitiesSlice = stateSlice('localitiesReducer', { localities: {} as LocalityTree }, () => ({
  /** An empty answer leaves the known localities in place. */
  setLocalitiesData: (state, localities?: LocalityTree) =>
    localities && Object.keys(localities).length > 0 ? { localities } : state,
}));

export const { setLocalitiesData } = localitiesSlice.actions;
