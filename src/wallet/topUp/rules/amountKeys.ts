import { numberWithCommas } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { typedAmount } from '@/core/values/typedAmount';

const wholeDigits = (entry: string | number) => String(entry).split('.')[0]?.replaceAll(',', '').length ?? 0;

/** The amount after a key press, with separators. It never has more digits than the highest allowed amount. */
export const amountAfterKey = (entry: string, key: Parameters<typeof typedAmount>[1], maxAmount = 0) => {
  const next = typedAmount(entry, key);
  return toNumber(maxAmount) && wholeDigits(next) > wholeDigits(maxAmount) ? entry : numberWithCommas(next);
};
