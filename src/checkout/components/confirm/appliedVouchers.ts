import { orderFigures } from '@/checkout/rules/order/orderFigures';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { sum } from '@/core/values/numbers';
import { groupAppliedVouchers } from '@/vouchers/rules/evaluation/usedVouchers';
import { isSKUVoucher } from '@/vouchers/rules/kinds';

/** What takes something off orders, each with its part of it: what is lost by rounding, the last one has. */
const inParts = (vouchers: readonly VoucherRecord[], deals: number) => {
  let left = deals;
  return vouchers.map((voucher, index): VoucherRecord => {
    const isLast = index === vouchers.length - 1;
    const part = isLast ? left : Math.min(left, voucher.totalDiscountFromPromo ?? 0);
    left = sum([left, -part]);
    // Without a code it had no row, and the sum wouldn't add up.
    return { ...voucher, voucher_code: voucher.voucher_code || appStrings.SUPER_DEALS, totalDiscountFromPromo: part };
  });
};

/** The promotions that these orders use: of products, and of whole orders. */
export const appliedVouchers = (payloads: readonly MerchantOrderPayload[]) => {
  const vouchers = [
    ...groupAppliedVouchers({ products: payloads.flatMap(({ productList }) => productList) }),
    ...payloads.flatMap(({ selectedTOCVoucher, appliedTOCCRPVouchers }) => [
      ...(selectedTOCVoucher ? [selectedTOCVoucher] : []),
      ...appliedTOCCRPVouchers,
    ]),
  ];
  // The prices of the lines have the discounts of their products already.
  const isDeal = (voucher: VoucherRecord) => !isSKUVoucher(voucher) && (voucher.totalDiscountFromPromo ?? 0) > 0;
  const deals = sum(payloads.map((payload) => orderFigures(payload).deals));
  return [...inParts(vouchers.filter(isDeal), deals), ...vouchers.filter((voucher) => !isDeal(voucher))];
};
