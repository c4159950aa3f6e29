import { getMerchants } from '@/catalog/requests/atStart';
import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';
import { dispatch } from '@/core/state/store';
import { getBanners } from '@/marketing/requests/marketingTools';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { getWallets } from '@/profile/requests/userData';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/** Loads products again, starting with those in the cart. */
export const emitOnRefreshProducts = (payload?: unknown) => {
  emitAppEvent(productRefreshEvents.onRefreshProductsCart, payload);
  emitAppEvent(productRefreshEvents.onRefreshProducts, payload);
};

/** @public */
export const emitSukiServicesModal = { emitShowSukiService: () => emitAppEvent(refreshEvents.sukiServices) };

/** Loads the data of the home screen again. If one request fails, its earlier data stays on the screen. */
export const refreshHome = () => {
  emitOnRefreshProducts();
  dispatch(setReloadActivities());
  return Promise.allSettled([getMerchants(), getWallets(), loadPromotions(), getBanners()]);
};
