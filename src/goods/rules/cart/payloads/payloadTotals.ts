import type { MerchantOrderPayload } from '@/contract/records/cart';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';

type Payloads = readonly MerchantOrderPayload[];
type DealField = 'totalDiscountFromPromo' | 'totalRebateFromPromo';
type Field = keyof MerchantOrderPayload | DealField;

const isDealField = (field: Field): field is DealField =>
  field === 'totalDiscountFromPromo' || field === 'totalRebateFromPromo';

/** The payloads that are selected for the checkout, of one supplier or of all. */
const taking = (payloads: Payloads, merchantId = '') =>
  payloads.filter(({ isSelected, merchant_id }) => isSelected && (!merchantId || merchant_id === merchantId));

/** Adds up a field of the selected payloads. The two fields in `DealField` are read from the deal of each order. */
export const getTotalByField = (field: Field, payloads: Payloads, merchantId?: string) =>
  sum(
    taking(payloads, merchantId).map((payload) =>
      isDealField(field) ? payload.selectedTOCVoucher?.[field] : payload[field],
    ),
  );

/** The coins that the owner gets after the delivery, rounded down to centavos for each supplier. */
export const coinsAfterDelivery = (payloads: Payloads, merchantId?: string) =>
  sum(
    taking(payloads, merchantId).map((payload) => {
      const { promoRebate, regRebate, crpRebate, selectedTOCVoucher, appliedTOCCRPVouchers = [] } = payload;
      const ofDeals = [selectedTOCVoucher, ...appliedTOCCRPVouchers].map((deal) => deal?.totalRebateFromPromo);
      return tokaraRoundedDown(sum([promoRebate, regRebate, crpRebate, ...ofDeals]));
    }),
  );

/** The total of the discounts, or of the coins, from cart rules for whole orders. */
export const getCRPTotal = (field: Field, payloads: Payloads, merchantId?: string) => {
  if (!isDealField(field)) return 0;
  const vouchers = taking(payloads, merchantId).flatMap(({ appliedTOCCRPVouchers = [] }) => appliedTOCCRPVouchers);
  return sum(vouchers.map((voucher) => voucher[field]));
};

/**
 * The discounts and coins of the payloads, by source. `totalRebate` and `totalDiscount` leave out cart rules for
 * products.
 */
export const getTotalCartPromoDetails = (payloads: Payloads, merchantId?: string) => {
  const total = (field: Field) => getTotalByField(field, payloads, merchantId);
  const ruleTotal = (field: DealField) => getCRPTotal(field, payloads, merchantId);
  const totalSKURebate = total('rebate');
  const totalSKUDiscount = total('discountAvailed');
  const tocRebate = total('totalRebateFromPromo');
  const tocDiscount = total('totalDiscountFromPromo');
  const totalTOCCRPRebate = ruleTotal('totalRebateFromPromo');
  const totalTOCCRPDiscount = ruleTotal('totalDiscountFromPromo');
  return {
    totalSKURebate,
    totalCRPRebate: total('crpRebate'),
    totalSKUDiscount,
    totalCrpDiscount: total('crpDiscount'),
    tocRebate,
    tocDiscount,
    totalTOCCRPRebate,
    totalTOCCRPDiscount,
    totalRebate: sum([totalSKURebate, tocRebate, totalTOCCRPRebate]),
    totalDiscount: sum([totalSKUDiscount, tocDiscount, totalTOCCRPDiscount]),
  };
};
