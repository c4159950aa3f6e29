import type { CartProductEntry } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getTimeDifference } from '@/core/values/dates';
import { isTOCCEligible } from '@/goods/rules/deals/checkoutVouchers';
import { getPromotionTimers } from '@/goods/rules/deals/promotionTimers';
import { netAmount } from './totals';

/** The checkout voucher that the app offers now. If several carts have earned one, the lowest supplier id wins. */
export const earnedCheckoutVoucher = (
  entries: readonly CartProductEntry[],
  vouchers: readonly VoucherRecord[],
): VoucherRecord | null => {
  if (vouchers.length === 0) return null;
  // An object sorts keys that are whole numbers, so `merchantIds` is sorted.
  const merchantIds = Object.keys(Object.fromEntries(entries.map(({ merchant_id }) => [merchant_id, true])));
  // Check the carts of all suppliers, because `isTOCCEligible` also starts the countdown of an earned voucher.
  const earned = merchantIds.map((merchantId) => {
    const own = entries.filter(({ merchant_id }) => merchant_id === merchantId);
    const total = netAmount(own);
    if (total === 0) return null;
    const age = Math.max(
      0,
      ...own.map((entry) => getTimeDifference(Date.now(), Number(entry.cart_item_birth), 'days')),
    );
    const timers = getPromotionTimers();
    for (const voucher of vouchers) {
      const offered = isTOCCEligible(voucher, { merchantId, total, age }, timers);
      if (offered) return offered;
    }
    return null;
  });
  return earned.find(Boolean) ?? null;
};
