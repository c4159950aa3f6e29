import type { Feature } from '@/core/feature';
import { cashManagerStack, signedInRoutes } from './routes';
import { sukiCustomersSlice } from './state/sukiCustomersSlice';
import { sukiToastSlice } from './state/sukiToastSlice';

export const storetools: Feature = {
  state: [{ slice: sukiCustomersSlice, saved: true }, { slice: sukiToastSlice }],
  stacks: { CashManagerStack: { routes: cashManagerStack } },
  routes: signedInRoutes,
};
