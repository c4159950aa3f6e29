import { LedraInterestTypes } from '@/contract/credit';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

interface CreditUse {
  interestType?: string;
  /** Percent or pesos. */
  creditInterest?: number | string;
  /** What is paid by credit. */
  credit?: number | string;
}

/** What the use of credit costs, and what has to be paid back in all. */
export const getInterestTotalCreditPayment = ({ interestType, creditInterest, credit }: CreditUse) => {
  const taken = toNumber(credit);
  const rate = toNumber(creditInterest);
  const interest =
    interestType === LedraInterestTypes.PERCENTAGE
      ? (rate * taken) / 100
      : interestType === LedraInterestTypes.PESO
        ? rate
        : 0;
  return { interest, totalCreditPayment: taken ? getFormattedPesos(taken + interest) : '—' };
};
