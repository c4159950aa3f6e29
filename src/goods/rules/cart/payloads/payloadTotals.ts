import type { MerchantOrderPayload } from '@/contract/records/cart';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';

type Payloads = readonly MerchantOrderPayload[];
type DealField = 'totalDiscountFromPromo' | 'totalRebateFromPromo';
type Field = keyof MerchantOrderPayload | DealField;

const isDealField = (field: Field): field is DealField =>
  field === 'totalDiscountFromPromo' || field === 'totalRebateFromPromo';

/** Those that take part in the checkout, of one supplier or of all. */
const taking = (payloads: Payloads, merchantId = '') =>
  payloads.filter(({ isSelected, merchant_id }) => isSelected && (!merchantId || merchant_id === merchantId));

/** A figure of the payloads that take part, in all; what a deal brings comes from the deal that the order gets. */
export const getTotalByField = (field: Field, payloads: Payloads, merchantId?: string) =>
  sum(
    taking(payloads, merchantId).map((payload) =>
      isDealField(field) ? payload.selectedTOCVoucher?.[field] : payload[field],
    ),
  );

/** The coins that come back once the orders are delivered. Each supplier's are counted to the centavo. */
export const coinsToCome = (payloads: Payloads, merchantId?: string) =>
  sum(
    taking(payloads, merchantId).map((payload) => {
      const { promoRebate, regRebate, crpRebate, selectedTOCVoucher, appliedTOCCRPVouchers = [] } = payload;
      const ofDeals = [selectedTOCVoucher, ...appliedTOCCRPVouchers].map((deal) => deal?.totalRebateFromPromo);
      return tokaraRoundedDown(sum([promoRebate, regRebate, crpRebate, ...ofDeals]));
    }),
  );

/** What cart rules for whole orders take off or bring back. */
export const getCRPTotal = (field: Field, payloads: Payloads, merchantId?: string) => {
  if (!isDealField(field)) return 0;
  const vouchers = taking(payloads, merchantId).flatMap(({ appliedTOCCRPVouchers = [] }) => appliedTOCCRPVouchers);
  return sum(vouchers.map((voucher) => voucher[field]));
};

/** What the payloads save and earn, by where it comes from. The two totals are without cart rules for products. */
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
