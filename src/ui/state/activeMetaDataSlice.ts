import { stateSlice } from '@/core/state/stateSlice';

/** The event parameters that describe the screen with the focus. */
export type ActiveMetaData = Record<string, unknown> | number | null;

export const activeMetaDataSlice = stateSlice('activeMetaData', null as ActiveMetaData, () => ({
  updateActiveMetaData: (_, metaData: ActiveMetaData) => metaData,
  clearActiveMetaData: () => null,
}));

export const { updateActiveMetaData, clearActiveMetaData } = activeMetaDataSlice.actions;
