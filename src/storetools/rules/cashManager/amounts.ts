import { getFormattedPesos, getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

/** The cash to send: what was typed, to the centavo. Where that is nothing or 0, the fallback as it stands. */
export const formatCashManagerInputVal = <F extends string | null>(value: string | null | undefined, fallback: F) => {
  const amount = toNumber(value || fallback);
  return amount ? getRoundedPrice(amount) : fallback;
};

/** An amount as its owner would type it. */
export const toEntry = (amount: unknown) => getRoundedPrice(amount).replace('.00', '');

/** "₱1,234.50", "- ₱40.00", and "-" for a day without a figure. */
export const formatRevenueValue = (revenue: unknown) => {
  const amount = toNumber(revenue);
  if (!amount) return '-';
  return amount > 0 ? getFormattedPesos(amount) : `- ${getFormattedPesos(-amount)}`;
};
