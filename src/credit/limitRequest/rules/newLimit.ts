import type { CreditLineLimit } from '@/contract/records/credit';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { limitTexts as texts } from '@/credit/limitTexts';
import { requestCreditLimitConstants } from '@/credit/rules/limitRequests';

const { MAX_CREDIT_LIMIT_REQUEST, STEP_AMOUNT } = requestCreditLimitConstants;
const most = MAX_CREDIT_LIMIT_REQUEST - (MAX_CREDIT_LIMIT_REQUEST % STEP_AMOUNT);
const pesos = (amount: number) => getFormattedPesos(amount, false);

/**
 * Checks the new limit that a store asks for. The new limit must be a multiple of `STEP_AMOUNT`, higher than the
 * current limit, and not higher than `most`.
 */
export const judgeNewLimit = (typed: string, { max_limit }: Pick<CreditLineLimit, 'max_limit'>) => {
  const amount = toNumber(typed);
  const least = (Math.floor(toNumber(max_limit) / STEP_AMOUNT) + 1) * STEP_AMOUNT;
  const hint = texts.MINIMUM_LIMIT(pesos(least), pesos(STEP_AMOUNT));
  if (amount > most) return { amount, isAllowed: false, hint: texts.MAXIMUM_LIMIT(pesos(most)) };
  return { amount, isAllowed: amount >= least && amount % STEP_AMOUNT === 0, hint };
};
