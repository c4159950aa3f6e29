import { AppState } from 'react-native';
import type { CartEntries } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { productRefreshEvents, subscribeAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { serviceNow } from '@/core/serviceClock';
import { followStore, read } from '@/core/state/store';
import { getUtcTime } from '@/core/values/dates';
import { nextChange } from '@/goods/rules/deals/isLive';
import { getNearestUpcoming7AmPromotion } from '@/goods/rules/deals/morningDeals';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { completedCartRules } from '@/goods/state/products/assortedProducts';
import { refreshCartPrices, refreshPrices } from '@/goods/state/products/refreshPrices';
import { dispatchPromoProducts } from '@/goods/state/products/superDeals';
import { productsSlice } from '@/goods/state/productsSlice';
import { sevenAmSlice } from '@/goods/state/sevenAmSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { loadCoupons } from './coupons/loadCoupons';
import { loadPromotions } from './loadPromotions';
import { dispatchVouchers } from './useAsyncDispatchVouchers';

/**
 * The longest time for one timer, in milliseconds. If the app has to wait longer, it starts a new timer when the first
 * one ends.
 */
export const longestWait = 24 * 60 * 60 * 1000;

/** Updates vouchers and prices when a promotion begins or ends. This goes on until the returned function is called. */
export const keepPromotions = () => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let changesAt: number | undefined;
  /** The start of the next early-morning deals. Until then, the app knows only when they begin. */
  let opensAt: number | undefined;
  let seen: Readonly<Record<string, unknown>> & { cart?: CartEntries; products?: readonly ProductRecord[] } = {};

  const reload = () => loadCoupons().then(loadPromotions);

  const wait = () => {
    clearTimeout(timer);
    const next = Math.min(changesAt ?? Infinity, opensAt ?? Infinity);
    if (next < Infinity) timer = setTimeout(followClock, Math.min(next - serviceNow(), longestWait));
  };

  /**
   * When a promotion begins or ends, check all promotions again. For example, the best discount on a product ends, and
   * a lower one becomes valid.
   */
  const followClock = () => {
    const { promotions = [] } = read(vouchersSlice.selectors.all);
    if (opensAt && opensAt <= serviceNow()) {
      opensAt = undefined;
      reload();
    }
    if (changesAt && changesAt <= serviceNow()) dispatchVouchers({ promotions });
    else wait();
  };

  /**
   * Updates prices when something changes that they depend on: vouchers for products, cart rules or suppliers. If
   * products have loaded, updates the deals.
   */
  const followState = () => {
    const { isDoneFetching, skuVouchers, promotions = [] } = read(vouchersSlice.selectors.all);
    // Until the promotions are loaded, stored products keep their old prices.
    if (!isDoneFetching) return;
    const announced = read(sevenAmSlice.selectors.upcomingSevenAmPromos);
    const earlier = seen;
    seen = {
      skuVouchers,
      rules: completedCartRules(),
      merchants: DataContext.get().merchants,
      announced,
      cart: read(myCartSlice.selectors.objProductList),
      products: read(productsSlice.selectors.products),
    };
    if (skuVouchers !== earlier.skuVouchers || announced !== earlier.announced) {
      const start = getNearestUpcoming7AmPromotion(announced);
      opensAt = start ? getUtcTime(start) : undefined;
      changesAt = nextChange(promotions);
      wait();
    }
    const { cart, products = [], announced: _, ...others } = seen;
    if (Object.entries(others).some(([name, value]) => value !== earlier[name])) return refreshPrices();
    if (cart !== earlier.cart) refreshCartPrices(earlier.cart);
    if (products !== earlier.products) dispatchPromoProducts({ products });
  };

  const comeBack = () => {
    if (read(vouchersSlice.selectors.isDoneFetching)) followClock();
    else loadPromotions();
  };

  followState();
  const ends = [
    followStore(followState),
    DataContext.follow(followState),
    keyValueStore.follow(followState),
    subscribeAppEvent(productRefreshEvents.onRefreshCartPromos, reload),
  ];
  const appChanges = AppState.addEventListener('change', (state) => state === 'active' && comeBack());
  return () => {
    clearTimeout(timer);
    appChanges.remove();
    for (const end of ends) end?.();
  };
};
