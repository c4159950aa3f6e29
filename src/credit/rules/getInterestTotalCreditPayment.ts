import { LedraInterestTypes } from '@/contract/credit';
import { isPercentage } from '@/contract/payments';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

interface CreditUse {
  interestType?: string;
  /** The interest. `interestType` says whether it is in percent or in pesos. */
  creditInterest?: number | string;
  /** The amount that the store pays with credit. */
  credit?: number | string;
}

/** The interest, and the total that the store has to pay back. */
export const getInterestTotalCreditPayment = ({ interestType, creditInterest, credit }: CreditUse) => {
  const taken = toNumber(credit);
  const rate = toNumber(creditInterest);
  const isInPesos = interestType?.toUpperCase() === LedraInterestTypes.PESO;
  const interest = isPercentage(interestType) ? (rate * taken) / 100 : isInPesos ? rate : 0;
  return { interest, totalCreditPayment: taken ? getFormattedPesos(taken + interest) : '—' };
};
