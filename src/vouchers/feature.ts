import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { MorningDeals } from './components/sales/MorningDeals';
import { signedInRoutes } from './routes';

let flows: readonly string[] = [];

const loads = {
  loadCoupons: async (isAgain: boolean) => {
    const { loadCoupons } = await import('./requests/coupons/loadCoupons');
    if (!(await loadCoupons(flows))) return false;
    // The start has gone on without these coupons: they still have to come among the promotions.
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
  useStartUp: () => {
    const { loadCoupons } = useLoadsAtStart(loads);
    const getListCoupons = (wanted: readonly string[]) => {
      flows = wanted;
      return loadCoupons();
    };
    return { getListCoupons };
  },
  slots: { MorningDeals },
  frame: [() => import('./components/PromotionKeeper').then((keeper) => keeper.PromotionKeeper)],
};
