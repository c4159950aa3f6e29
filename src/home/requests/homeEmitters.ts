import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';

/** Asks for products afresh, those of the cart first. */
export const emitOnRefreshProducts = (payload?: unknown) => {
  emitAppEvent(productRefreshEvents.onRefreshProductsCart, payload);
  emitAppEvent(productRefreshEvents.onRefreshProducts, payload);
};

export const emitSukiServicesModal = { emitShowSukiService: () => emitAppEvent(refreshEvents.sukiServices) };
