import { Metrics } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { CrpRuleProgress, VoucherRecord } from '@/contract/records/voucher';
import { getFormattedPesos, roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { allowTOCVoucher, isCRPVoucher } from '@/goods/rules/deals/kinds';
import { getAmount } from '@/goods/rules/deals/lookUps';
import { texts } from '@/vouchers/texts';

// The progress towards a voucher, in percent and in words.

type Voucher = Partial<VoucherRecord>;
type Product = Partial<ProductRecord>;

const percentageOf = (reached: number, target: number) => (reached < target ? (reached / target) * 100 : 100);

interface VoucherProgress {
  /** A text that says how much the owner must still order to earn the voucher. */
  target: string;
  progressPercentage: number;
  remainingTargetValue: number | '';
}

/**
 * The progress towards a voucher without cart rules. If the voucher is for products, the progress of the shown product
 * counts.
 */
export const getRegularVoucherProgressTargetText = ({
  voucher,
  selectedProduct = {},
}: {
  voucher: Voucher;
  selectedProduct?: Product;
}): VoucherProgress => {
  const { metric } = voucher;
  const target = toNumber(voucher.target_value);
  const progress = toNumber(voucher.progress);
  if (metric === Metrics.ORDER_VALUE) {
    const amount = allowTOCVoucher(voucher) ? progress : getAmount({ product: selectedProduct });
    const remainingTargetValue = roundNumberToTwoDecimals(target - amount);
    return {
      target: `Add ${texts.YOU_CAN_DO_MORE(getFormattedPesos(remainingTargetValue))}`,
      progressPercentage: percentageOf(amount, target),
      remainingTargetValue,
    };
  }
  const isOfPieces = metric === Metrics.ORDER_QUANTITY;
  if (!isOfPieces && metric !== Metrics.SKU_COUNT && metric !== Metrics.CATEGORY_COUNT) {
    return { target: '', progressPercentage: 0, remainingTargetValue: '' };
  }
  const remainingTargetValue = target - Math.max(0, progress);
  return {
    target: `Add ${remainingTargetValue} more!`,
    progressPercentage: percentageOf(isOfPieces ? toNumber(selectedProduct.quantity) : progress, target),
    remainingTargetValue,
  };
};

/**
 * How much the cart still needs for a rule. With the operator "OR", one of the products is enough. Otherwise, the
 * targets of all products are added.
 */
const missingOf = ({ progress = 0, rule_operator, ids = [] }: CrpRuleProgress) => {
  const targets = ids.map(({ target_value }) => target_value);
  const target = rule_operator === 'OR' ? (targets[0] ?? 0) : targets.reduce((total, one) => total + one, 0);
  return roundNumberToTwoDecimals(target * (1 - progress / 100));
};

/** Says how much the cart still needs, and which products count, such as "₱250.00 pa, Kapehan". */
const getRemainingText = ({
  metric,
  remaining,
  rule_progress_bar,
}: {
  metric?: string;
  remaining: number;
  rule_progress_bar?: string | null;
}) => {
  const write = () => {
    if (metric === Metrics.ORDER_QUANTITY) return Math.round(remaining);
    return metric === Metrics.ORDER_VALUE ? getFormattedPesos(remaining) : '';
  };
  const remainingValue = write();
  return {
    remainingValue,
    remainingText: remainingValue === '' ? undefined : texts.moreOf(String(remainingValue), rule_progress_bar ?? ''),
  };
};

export const getRuleText = (rule: CrpRuleProgress) =>
  getRemainingText({
    metric: rule.metric,
    remaining: missingOf(rule),
    rule_progress_bar: rule.rule_progress_bar,
  }).remainingText;

/** The progress towards any voucher. If it has cart rules, the first rule decides. */
export const formulateVoucherProgress = ({
  isVoucherComplete,
  voucher,
  crpRules = voucher.crpRules,
  product,
}: {
  isVoucherComplete: boolean;
  voucher: Voucher;
  crpRules?: readonly CrpRuleProgress[];
  product?: Product;
}): Pick<VoucherProgress, 'progressPercentage' | 'remainingTargetValue'> => {
  if (isVoucherComplete) return { progressPercentage: 100, remainingTargetValue: '' };
  if (!isCRPVoucher(voucher)) return getRegularVoucherProgressTargetText({ voucher, selectedProduct: product });
  const rule = crpRules?.[0] ?? {};
  return { progressPercentage: rule.progress ?? 0, remainingTargetValue: missingOf(rule) };
};
