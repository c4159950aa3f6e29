import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import { eServiceTypes } from '@/contract/settings';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { isGamingOrSubscription } from '@/core/eServices/serviceTests';
import { getFormattedPesos } from '@/core/values/money';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { getTransactionStatusScreenName } from '@/eservices/rules/statusScreens';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const { SUCCESSFUL, PROCESSING } = TRANSACTION_STATUS;

const done: Readonly<Record<string, string>> = {
  [eServiceTypes.DB_TELCO]: texts.LOAD_SENT,
  [eServiceTypes.DB_WALLETS]: texts.CASH_IN_SENT,
  [eServiceTypes.DB_BILLERS]: texts.BILL_PAID,
};

interface Ended {
  eServiceType: string;
  statusInfo: ServiceOutcome;
  biller?: string;
  /** The kind of product that the provider sells. */
  category?: string;
}

/** The picture, title and text at the top of a result. */
export const resultWords = ({ eServiceType, statusInfo, biller, category }: Ended) => {
  const { status, message, errorTitle, errorMessage, isEarlier, isMissing, amountLeft, code } = statusInfo;
  if (isMissing) return { image: illustrationNames.PENDING, title: appStrings.NOT_SURE_YET, description: errorMessage };
  const { heading, title, description } = getTransactionStatusScreenName({
    eServiceType,
    statusInfo,
    biller,
    error: { errorTitle, errorMessage },
  });
  // If the answer was lost, the app doesn't have the customer's code.
  const codePlace = eServiceType === eServiceTypes.DB_DIGITAL && !code ? texts.CODE_IN_HISTORY : undefined;
  if (status === SUCCESSFUL && isEarlier) {
    return { image: illustrationNames.SUCCESS, title: appStrings.NOTHING_NEW, description: codePlace };
  }
  if (status === PROCESSING && isEarlier) {
    return {
      image: illustrationNames.PENDING,
      title: appStrings.NOTHING_NEW,
      description: message || texts.EARLIER_PROCESSING,
    };
  }
  if (status === SUCCESSFUL) {
    const sent = isGamingOrSubscription(category) ? texts.SENT : done[eServiceType];
    return {
      image: illustrationNames.SUCCESS,
      title: heading ?? sent ?? texts.PAID,
      description: description ?? codePlace,
    };
  }
  if (amountLeft) {
    const description = texts.PAY_THE_REST(getFormattedPesos(amountLeft));
    return { image: illustrationNames.PENDING, title: texts.PAID_IN_PART, description };
  }
  if (status === PROCESSING) {
    // The owner has confirmed the payment with a code or the MPIN, or a bill of store credit on the page of the bank.
    const isProved = statusInfo.isFromRiskAuth || statusInfo.isSuccessful;
    return {
      image: illustrationNames.PENDING,
      title: message ? appStrings.NOT_SURE_YET : (heading ?? texts.PROCESSING),
      description: description ?? (isProved ? texts.PROVED : message || texts.WILL_TELL),
    };
  }
  return {
    image: illustrationNames.FAILED,
    title: title ?? appStrings.PAYMENT_FAILED,
    description: description ?? errorMessage,
  };
};
