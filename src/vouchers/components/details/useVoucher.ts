import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { VoucherRecord } from '@/contract/records/voucher';
import { voucherWithProgress } from '@/goods/rules/deals/evaluation/oneVoucher';
import { isLive } from '@/goods/rules/deals/isLive';
import { isUUID } from '@/goods/rules/deals/kinds';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { RequestFailure } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { useDealSupplier } from '@/vouchers/components/goals/useDealSupplier';
import { loadPromotion } from '@/vouchers/requests/loadPromotion';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';
import { resolveQuantityFromCart } from '@/vouchers/rules/lists/quantities';

/**
 * A voucher with its progress in the current cart. The voucher loads if the app doesn't know it yet. If there is no
 * valid voucher, `data` is empty.
 */
export const useVoucher = (id: string, given?: VoucherRecord) => {
  const vouchers = useSelector(vouchersSlice.selectors.allVouchers);
  const promoProducts = useSelector(vouchersSlice.selectors.vouchers);
  const known = vouchers?.find(({ promotion_id }) => String(promotion_id) === id);
  const cartData = useCartDataPerMerchant({ merchantId: useDealSupplier(known) });
  const judged = useMemo(
    (): VoucherRecord | undefined =>
      vouchers &&
      voucherWithProgress({
        id,
        vouchers,
        cartData,
        products: resolveQuantityFromCart({
          productsWithPromos: promoProducts,
          objProductList: cartData.objProductList,
        }),
      }),
    [id, vouchers, cartData, promoProducts],
  );
  // If the `given` voucher is a coupon or has no code, use it as it is, because it can't be looked up.
  const isAsGiven = given?.is_talon_one_coupon || (given && !given.voucher_code && isLive(given));
  const voucher = isAsGiven ? given : judged;
  const asked = useLoad(async () => {
    if (!vouchers && !(await loadPromotions())) throw new RequestFailure({});
    // Coupons have a UUID as their id. They load only together with all promotions, so don't look them up here.
    if (!isUUID(id)) await loadPromotion(id);
  }, !voucher && id);
  return voucher ? { ...asked, status: 'loaded' as const, data: voucher } : { ...asked, data: undefined };
};
