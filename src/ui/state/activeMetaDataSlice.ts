import { stateSlice } from '@/core/state/stateSlice';

/** Event parameters that describe the screen in focus. */
export type ActiveMetaData = Record<string, unknown> | number | null;

export const activeMetaDataSlice = stateSlice('activeMetaData', null as ActiveMetaData, () => ({
  updateActiveMetaData: (_, metaData: ActiveMetaData) => metaData,
  clearActiveMetaData: () => null,
}));

export const { updateActiveMetaData, clearActiveMetaData } = activeMetaDataSlice.actions;
