import {
  appliedPromosOf,
  revalidatePromosInCart,
  shouldInitiatePromosInCart,
} from '@/checkout/rules/order/appliedPromos';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { getSession } from '@/core/session';
import { read } from '@/core/state/store';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { tellNotSent } from '@/services/payments/payOnce';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/**
 * Asks which promotions of these orders still hold. If that can't be had, all of them count: the service refuses an order
 * that doesn't come to the total its owner has seen. Gives nothing once the sign-in has ended.
 */
export const revaluePromos = async (payloads: readonly MerchantOrderPayload[]) => {
  const appliedVouchersInSKUs = payloads.filter(isZentaroFulFillment).flatMap(appliedPromosOf);
  const { isDoneFetching } = read(vouchersSlice.selectors.all);
  const isAnswered = (!isDoneFetching || shouldInitiatePromosInCart(appliedVouchersInSKUs)) && (await loadPromotions());
  if (getSession().isTokenExpired) return tellNotSent();
  const held = isAnswered ? (read(vouchersSlice.selectors.allVouchers) ?? []) : appliedVouchersInSKUs;
  const activePromoIDs = held.map(({ promotion_id }) => promotion_id ?? '');
  return revalidatePromosInCart({ appliedVouchersInSKUs, activePromoIDs }).updatedPromos;
};
