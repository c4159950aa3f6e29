import type { Feature } from '@/core/feature';
import { useGetSukiList } from './requests/customers/useGetSukiList';
import { cashManagerStack, signedInRoutes } from './routes';
import { sukiCustomersSlice } from './state/sukiCustomersSlice';
import { sukiToastSlice } from './state/sukiToastSlice';

export const storetools: Feature = {
  state: [{ slice: sukiCustomersSlice, saved: true }, { slice: sukiToastSlice }],
  stacks: { CashManagerStack: { routes: cashManagerStack } },
  routes: signedInRoutes,
  useStartUp: useGetSukiList,
};
