import { useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { isRiskChosen } from '@/checkout/components/payments/SelectAuthModal';
import { termsAtPress } from '@/checkout/requests/purchaseTerms';
import { isPaymentTypeUsingLedra } from '@/checkout/rules/payment/paymentTests';
import { computeTotalProcessingFee } from '@/checkout/rules/payment/processingFees';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { PaymentInProgress } from '@/contract/records/payment';
import { keyValueStore } from '@/core/keyValueStore';
import type { Navigation } from '@/core/navigation';
import { usePending } from '@/core/usePending';
import { reportPaying } from '@/eservices/payment/components/paymentReports';
import { customerOf } from '@/eservices/rules/paidService';
import { getProcessingMessages } from '@/eservices/rules/processing';
import { getTransactionRequestObject } from '@/eservices/rules/requestObject';
import { UserContext } from '@/profile/state/userContext';
import { referenceFor } from '@/services/payments/unsettledPayments';
import type { Terms } from '@/services/payments/useTerms';
import { storedDeviceIntelligence } from '@/services/requests/sending/refreshDeviceIntelligence';

interface Handler {
  navigation: Navigation;
  /** True if the purchase began in `QuickLoad`, the short list of mobile networks. */
  fromQuickLoad?: boolean;
}

/** Prepares the request for a service's payment, and opens the screen that sends it. */
export const useEservPaymentHandler = ({ navigation, fromQuickLoad }: Handler) => {
  const { pending, waitFor } = usePending();
  const [showSelectAuthModal, setAsked] = useState(false);
  /**
   * A copy of the purchase from the moment when the owner pressed the pay button. The stored purchase can change later,
   * because it follows new prices.
   */
  const agreed = useRef<{ terms?: Terms; purchase: PaymentInProgress }>({ purchase: {} });

  const openProcessing = (ttiTimeStart: number) => {
    const { terms, purchase: chosen } = agreed.current;
    const { eService = '', provider, name, selectedPayment, selectedCreditOption, amountInfo } = chosen;
    const { reference, selectedMerchant } = chosen;
    // A bill that its biller has checked keeps the id of this check, until a payment with the id was refused.
    const isChecked = reference !== undefined && reference === selectedMerchant?.client_id;
    const purchase = { ...chosen, reference: isChecked ? reference : referenceFor(chosen) };
    const isLedra = isPaymentTypeUsingLedra(selectedPayment?.type);
    const creditAmount = isLedra ? chosen.requiredLedraOption?.ledraAmount : undefined;
    const requestObject = {
      ...getTransactionRequestObject({
        selectedLoadData: purchase,
        eServiceType: eService,
        isLedra,
        creditAmount,
        deviceIntelligence: storedDeviceIntelligence(),
      }),
      ...(isRiskChosen && { transaction_status: keyValueStore.get(storageKeys.auth) }),
    };
    changePurchase({ ...purchase, requestObject });

    const { credit_interest: creditInterest, interest_type: interestType } = selectedCreditOption ?? {};
    const { creditServiceProcessingFee } = computeTotalProcessingFee({
      totalAmountUsed: amountInfo?.principalAmount ?? 0,
      ledraConfig: { creditInterest, interestType },
    });
    const available = creditAmount ?? UserContext.get().profileDetails.points ?? 0;
    reportPaying({ eServiceType: eService, purchase }, screenNames.PaymentActivity, {
      [isLedra ? 'credit' : 'coins']: available,
    });
    navigation.push('ProcessingScreen', {
      terms,
      messages: getProcessingMessages(eService, provider, name, customerOf(purchase)),
      selectedOption: selectedPayment,
      eServiceType: eService,
      availableAmount: available,
      processingFee: isLedra ? creditServiceProcessingFee : 0,
      ttiTimeStart,
      fromQuickLoad,
    });
  };

  const goOn = () => {
    const startTime = getCurrentTime();
    return waitFor('payment', async () => {
      const { terms } = agreed.current;
      if (terms && !(await termsAtPress(terms))) return;
      await getShieldDeviceIntelligence({
        onShieldDataReceived: () => navigation.isFocused() && openProcessing(startTime),
      });
    });
  };

  return {
    loading: pending !== '',
    handleEservPayment: (terms?: Terms) => {
      agreed.current = { terms, purchase: currentPurchase() };
      return isRiskChosen ? setAsked(true) : goOn();
    },
    showSelectAuthModal,
    onPressSelectAuthModal: (decision?: string) => {
      setAsked(false);
      if (!decision) return;
      keyValueStore.set(storageKeys.auth, decision);
      goOn();
    },
  };
};
