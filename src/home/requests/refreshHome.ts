import { getMerchants } from '@/catalog/requests/atStart';
import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';
import { dispatch } from '@/core/state/store';
import { getBanners } from '@/marketing/requests/marketingTools';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { getWallets } from '@/profile/requests/userData';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/** Asks for products afresh, those of the cart first. */
export const emitOnRefreshProducts = (payload?: unknown) => {
  emitAppEvent(productRefreshEvents.onRefreshProductsCart, payload);
  emitAppEvent(productRefreshEvents.onRefreshProducts, payload);
};

/** @public */
export const emitSukiServicesModal = { emitShowSukiService: () => emitAppEvent(refreshEvents.sukiServices) };

/** Asks anew for what the home shows. Each part goes on with what it has where that fails. */
export const refreshHome = () => {
  emitOnRefreshProducts();
  dispatch(setReloadActivities());
  return Promise.allSettled([getMerchants(), getWallets(), loadPromotions(), getBanners()]);
};
