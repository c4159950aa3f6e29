import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { MorningDeals } from './components/sales/MorningDeals';
import { signedInRoutes } from './routes';

const loads = {
  getListCoupons: async (isAgain: boolean) => {
    const { loadCoupons } = await import('./requests/coupons/loadCoupons');
    if (!(await loadCoupons())) return false;
    // If the coupons failed to load before, the promotions were stored without them. So load the promotions again to
    // add the coupons.
    return !isAgain || import('./requests/loadPromotions').then(({ loadPromotions }) => loadPromotions());
  },
};

export const vouchers: Feature = {
  screens: {
    AllVouchers: () => import('./screens/AllVouchers'),
    NearestVouchers: () => import('./screens/NearestVouchers'),
    VoucherDetails: () => import('./screens/VoucherDetails'),
  },
  routes: signedInRoutes,
  useStartUp: () => useLoadsAtStart(loads),
  slots: { MorningDeals },
  frame: [() => import('./components/PromotionKeeper').then((keeper) => keeper.PromotionKeeper)],
};
