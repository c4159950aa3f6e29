import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { PaymentInProgress } from '@/contract/records/payment';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { toNumber } from '@/core/values/numbers';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { getReceiverMobileNumber } from '@/eservices/remittance/rules/formData';
import { amountOf } from '@/eservices/remittance/rules/groups';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';

const { SUCCESSFUL, PROCESSING } = TRANSACTION_STATUS;
const { RECEIVE_MONEY } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES;

/**
 * The result of a remittance, in the form that its result dialog needs. `isSuccessful` is set only if the remittance
 * has gone through.
 */
export const remittanceResult = (outcome: ServiceOutcome, purchase: PaymentInProgress): ServiceOutcome => {
  const { status, amount, ...told } = outcome;
  const { flow, inputData } = purchase.selectedMerchant ?? {};
  const isPayout = flow === RECEIVE_MONEY.label;
  const isEarlierSent = told.isEarlier && !isPayout;
  if (status === SUCCESSFUL) {
    // If the answer was lost, the app doesn't have the number.
    const codePlace = isPayout || told.code ? undefined : texts.CODE_IN_HISTORY;
    if (isEarlierSent) {
      return {
        ...told,
        isSuccessful: true,
        errorTitle: appStrings.NOTHING_NEW,
        message: [texts.EARLIER_REMITTANCE_SENT, codePlace].filter(Boolean).join('\n'),
      };
    }
    // Use the amount from the service. If it sends none, use the typed one.
    const cash = isPayout ? toNumber(amount ?? amountOf(inputData)?.value) : undefined;
    // If the partner asks only for the code, the owner hasn't typed an amount.
    const cashPlace = cash === 0 ? `${texts.HAND_OVER}: ${texts.SEE_HISTORY}` : undefined;
    return {
      ...told,
      status: ESERVICE_MERCHANT_DATA.finance.REMITTANCE_STATUS.SUCCESS,
      isSuccessful: true,
      mobileNumber: getReceiverMobileNumber(inputData),
      amount: cash,
      message: told.isEarlier ? texts.PAID_OUT_BEFORE : (cashPlace ?? codePlace ?? told.message),
    };
  }
  if (status !== PROCESSING) {
    const errorMessage = isPayout && told.isMissing ? texts.PAYOUT_NOT_KNOWN : told.errorMessage;
    return { ...told, isFromRiskAuth: false, errorMessage };
  }
  if (isEarlierSent) {
    // `message` is set only if the service hasn't answered. Otherwise, the remittance is still being processed.
    const errorMessage = told.message || texts.EARLIER_REMITTANCE_PROCESSING;
    return { ...told, isFromRiskAuth: true, errorTitle: appStrings.NOTHING_NEW, errorMessage };
  }
  // `message` is set only if the service hasn't said how it ends. After a refusal, it begins with the reason.
  const { message } = told;
  const notes = isPayout ? [message, texts.PAYOUT_NOT_KNOWN] : [message || texts.SENT_NOT_KNOWN];
  const errorTitle = message ? appStrings.NOT_SURE_YET : texts.PROCESSING;
  return { ...told, isFromRiskAuth: true, errorTitle, errorMessage: notes.filter(Boolean).join('\n') };
};
