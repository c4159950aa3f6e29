import { getWallets } from '@/account/requests/userData';
import { getMerchants } from '@/catalog/requests/atStart';
import { dispatch } from '@/core/state/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';
import { emitOnRefreshProducts } from './homeEmitters';
import { getBanners } from './marketingTools';

/** Asks anew for what the home shows. Each part goes on with what it has where that fails. */
export const refreshHome = () => {
  emitOnRefreshProducts();
  dispatch(setReloadActivities());
  return Promise.allSettled([getMerchants(), getWallets(), loadPromotions(), getBanners()]);
};
