import { useState } from 'react';
import { select_cod_option, select_paylater_option, select_tokara_option } from '@/analytics/events/orders';
import { click_button } from '@/analytics/events/popups';
import { useDelayedStep } from '@/checkout/components/useDelayedStep';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { nextPaymentStep } from '@/checkout/rules/payment/nextPaymentStep';
import { paymentForAmount } from '@/checkout/rules/payment/paymentOptions';
import {
  isEservPayment,
  isLedraBillPayment,
  isMerchantsPayment,
  isPaymentUsingCOD,
  isPaymentUsingLedraInstallments,
  isPaymentUsingTokara,
} from '@/checkout/rules/payment/paymentTests';
import { getSerializablePayment } from '@/checkout/rules/payment/selectedPayment';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { Payee, PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import type { Navigation } from '@/core/navigation';
import { UserContext } from '@/profile/state/userContext';
import type { Terms } from '@/services/payments/useTerms';
import { Toast } from '@/ui/overlays/Toast';
import { useEservPaymentHandler } from './useEservPaymentHandler';

const current_screen_name = screenNames.PaymentActivity;

/** Clears the data that an earlier choice has left in the purchase. */
const nothingChosen: PaymentInProgress = {
  creditCardInfo: undefined,
  installmentInfo: undefined,
  selectedCreditOption: undefined,
  requiredLedraOption: undefined,
};

const noAccount: Payee = {
  bank: undefined,
  providerId: undefined,
  sourceId: undefined,
  providerPayload: undefined,
  paymentType: undefined,
};

interface Choice {
  navigation: Navigation;
  /** The sum without fees. */
  totalAmount: number;
  deliveryFeeData?: PaymentInProgress['deliveryFeeData'];
  fromQuickLoad?: boolean;
}

/** Stores how the purchase is paid, and opens the next step for this way to pay. */
export const usePayButton = ({ navigation, totalAmount, deliveryFeeData, fromQuickLoad }: Choice) => {
  const [isShort, setShort] = useState(false);
  const { handleEservPayment, ...service } = useEservPaymentHandler({ navigation, fromQuickLoad });

  const { isPausing, pause } = useDelayedStep();

  const reportCredit = (nextScreen: string, { title, mode }: SelectedPayment, credit: PaymentInProgress) => {
    const isPlan = isPaymentUsingLedraInstallments(mode);
    select_paylater_option({
      parameters: {
        'Ledra Option': title,
        amount_due: totalAmount,
        merchant_id: currentPurchase().merchantId,
        current_screen_name,
        [isPlan ? 'installment_option_id' : 'regular_option_id']: credit.selectedCreditOption?.credit_service_option_id,
        // The reports know the screen of the plans by this misspelt name.
        'Next Screen Name': isPlan ? 'LedraInstallmentSumamry' : nextScreen,
        'Current PayLater Balance': credit.requiredLedraOption?.ledraAmount ?? 0,
      },
    });
  };

  /** Set `account` if a bank account pays, and `credit` if store credit pays. */
  const pay = (
    chosen: SelectedPayment,
    { terms, account, credit }: { terms?: Terms; account?: Payee; credit?: PaymentInProgress },
  ) => {
    const purchase = currentPurchase();
    const payment = getSerializablePayment(paymentForAmount(chosen, totalAmount));
    // For an order, keep only the total. If the next screen needs another amount, the owner types it there.
    const amountInfo = isMerchantsPayment(purchase.serviceType) ? { totalAmount } : purchase.amountInfo;
    changePurchase({ ...nothingChosen, ...credit, selectedPayment: payment, deliveryFeeData, amountInfo });

    const parameters = { amount_due: totalAmount, merchant_id: purchase.merchantId, current_screen_name };
    const { points } = UserContext.get().profileDetails;
    if (isPaymentUsingCOD(payment.mode)) select_cod_option({ parameters });
    if (isPaymentUsingTokara(payment.mode)) {
      select_tokara_option({ parameters: { ...parameters, 'Current Tokara Balance': points } });
    }

    const step = nextPaymentStep({ payment, amountInfo, points });
    if (step === 'NotEnoughTokara') return setShort(true);
    if (step === 'CardNotOffered') return Toast({ message: texts.CARD_NOT_OFFERED });
    if (credit) {
      const isSentAtOnce = isEservPayment(purchase.serviceType) && step !== 'LedraInstallmentSummary';
      reportCredit(isSentAtOnce ? 'ProcessingScreen' : step, payment, credit);
      return pause(1000, () => (isSentAtOnce ? handleEservPayment(terms) : navigation.navigate(step)));
    }
    if (isLedraBillPayment(purchase.serviceType)) {
      const paymentMethod = isPaymentUsingTokara(payment.mode) ? appStrings.BRIVO_WALLET : payment.title;
      const selectedMerchant = {
        ...purchase.selectedMerchant,
        ...noAccount,
        paymentMode: payment.mode,
        paymentMethod,
        ...account,
      };
      changePurchase({ selectedMerchant });
      return handleEservPayment(terms);
    }
    if (isEservPayment(purchase.serviceType)) return handleEservPayment(terms);
    if (step !== 'CreditCardPayment') return navigation.navigate(step);
    click_button({ parameters: { current_screen_name, button_name: ButtonNames.CONFIRM_PAYMENT } });
    navigation.navigate('CreditCardPayment', { from: current_screen_name });
  };

  return { pay, isPausing, service, isShort, onCloseShort: () => setShort(false) };
};
