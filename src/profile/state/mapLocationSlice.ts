import { stateSlice } from '@/core/state/stateSlice';

export const mapLocationSlice = stateSlice('mapLocation', { latitude: 0, longitude: 0 }, (merge) => ({
  updateMapLocation: merge,
}));

export const { updateMapLocation } = mapLocationSlice.actions;
