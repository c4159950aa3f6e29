import { stateSlice } from '@/core/state/stateSlice';

export const referredCodeSlice = stateSlice('referredCode', '', () => ({
  addReferredCode: (_, code: string) => code,
}));

export const { addReferredCode } = referredCodeSlice.actions;
