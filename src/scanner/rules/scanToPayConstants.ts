import { isCashLoanPayment } from '@/checkout/rules/payment/paymentTests';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { scannerTexts as texts } from '@/scanner/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const { Ledra } = LEDRA_REBRANDING;

export const TOKARA_MINIMUM_AMOUNT_OUTBOUND = 0;

export const PayOutbound = {
  PaySupplierEducation: { linearGradient: { colors: ['#ED5A29', '#FCAF26', '#FCAF26'] } },
} as const;

export const Onboarding = {
  sectionTitle: `${texts.PAY_SUPPLIERS_WITH} ${Ledra}`,
  bodyTitle: texts.SCAN_TO_PAY,
  content: `${texts.HANAPIN_ANG} ${Ledra} ${texts.ONBOARDING_CONTENT}`,
  Onboarding: {
    title: texts.CANT_USE_SCAN_TO_PAY,
    message: `${texts.YOU_ARE_BLOCKED_FROM_USING} ${Ledra}${texts.ONBOARDING_BLOCKED_MESSAGE}`,
    primaryButtonText: `${texts.BACK_TO} ${Ledra} ${texts.DASHBOARD}`,
    scanQrButton: texts.SCAN_QR_CODE,
    getStartedButton: appStrings.GET_STARTED,
  },
} as const;

export const CashLoanInstructions = [
  {
    id: 1,
    image: illustrationNames.CONNECT,
    instruction: texts.CASH_LOAN_INSTRUCTION1,
    additionalInstruction: texts.GCASH_SAME_AS_ZENTARO,
  },
  { id: 2, image: illustrationNames.CASH, instruction: texts.CASH_LOAN_INSTRUCTION2 },
  { id: 3, image: illustrationNames.PAYMENTS, instruction: texts.CASH_LOAN_INSTRUCTION3 },
] as const;

interface FailedPayment {
  serviceType?: string;
  /** The person or supplier that should have received the money. */
  name?: string;
  errorMessage?: string;
}

/** The texts for a failed payment to a supplier, or for a failed cash loan. */
export const getPaymentErrorTexts = ({ serviceType, name = '', errorMessage = '' }: FailedPayment) => {
  if (!isCashLoanPayment(serviceType)) {
    return {
      title: appStrings.PAYMENT_FAILED,
      subTitle: [texts.YOUR_PAYMENT_ATTEMPT_TO, name, texts.WAS_UNSUCCESSFUL_PLEASE_TRY_AGAIN].join(' '),
      btnText: appStrings.TRY_AGAIN,
      hasBtnIcon: true,
      screenName: screenNames.ScanToPay.PaymentError,
    };
  }
  const number = keyValueStore.get(storageKeys.CONTACT_NO) ?? '';
  return {
    title: texts.TRANSFER_FAILED,
    subTitle: errorMessage || [texts.CASH_TRANSFER_FAILED_DESCRIPTION, number, texts.SUBUKAN_MULI_O_I_CHECK].join(' '),
    btnText: texts.BUMALIK_SA_PAY_SUPPLIERS,
    hasBtnIcon: false,
    screenName: screenNames.PayOutbound.RimboFailed,
  };
};
