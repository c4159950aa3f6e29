import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFlagEnabled } from '@/core/state/featureFlags';
import type { HeldVouchers } from '@/goods/rules/deals/chosenDeal';
import { productsSlice } from './productsSlice';
import { vouchersSlice } from './vouchersSlice';

let last: HeldVouchers | undefined;

/**
 * The stored vouchers from which the deals of an order are chosen. If the cart bonus is on, the result also contains
 * the stored products.
 */
export const storedDealVouchers = (state: object): HeldVouchers => {
  const vouchers = vouchersSlice.selectors.all(state);
  if (!isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED)) return vouchers;
  const held = { ...vouchers, bonusProducts: productsSlice.selectors.products(state) };
  const isSame = (Object.keys(held) as (keyof HeldVouchers)[]).every((key) => held[key] === last?.[key]);
  if (!isSame || !last) last = held;
  return last;
};
