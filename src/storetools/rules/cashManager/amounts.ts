import { getFormattedPesos, getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

/** The amount to send, rounded to the centavo. Returns the fallback if the owner has typed nothing or 0. */
export const formatCashManagerInputVal = <F extends string | null>(value: string | null | undefined, fallback: F) => {
  const amount = toNumber(value || fallback);
  return amount ? getRoundedPrice(amount) : fallback;
};

/** Writes an amount as an owner would type it: "12.50", or "12" without centavos. */
export const toEntry = (amount: unknown) => getRoundedPrice(amount).replace('.00', '');

/** "₱1,234.50", "- ₱40.00", or "-" for a day without earnings. */
export const formatRevenueValue = (revenue: unknown) => {
  const amount = toNumber(revenue);
  if (!amount) return '-';
  return amount > 0 ? getFormattedPesos(amount) : `- ${getFormattedPesos(-amount)}`;
};
