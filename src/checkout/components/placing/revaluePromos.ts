import { paymentTexts as texts } from '@/checkout/paymentTexts';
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
import { resultOrTimeout } from '@/platform/device/idle';
import { tellNotSent } from '@/services/payments/payOnce';
import { Toast } from '@/ui/overlays/Toast';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

/**
 * Checks which promotions of these orders are still valid. If the check fails, it returns undefined, and the caller
 * places no order. But if the deals have never loaded and can't load now, all promotions count as valid, because the
 * service itself refuses an order with a wrong total.
 */
export const revaluePromos = async (payloads: readonly MerchantOrderPayload[]) => {
  const appliedVouchersInSKUs = payloads.filter(isZentaroFulFillment).flatMap(appliedPromosOf);
  const wereKnown = read(vouchersSlice.selectors.isDoneFetching);
  const isAsked = !wereKnown || shouldInitiatePromosInCart(appliedVouchersInSKUs);
  // If the app has never loaded the deals, wait only a few seconds for them. The order can continue without them.
  const isAnswered = isAsked && (await (wereKnown ? loadPromotions() : resultOrTimeout(loadPromotions())));
  if (isAsked && !isAnswered) {
    if (getSession().isTokenExpired) return tellNotSent();
    if (wereKnown) return Toast({ message: texts.PROMOS_NOT_CHECKED });
  }
  const held = isAnswered ? (read(vouchersSlice.selectors.allVouchers) ?? []) : appliedVouchersInSKUs;
  const activePromoIDs = held.map(({ promotion_id }) => promotion_id ?? '');
  return revalidatePromosInCart({ appliedVouchersInSKUs, activePromoIDs }).updatedPromos;
};
