import { useRef, useState } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { getMerchants } from '@/catalog/requests/atStart';
import { appliedVouchers } from '@/checkout/components/confirm/appliedVouchers';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome } from '@/checkout/requests/orderPayments';
import { askPurchaseTerms, termsAtPress } from '@/checkout/requests/purchaseTerms';
import { useCreateOrderMutation } from '@/checkout/requests/useCreateOrderMutation';
import type { RevaluedPromo } from '@/checkout/routes';
import { orderContextOf } from '@/checkout/rules/order/orderContext';
import { paymentConfiguration } from '@/checkout/rules/payment/paymentConfiguration';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { navigate } from '@/core/navigation';
import type { OrderFigures } from '@/goods/rules/cart/orderFigures';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import type { Terms } from '@/services/payments/useTerms';
import { Toast } from '@/ui/overlays/Toast';
import { openOrderSuccess } from './openOrderSuccess';
import { reportConfirmation, reportRefusedOrder } from './orderEvents';
import { type CurrentOrder, currentOrder } from './purchaseOrder';
import { revaluePromos } from './revaluePromos';
import { useAskAndPlace } from './useAskAndPlace';
import { useCardApproval } from './useCardApproval';

/** The sums that the owner saw on screen and agreed to. */
export type AgreedOrder = Pick<OrderFigures, 'total' | 'paymentFee'>;

interface OrderWithTerms extends AgreedOrder {
  terms: Terms;
}

/** The promotions of the cart that have ended, and the order's sums without them. */
interface PromoQuestion extends OrderWithTerms {
  endedPromos: readonly string[];
}

/**
 * Places the order of the current purchase, and opens the next screen. `PlacingOrder` shows the questions for the
 * owner.
 */
export const useCreateNewOrder = ({ screenName }: { screenName: string }) => {
  const [question, setQuestion] = useState<PromoQuestion>();
  /**
   * The sums that the owner agreed to. The next attempt compares them with the current sums, which may have changed.
   */
  const agreed = useRef<AgreedOrder>({ total: 0, paymentFee: 0 });
  const revaluation = useRef<readonly RevaluedPromo[]>([]);
  const { pending, askAndPlace, openConnectionIssue } = useAskAndPlace({
    ask: askPurchaseTerms,
    place: (terms) => checkAndPlace({ ...agreed.current, terms }),
  });

  const tellRefusal = ({ text, payment }: OrderOutcome) => {
    const error = text || texts.ERROR_OCCURED_WHILE_PLACING_ORDER;
    const [order] = payment.details?.payloads ?? [];
    if (order) reportRefusedOrder(order, currentPurchase());
    navigate('OrderStatus', { error, reference: payment.reference });
  };

  const card = useCardApproval({ onNotKnown: () => openConnectionIssue({ standing: 'notKnown' }) });
  const { createNewOrder, loading } = useCreateOrderMutation({
    onPlaced: openOrderSuccess,
    onNotPlaced: (outcome) => {
      if (outcome.reason === 'notSent') openConnectionIssue(outcome);
      else tellRefusal(outcome);
    },
    onNotKnown: (outcome) => (outcome.answer ? card.ask(outcome) : openConnectionIssue(outcome)),
  });

  /** Asks for the card again, because an accepted card is valid only for one order with one total. */
  const askForCard = ({ figures }: CurrentOrder) => {
    changePurchase({ amountInfo: { totalAmount: figures.due } });
    Toast({ message: texts.ENTER_CARD_AGAIN, isShort: false });
    navigate('CreditCardPayment', { from: screenName });
  };

  /** Sends the order, unless its sums have changed since the owner saw them. */
  const place = ({ total, paymentFee, terms }: OrderWithTerms, endedPromos: readonly string[] = []) => {
    agreed.current = { total, paymentFee };
    const order = currentOrder(endedPromos);
    if (!order) return openConnectionIssue({ text: texts.SUPPLIER_NOT_LOADED });
    if (!order.payload.productList.length) {
      Toast({ message: texts.NO_PRODUCTS_TO_ORDER_PLEASE_RE_ORDER_AGAIN });
      return navigate('OrderHome');
    }
    if (order.figures.total !== total || order.figures.paymentFee !== paymentFee) {
      return Toast({ message: texts.SUM_HAS_CHANGED, isShort: false });
    }
    if (order.isCardNeeded) return askForCard(order);
    const { purchase } = order;
    const {
      merchantId,
      priorityFee = 0,
      selectedPayment,
      selectedDeliveryDate,
      selectedDeliveryDatePosition,
    } = purchase;
    const paymentPromo = selectedPayment?.merchantPaymentProfile?.paymentPromoOption;
    const { promotion_id, voucher_code = '', rule_type = '' } = paymentPromo ?? {};
    reportConfirmation(order.payload, purchase);
    return createNewOrder({
      terms,
      isSumCurrent: async () => Boolean(await termsAtPress(terms, purchase)),
      payloads: [order.payload],
      draftOrderID: purchase.creditCardInfo?.draftOrderID,
      merchantProfileID: selectedPayment?.merchantPaymentProfileID,
      priorityFee,
      shown: {
        merchantId,
        isZentaro: isZentaroFulFillment(order.payload),
        priorityFee,
        selectedDeliveryDate,
        selectedDeliveryDatePosition,
        selectedTOCId: order.payload.promotion_id,
        paymentConfiguration: paymentConfiguration([order.payload], purchase),
        figures: order.figures,
        vouchers: appliedVouchers([order.payload], selectedPayment),
        promosRevaluation: {
          updatedPromos: [
            ...revaluation.current,
            ...(promotion_id ? [{ promotion_id, voucher_code, rule_type, valid: true }] : []),
          ],
        },
        ttiTimeStart: getCurrentTime(),
      },
    });
  };

  /** Checks which promotions are still valid. If some have ended, it asks the owner how to go on. */
  const checkPromos = async ({ payload }: CurrentOrder, asked: OrderWithTerms) => {
    const updatedPromos = await revaluePromos([payload]);
    if (!updatedPromos) return;
    revaluation.current = updatedPromos;
    const endedPromos = updatedPromos.filter(({ valid }) => !valid).map(({ promotion_id }) => promotion_id);
    if (!endedPromos.length) return place(asked);
    const parameters = {
      popup_name: popUpNames.PROMOS_CANNOT_BE_USED,
      current_screen_name: screenName,
      use_case: endedPromos.join(),
    };
    view_popup({ parameters });
    const { total = 0, paymentFee = 0 } = currentOrder(endedPromos)?.figures ?? {};
    setQuestion({ endedPromos, total, paymentFee, terms: asked.terms });
  };

  const checkAndPlace = async (asked: OrderWithTerms) => {
    revaluation.current = [];
    if (!currentOrder()) await getMerchants();
    const order = currentOrder();
    return order?.figures.total === asked.total ? checkPromos(order, asked) : place(asked);
  };

  const answer = (act: (question: PromoQuestion) => void) => () => {
    if (!question) return;
    setQuestion(undefined);
    act(question);
  };
  const onEditMyCart = answer(({ endedPromos }) => {
    const parameters = {
      popup_name: popUpNames.PROMOS_CANNOT_BE_USED,
      button_name: ButtonNames.SMALL_EDIT_CART,
      use_case: endedPromos.join(),
      current_screen_name: screenName,
    };
    click_popup_button({ parameters });
    const context = orderContextOf(currentPurchase());
    if (context.merchantId && context.merchantName) navigate('OrderConfirm', context);
    else Toast({ message: texts.CANNOT_EDIT_CART_NO_MERCHANT });
  });

  return {
    handleConfirmPaymentPressed: (order: AgreedOrder) => {
      agreed.current = order;
      return askAndPlace();
    },
    /** The message about what the app is doing. */
    waitingFor: loading ? texts.PLACING_ORDER : card.isLoading ? texts.CHECKING_CARD : pending,
    question,
    onEditMyCart,
    onOrderWithoutPromos: answer(({ endedPromos, ...order }) => place(order, endedPromos)),
    card,
  };
};
