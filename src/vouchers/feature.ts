import type { Feature } from '@/core/feature';
import { MorningDeals } from './components/sales/MorningDeals';
import { signedInRoutes } from './routes';

const startUp = {
  getListCoupons: (flows: readonly string[]) =>
    import('./requests/coupons/loadCoupons').then(({ loadCoupons }) => loadCoupons(flows)),
};

export const vouchers: Feature = {
  screens: {
    AllVouchers: () => import('./screens/AllVouchers'),
    NearestVouchers: () => import('./screens/NearestVouchers'),
    VoucherDetails: () => import('./screens/VoucherDetails'),
  },
  routes: signedInRoutes,
  useStartUp: () => startUp,
  slots: { MorningDeals },
  frame: [() => import('./components/PromotionKeeper').then((keeper) => keeper.PromotionKeeper)],
};
