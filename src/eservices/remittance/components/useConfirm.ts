import { confirm_remittance_order } from '@/analytics/events/eservices';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProcessingFeeData } from '@/contract/records/remittance';
import { eServiceTypes } from '@/contract/settings';
import type { Navigation } from '@/core/navigation';
import { usePending } from '@/core/usePending';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { confirmedRemittance } from '@/eservices/remittance/rules/fee';
import { amountOf, isSent, type Remittance } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { getTransactionRequestObject } from '@/eservices/rules/requestObject';
import { referenceFor } from '@/services/payments/unsettledPayments';
import { typedSum } from '@/services/payments/useTerms';

const { DB_FINANCE: eServiceType } = eServiceTypes;

/**
 * Continues after the owner has confirmed a remittance. To send money, the owner has to pay first. A payout starts at
 * once.
 */
export const useConfirm = (remittance: Remittance, fee: ProcessingFeeData | undefined, navigation: Navigation) => {
  const { partner, flow } = remittance;
  const { pending, waitFor } = usePending();

  const send = (known: ProcessingFeeData) => {
    changePurchase(confirmedRemittance(remittance, known));
    setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
    navigation.navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
  };

  const receive = () => {
    if (!navigation.isFocused()) return;
    setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_CONFIRM_ORDER });
    const cash = amountOf(remittance.inputData)?.value;
    const purchase = {
      selectedMerchant: { ...remittance, name: partner.long_name, image: partner.logo_url },
      name: partner.long_name,
      // The owner recognises the payout by this text, if the app shows its result later.
      sku: cash ? texts.PAYOUT(getFormattedPesos(cash)) : undefined,
      amountInfo: { totalAmount: toNumber(cash) },
      reference: referenceFor(currentPurchase()),
    };
    changePurchase({
      ...purchase,
      requestObject: getTransactionRequestObject({ selectedLoadData: purchase, eServiceType }),
    });
    const params = { eServiceType, terms: typedSum, ttiTimeStart: getCurrentTime() };
    navigation.navigate('PaymentDetailsStack', { screen: 'ProcessingScreen', params });
  };

  const confirm = () => {
    const current_screen_name = screenNames.Remittance.ConfirmDetailsActivity;
    confirm_remittance_order({ parameters: { use_case: flow, partner_name: partner.long_name, current_screen_name } });
    if (!isSent(remittance)) {
      return waitFor('device', () => getShieldDeviceIntelligence({ onShieldDataReceived: receive }));
    }
    if (fee) send(fee);
  };
  return { confirm, isPending: pending !== '' };
};
