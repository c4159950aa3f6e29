import type { Feature } from '@/core/feature';
import { creditServicesSlice } from './state/creditServicesSlice';
import { ledraSlice } from './state/ledraSlice';
import { outstandingBillsSlice } from './state/outstandingBillsSlice';

export const credit: Feature = {
  state: [
    { slice: creditServicesSlice, saved: { except: ['fetchingLimits'] } },
    { slice: outstandingBillsSlice },
    { slice: ledraSlice, saved: true },
  ],
};
