import type { CartProductEntry } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isRegularCRPVoucher, isSKUVoucher, isTOCCRPVoucher } from '@/goods/rules/deals/kinds';
import { calculateCRPDiscount, calculateCRPRebate, computeRebates } from '@/goods/rules/deals/rebates';

type Entries = readonly CartProductEntry[];
type Used = Partial<VoucherRecord>;

/** Lists each promotion once, with its total reward from all lines. */
const inAll = (used: readonly Used[]): VoucherRecord[] => {
  const promotions = new Map<unknown, Used>();
  for (const promo of used) {
    const known = promotions.get(promo.promotion_id);
    promotions.set(promo.promotion_id, {
      ...(known ?? promo),
      totalDiscountFromPromo: sum([known?.totalDiscountFromPromo, promo.totalDiscountFromPromo]),
      totalRebateFromPromo: sum([known?.totalRebateFromPromo, promo.totalRebateFromPromo]),
    });
  }
  return [...promotions.values()].map((promo) => ({ ...promo, id: promo.id ?? promo.promotion_id ?? '' }));
};

/** The cart rules that apply to the given cart lines, with the coins and discounts that they give. */
const groupAppliedCRPVouchers = ({ products = [] }: { products?: Entries }) =>
  inAll(
    products.flatMap((entry) =>
      (entry.productInfo.appliedCrpPromos ?? []).map((promo) => ({
        ...promo,
        totalRebateFromPromo: calculateCRPRebate(promo, entry.amount),
        totalDiscountFromPromo: calculateCRPDiscount(entry, promo),
      })),
    ),
  );

const ownPromosOf = ({ productInfo, quantity }: CartProductEntry): Used[] => {
  const { is_available, promoData, potentialDiscountPromo, price } = productInfo;
  if (!is_available) return [];
  const { promoRebate } = computeRebates({ ...productInfo, quantity });
  const rate = toNumber(potentialDiscountPromo?.rebate_value);
  return [
    ...(promoData?.promotion_id && promoRebate > 0 ? [{ ...promoData, totalRebateFromPromo: promoRebate }] : []),
    ...(potentialDiscountPromo?.promotion_id && rate > 0
      ? [
          {
            ...potentialDiscountPromo,
            totalDiscountFromPromo: roundNumberToTwoDecimals((quantity * toNumber(price) * rate) / 100),
          },
        ]
      : []),
  ];
};

/** All promotions that apply to the given cart lines, with the coins and discounts that they give. */
export const groupAppliedVouchers = ({ products = [] }: { products?: Entries }): VoucherRecord[] => [
  ...groupAppliedCRPVouchers({ products }),
  ...inAll(products.flatMap(ownPromosOf)),
];

/**
 * Adds up the coins and the discounts of the used vouchers. Some kinds of discounts also get a sum of their own.
 * @public
 */
export const computeAppliedVouchers = ({
  appliedVouchers = [],
  selectedTOCId,
}: {
  appliedVouchers?: readonly VoucherRecord[];
  selectedTOCId?: string;
}) => {
  const discountOf = (isMeant: (voucher: VoucherRecord) => unknown) =>
    sum(
      appliedVouchers
        .filter((voucher) => isDiscountVoucher(voucher) && isMeant(voucher))
        .map(({ totalDiscountFromPromo }) => totalDiscountFromPromo),
    );
  const rebates = appliedVouchers.filter((voucher) => !isDiscountVoucher(voucher));
  const productVoucherCodeDiscount = discountOf((one) => one.voucher_code && isSKUVoucher(one));
  const noVoucherCodeDiscount = discountOf((one) => !one.voucher_code && isSKUVoucher(one));
  const totalCartOrderDiscount = discountOf(
    (one) => one.voucher_code && (one.promotion_id === selectedTOCId || isTOCCRPVoucher(one)),
  );
  const ofCartRules = discountOf((one) => one.voucher_code && isRegularCRPVoucher(one));
  return {
    availedRebate: sum(rebates.map(({ totalRebateFromPromo }) => totalRebateFromPromo)),
    productVoucherCodeDiscount,
    noVoucherCodeDiscount,
    totalCartOrderDiscount,
    totalDiscountAvailed: sum([productVoucherCodeDiscount, noVoucherCodeDiscount, totalCartOrderDiscount, ofCartRules]),
  };
};
