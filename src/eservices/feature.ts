import type { Feature } from '@/core/feature';
import { billsActivatedSlice } from './state/billsActivatedSlice';
import { eServicesDataSlice } from './state/eServicesDataSlice';
import { eServiceTransactionSlice } from './state/eServiceTransactionSlice';
import { tempPersistedSlice } from './state/tempPersistedSlice';

export const eservices: Feature = {
  state: [
    { slice: eServicesDataSlice },
    { slice: billsActivatedSlice },
    { slice: eServiceTransactionSlice, saved: true },
    { slice: tempPersistedSlice },
  ],
};
