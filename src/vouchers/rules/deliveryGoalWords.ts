import { getShortPesos } from '@/core/values/money';
import { singleMissionDelivery } from '@/goods/rules/deliveryDateConstants';
import { texts } from '@/vouchers/texts';

const { minOrderForFreeDelivery, minOrderForCashback, cashbackAmount } = singleMissionDelivery;

// Rounded up, so that this amount is surely enough.
const missing = (target: number, amount: number) => getShortPesos(Math.ceil(target - amount));

/** Text between asterisks is bold. */
const toParts = (words: string) =>
  words.split('*').flatMap((text, index) => (text ? [{ text, isBold: index % 2 === 1 }] : []));

/** The texts that say how much an order still needs for free delivery and for the cashback. */
export const deliveryGoalWords = (amount: number) => {
  const cashback = getShortPesos(cashbackAmount);
  if (amount >= minOrderForCashback) return toParts(texts.deliveryGoalMet(cashback));
  return toParts(
    amount >= minOrderForFreeDelivery
      ? texts.deliveryIsFree(missing(minOrderForCashback, amount), cashback)
      : texts.deliveryGoal(missing(minOrderForFreeDelivery, amount), getShortPesos(minOrderForCashback), cashback),
  );
};
