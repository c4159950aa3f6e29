import { numberWithCommas } from '@/core/values/money';
import { typedAmount } from '@/core/values/typedAmount';

const wholeDigits = (entry: string | number) => String(entry).split('.')[0]?.replaceAll(',', '').length ?? 0;

/** The amount after a key, with its separators. It never has more digits than the most that can be topped up. */
export const amountAfterKey = (entry: string, key: Parameters<typeof typedAmount>[1], maxAmount = 0) => {
  const next = typedAmount(entry, key);
  return maxAmount && wholeDigits(next) > wholeDigits(maxAmount) ? entry : numberWithCommas(next);
};
