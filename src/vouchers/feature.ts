import type { Feature } from '@/core/feature';
import { recordError } from '@/platform/crashReports';
import { signedInRoutes } from './routes';
import { vouchersSlice } from './state/vouchersSlice';

const startUp = {
  getSuggestionBlock: () =>
    void import('./requests/loadPromotions').then(({ loadPromotions }) => loadPromotions(), recordError),
};

export const vouchers: Feature = {
  screens: {
    AllVouchers: () => import('./screens/AllVouchers'),
    NearestVouchers: () => import('./screens/NearestVouchers'),
    VoucherDetails: () => import('./screens/VoucherDetails'),
  },
  state: [{ slice: vouchersSlice }],
  routes: signedInRoutes,
  useStartUp: () => startUp,
  frame: [() => import('./components/PromotionKeeper').then((keeper) => keeper.PromotionKeeper)],
};
