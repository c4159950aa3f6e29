import { isEmpty } from '@/core/values/isEmpty';
import { removeAmountFormat } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { typedAmount } from '@/core/values/typedAmount';
import type { AmountEntryTexts } from './amountEntryTexts';

/** No amount may be larger. */
const INPUT_AMOUNT_CAP = 9_999_999;

/** The text of an amount after a key. What is more than can be paid becomes all that can be paid. */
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
  /** Without a way to pay there is no balance yet. */
  hasMode: boolean;
}

/** Why the amount can't be paid; empty when it can, or while nothing is typed. */
export const amountFault = ({ entry, texts, minAmount, hasMode }: Entry): string => {
  if (!entry) return '';
  const amount = removeAmountFormat(entry);
  if (!isEmpty(minAmount) && amount < Number(minAmount)) {
    return texts.minimumAmountErrorText || texts.minimumAmountText || '';
  }
  return hasMode && amount > toNumber(texts.pointsArg) ? (texts.messageInsufficient ?? '') : '';
};
