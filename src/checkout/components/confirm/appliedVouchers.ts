import { confirmTexts as texts } from '@/checkout/confirmTexts';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { coinsAfterDelivery } from '@/goods/rules/cart/payloads/payloadTotals';
import { groupAppliedVouchers } from '@/goods/rules/deals/evaluation/usedVouchers';
import { isSKUVoucher } from '@/goods/rules/deals/kinds';

type Worth = 'totalDiscountFromPromo' | 'totalRebateFromPromo';

/** Splits a total among the vouchers by their values. The last voucher gets the centavos that rounding leaves. */
const inParts = (vouchers: readonly VoucherRecord[], together: number, worth: Worth) => {
  let left = together;
  return vouchers.map((voucher, index): VoucherRecord => {
    const isLast = index === vouchers.length - 1;
    const part = isLast ? left : Math.min(left, tokaraRoundedDown(voucher[worth]));
    left = sum([left, -part]);
    // Give every voucher a code. Without one, it would have no row, and the rows wouldn't add up to the total.
    return { ...voucher, voucher_code: voucher.voucher_code || appStrings.SUPER_DEALS, [worth]: part };
  });
};

/**
 * Gives each voucher its part of the coins that the owner gets back. Coins of vouchers without a code count as regular
 * coins.
 */
const inCoins = (vouchers: readonly VoucherRecord[], payloads: readonly MerchantOrderPayload[]) => {
  const named = vouchers.filter(({ voucher_code }) => voucher_code);
  const others = vouchers.filter(({ voucher_code }) => !voucher_code);
  const totalRebateFromPromo = sum([
    ...payloads.map(({ regRebate }) => regRebate),
    ...others.map((voucher) => voucher.totalRebateFromPromo),
  ]);
  const regular = { id: 'regular', voucher_code: texts.COINS_FOR_GOODS, totalRebateFromPromo } as VoucherRecord;
  const rows = totalRebateFromPromo > 0 ? [...named, regular] : named;
  return inParts(rows, coinsAfterDelivery(payloads), 'totalRebateFromPromo');
};

/** The promotions that these orders use: for products, for whole orders and for the way to pay. */
export const appliedVouchers = (
  payloads: readonly MerchantOrderPayload[],
  { merchantPaymentProfile, totalDiscountFromPromo = 0, totalRebateFromPromo = 0 }: SelectedPayment = {},
) => {
  const vouchers = [
    ...groupAppliedVouchers({ products: payloads.flatMap(({ productList }) => productList) }),
    ...payloads.flatMap(({ selectedTOCVoucher, appliedTOCCRPVouchers }) => [
      ...(selectedTOCVoucher ? [selectedTOCVoucher] : []),
      ...appliedTOCCRPVouchers,
    ]),
  ];
  const isInCoins = ({ totalRebateFromPromo: coins = 0 }: VoucherRecord) => coins > 0;
  // Discounts for products don't count as deals here, because the prices of the lines already include them.
  const isDeal = (voucher: VoucherRecord) => !isSKUVoucher(voucher) && (voucher.totalDiscountFromPromo ?? 0) > 0;
  const deals = sum(payloads.map((payload) => orderFigures(payload).deals));
  const ofPayment = merchantPaymentProfile?.paymentPromoOption;
  return [
    ...inParts(vouchers.filter(isDeal), deals, 'totalDiscountFromPromo'),
    ...vouchers.filter((voucher) => !isDeal(voucher) && !isInCoins(voucher)),
    ...(ofPayment && totalDiscountFromPromo + totalRebateFromPromo > 0
      ? [{ ...ofPayment, totalDiscountFromPromo, totalRebateFromPromo } as VoucherRecord]
      : []),
    ...inCoins(vouchers.filter(isInCoins), payloads),
  ];
};
