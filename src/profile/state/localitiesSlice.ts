import { stateSlice } from '@/core/state/stateSlice';
import type { LocalityTree } from '@/profile/rules/localities';

export const localitiesSlice = stateSlice('localitiesReducer', { localities: {} as LocalityTree }, () => ({
  /** If the new localities are empty, the old ones stay. */
  setLocalitiesData: (state, localities?: LocalityTree) =>
    localities && Object.keys(localities).length > 0 ? { localities } : state,
}));

export const { setLocalitiesData } = localitiesSlice.actions;
