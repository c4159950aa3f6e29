import { getWallets } from '@/account/requests/userData';
import { getMerchants } from '@/catalog/requests/atStart';
import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';
import { dispatch } from '@/core/state/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';
import { getBanners } from './marketingTools';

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
