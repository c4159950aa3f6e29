import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { accountScreenOptionsSlice } from './state/accountScreenOptionsSlice';
import { localitiesSlice } from './state/localitiesSlice';
import { mapLocationSlice } from './state/mapLocationSlice';
import { storeServiceStatusesSlice } from './state/storeServiceStatusesSlice';
import { upgradeProfileSlice } from './state/upgradeProfileSlice';

const loads = {
  getClusterDetails: () => import('./requests/useGetCluster').then((cluster) => cluster.getClusterDetails()),
  getStoreServiceStatuses: () =>
    import('./requests/useGetStoreServiceStatuses').then((statuses) => statuses.getStoreServiceStatuses()),
  getStoreTier: () => import('./requests/useGetStoreTier').then((tier) => tier.getStoreTier()),
};

export const profile: Feature = {
  state: [
    { slice: accountScreenOptionsSlice, saved: true },
    { slice: storeServiceStatusesSlice, saved: true },
    { slice: upgradeProfileSlice, saved: true },
    { slice: localitiesSlice, saved: true, outlivesSignOut: true },
    { slice: mapLocationSlice },
  ],
  useStartUp: () => useLoadsAtStart(loads),
};
