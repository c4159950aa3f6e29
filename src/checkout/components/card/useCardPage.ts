import { type RefObject, useRef, useState } from 'react';
import { cardTexts as texts } from '@/checkout/cardTexts';
import { useInitiatePaymentSession } from '@/checkout/requests/useInitiatePaymentSession';
import { acceptedCard } from '@/checkout/rules/payment/acceptedCard';
import { isMerchantsPayment } from '@/checkout/rules/payment/paymentTests';
import { getMerchantPaymentProfileID } from '@/checkout/rules/payment/selectedPayment';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { CREDIT_CARD_HTML_PAYMENT_ACTIONS as actions } from '@/contract/payments';
import type { PaymentSession } from '@/contract/records/payment';
import type { Navigation } from '@/core/navigation';
import { read } from '@/core/state/store';
import { parseJSONObjectString } from '@/core/values/json';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { generateCreateOrderItems, goodsKey } from '@/goods/rules/cart/payloads/orderItems';
import { myCartSlice } from '@/goods/state/myCartSlice';
import type { WebViewHandle } from '@/platform/views/webViewTypes';
import { wordsIn } from '@/services/requests/requestFailure';
import { Toast } from '@/ui/overlays/Toast';

interface CardPage {
  view: RefObject<WebViewHandle | null>;
  navigation: Navigation;
  /** False while the view shows another page. Messages from that page are ignored. */
  isFormShown: boolean;
  onAskForCvv: () => void;
}

interface Told {
  message?: string;
  data?: {
    cardNumber?: string;
    payment_request_id?: string;
    bankProviderURL?: string;
  };
}

/** Handles the messages between the card page and the app. */
export const useCardPage = ({ view, navigation, isFormShown, onAskForCvv }: CardPage) => {
  const { initiatePayment } = useInitiatePaymentSession();
  const [isBusy, setBusy] = useState(false);
  /**
   * The payment session for the card that the owner is submitting. If there is none, the app ignores messages about an
   * accepted card.
   */
  const awaited = useRef<{ session: PaymentSession; goods: string } | 'opening'>(undefined);
  const end = () => {
    awaited.current = undefined;
    setBusy(false);
  };
  /** Call this if the phone has ended the page, because the page can't report an end then. */
  const losePage = () => {
    // A session that is still being opened ends by itself.
    if (awaited.current !== 'opening') end();
  };

  const openSession = async (origin: string) => {
    if (awaited.current) return;
    awaited.current = 'opening';
    setBusy(true);
    const purchase = currentPurchase();
    const { merchantId: merchantID = '', amountInfo } = purchase;
    const entries = Object.values(read(myCartSlice.selectors.objProductList));
    const items = generateCreateOrderItems(entries.filter(({ merchant_id }) => merchant_id === merchantID));
    const session = await initiatePayment({
      merchantID,
      amount: roundNumberToTwoDecimals(amountInfo?.totalAmount),
      merchantProfileID: getMerchantPaymentProfileID({ selectedMerchantData: purchase }) ?? 0,
      items,
    });
    if (!session || !view.current) return end();
    awaited.current = { session, goods: goodsKey(items) };
    const { payment_session_id: paymentSessionID } = session;
    view.current.post(JSON.stringify({ paymentSessionID, message: actions.SUBMIT_PAYMENT_CREDENTIALS }), origin);
  };

  const accept = (card: NonNullable<Told['data']>) => {
    const accepted = awaited.current;
    if (!accepted || accepted === 'opening') return;
    end();
    const purchase = currentPurchase();
    if (!isMerchantsPayment(purchase.serviceType)) return;
    const totalAmount = purchase.amountInfo?.totalAmount ?? 0;
    const creditCardInfo = acceptedCard({ card, ...accepted, payment: purchase.selectedPayment, totalAmount });
    const amountInfo = { totalAmount, modeValue: totalAmount };
    changePurchase({ creditCardInfo, amountInfo });
    navigation.navigate('PaymentDetailsStack', { screen: 'OrderPayment' });
  };

  const onMessage = (text: string, origin: string) => {
    if (!isFormShown) return;
    const { message, data = {} } = parseJSONObjectString<Told>(text);
    if (message === actions.REQUEST_PAYMENT_SESSION_ID) openSession(origin);
    if (message === actions.SUBMISSION_SUCCESS) accept(data);
    if (message === actions.openInfoModal) onAskForCvv();
    if (message === actions.SUBMISSION_ERROR) {
      end();
      Toast({ message: `${texts.CHECK_CARD_DETAILS} ${wordsIn(data) || texts.NO_CONNECTION}`, isShort: false });
    }
  };

  return { isBusy, onMessage, losePage };
};
