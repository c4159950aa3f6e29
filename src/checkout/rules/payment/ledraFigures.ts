import { LedraCreditTypes } from '@/contract/credit';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import { getLedraOptionProps } from './ledraOptions';
import { isPaymentUsingLedraInstallments } from './paymentTests';

const kinds = Object.values(LedraCreditTypes).map((creditType) => ({ creditType }));

/** The details of store credit in the list of ways to pay. With `isWhole`, credit has to pay the whole amount. */
export const ledraFigures = (offer: CreditOffer | undefined, amount: number, isWhole: boolean) => {
  if (!offer) return undefined;
  const { isBlocked, regularOption, installmentOption, dailyLimitInfo } = offer;
  const { ledraAmount = 0, ledraMinCredit = 0 } = regularOption;
  return {
    ...getLedraOptionProps({
      regularOption,
      installmentOption,
      amount,
      dailyLimitInfo,
      isLedraOptionDisabled: isBlocked,
      availableLedraOptions: kinds,
      checkIsLimitAvailable: isWhole || ledraAmount < Math.max(ledraMinCredit, 0.01),
    }),
    dailyLimitInfo,
  };
};

/** The kind of credit for `mode`, the chosen way to pay. */
export const chosenCreditKind = ({ regularOption, installmentOption }: CreditOffer, mode?: string) =>
  isPaymentUsingLedraInstallments(mode) ? installmentOption : regularOption;
