import type { LocalityTree } from '@/account/rules/localities';
import { stateSlice } from '@/core/state/stateSlice';

export const localitiesSlice = stateSlice('localitiesReducer', { localities: {} as LocalityTree }, () => ({
  /** An empty answer leaves the known localities in place. */
  setLocalitiesData: (state, localities?: LocalityTree) =>
    localities && Object.keys(localities).length > 0 ? { localities } : state,
}));

export const { setLocalitiesData } = localitiesSlice.actions;
