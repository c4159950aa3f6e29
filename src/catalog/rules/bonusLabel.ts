import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { isPotentialDiscountPromo, roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { computeRebates, getBaseCRPRebate } from '@/goods/rules/deals/rebates';
import { sumCRPDiscountAndSKUDiscount } from '@/goods/rules/products/items';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';

export const voucherTypes = { DISCOUNT: 0, REBATE: 1 } as const;

interface BonusLabel {
  voucherType: (typeof voucherTypes)[keyof typeof voucherTypes];
  /** The discount in percent, or the value of the coins in pesos. */
  value: number;
  /** True if the reward isn't earned yet, or if the product is out of stock. */
  isGrey: boolean;
}

type Product = Partial<ProductRecord>;

const isOneOf =
  (...options: readonly string[]) =>
  (option: string) =>
    options.includes(option);
const showsHighestRebate = isOneOf(BonusCoinSource.VANTIRO_RECOMMENDATION, BonusCoinSource.ORDER_AGAIN_ITEM);
/**
 * True for a line of the cart or of an order. The price on such a line doesn't include the discounts of cart rules, so
 * the label leaves them out too.
 */
const isOfLine = isOneOf(BonusCoinSource.CART, BonusCoinSource.CONFIRM_ORDER);
const isNeverGrey = isOneOf(BonusCoinSource.FLASH_SALE_ITEM, BonusCoinSource.BUY_RECOMMENDATIONS);

/** The coins that a product earns, or would earn. */
const rebateOf = (product: Product, option: string): { value: number; isPotential?: true } => {
  if (showsHighestRebate(option)) return { value: toNumber(getBaseCRPRebate(product)) };
  const potential = toNumber(product.promoData?.promoValue);
  if (option === BonusCoinSource.CATALOG && potential > 0) return { value: potential };
  const isConfirming = option === BonusCoinSource.CONFIRM_ORDER;
  const { promoRebate, totalRebateFromCrp, displayTotalRebateFromCrp } = computeRebates(product);
  const earned = promoRebate + (isConfirming ? totalRebateFromCrp : 0);
  if (earned > 0) return { value: earned };
  if (potential > 0) return { value: potential, isPotential: true };
  return { value: isConfirming ? displayTotalRebateFromCrp : 0 };
};

/**
 * The label of a product on promotion, for the part of the app that `option` names. Without a promotion, there is no
 * label.
 */
export const getBonusLabel = (product: Product, option: string): BonusLabel | undefined => {
  const rebate = rebateOf(product, option);
  const rate = sumCRPDiscountAndSKUDiscount(product.discountFromSku, isOfLine(option) ? 0 : product.discountFromCRP);
  const hasDiscount = isPotentialDiscountPromo(rate);
  const isRebate = rebate.value > 0 && !(option === BonusCoinSource.CATALOG && hasDiscount);
  if (!isRebate && (!hasDiscount || showsHighestRebate(option))) return undefined;
  return {
    voucherType: isRebate ? voucherTypes.REBATE : voucherTypes.DISCOUNT,
    value: isRebate ? rebate.value : roundNumberToTwoDecimals(rate),
    isGrey: !isNeverGrey(option) && (Boolean(rebate.isPotential) || isSKUConfigOOS(product)),
  };
};
