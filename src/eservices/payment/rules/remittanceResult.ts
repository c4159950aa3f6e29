import { TRANSACTION_STATUS } from '@/contract/eServiceCodes';
import type { ServiceOutcome } from '@/contract/records/eService';
import type { PaymentInProgress } from '@/contract/records/payment';
import { paymentTexts as texts } from '@/eservices/paymentTexts';
import { getReceiverMobileNumber } from '@/eservices/remittance/rules/formData';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';

const { SUCCESSFUL, PROCESSING } = TRANSACTION_STATUS;

/** How a remittance ended, as its window tells it. What is still on its way has neither failed nor arrived. */
export const remittanceResult = (outcome: ServiceOutcome, purchase: PaymentInProgress): ServiceOutcome => {
  const { status, ...told } = outcome;
  if (status === SUCCESSFUL) {
    // The one that was made before may have been for somebody else.
    if (told.isEarlier) {
      return { ...told, isSuccessful: true, errorTitle: texts.NOTHING_NEW, message: texts.IS_EARLIER_REMITTANCE };
    }
    return {
      ...told,
      status: ESERVICE_MERCHANT_DATA.finance.REMITTANCE_STATUS.SUCCESS,
      isSuccessful: true,
      mobileNumber: getReceiverMobileNumber(purchase.selectedMerchant?.inputData),
    };
  }
  if (status !== PROCESSING) return { ...told, isFromRiskAuth: false };
  return { ...told, isFromRiskAuth: true, errorTitle: texts.PROCESSING, errorMessage: texts.SENT_NOT_KNOWN };
};
