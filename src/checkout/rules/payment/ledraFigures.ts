import { LedraCreditTypes } from '@/contract/credit';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import { getLedraOptionProps } from './ledraOptions';
import { isPaymentUsingLedraInstallments } from './paymentTests';

const kinds = Object.values(LedraCreditTypes).map((creditType) => ({ creditType }));

/** How the list of ways to pay shows store credit. Of an order it may pay a part, of all else only the whole. */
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

/** What the chosen way to pay may take of the credit. */
export const chosenCreditKind = ({ regularOption, installmentOption }: CreditOffer, mode?: string) =>
  isPaymentUsingLedraInstallments(mode) ? installmentOption : regularOption;
