import { isEmpty } from '@/core/values/isEmpty';
import { removeAmountFormat } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { typedAmount } from '@/core/values/typedAmount';
import type { AmountEntryTexts } from './amountEntryTexts';

/** The largest amount that can be typed. */
const INPUT_AMOUNT_CAP = 9_999_999;

/** The text of the amount after the owner has pressed a key. If the amount is above the limit, it becomes the limit. */
export const enterAmount = (entry: string, key: Parameters<typeof typedAmount>[1], maxLimit?: number) => {
  const typed = typedAmount(entry, key);
  const amount = removeAmountFormat(typed);
  if (amount > INPUT_AMOUNT_CAP) return entry;
  return !isEmpty(maxLimit) && amount > Number(maxLimit) ? String(maxLimit) : typed;
};

interface Entry {
  entry: string;
  texts: AmountEntryTexts;
  minAmount?: number;
  /** False if no way to pay is chosen. Then there is no balance to compare with. */
  hasMode: boolean;
}

/** The reason why the amount can't be paid. It is empty if the amount is fine, or if nothing is typed. */
export const amountFault = ({ entry, texts, minAmount, hasMode }: Entry): string => {
  if (!entry) return '';
  const amount = removeAmountFormat(entry);
  if (!isEmpty(minAmount) && amount < Number(minAmount)) {
    return texts.minimumAmountErrorText || texts.minimumAmountText || '';
  }
  return hasMode && amount > toNumber(texts.pointsArg) ? (texts.messageInsufficient ?? '') : '';
};
