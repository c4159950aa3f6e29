import { useRef } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { OrderOutcome } from '@/checkout/requests/orderPayments';
import { useCreateOrderMutation } from '@/checkout/requests/useCreateOrderMutation';
import { paymentConfiguration } from '@/checkout/rules/paymentConfiguration';
import { paymentDetailsSlice } from '@/checkout/state/paymentDetailsSlice';

import { emitAppEvent, refreshEvents } from '@/core/events';
import { navigate } from '@/core/navigation';
import { read } from '@/core/store';
import { orderChanged } from '@/orders/requests/orderChanged';
import { Toast } from '@/ui/components/Toast';
import { openOrderSuccess } from './openOrderSuccess';
import { currentOrder } from './purchaseOrder';

/** Places the order of the purchase in progress, and moves its owner on. */
export const useCreateNewOrder = () => {
  /** The sum that the owner has confirmed. */
  const confirmed = useRef(0);

  const openConnectionIssue = (isNotKnown: boolean) =>
    navigate('ConnectionIssueScreen', { isNotKnown, connectionIssuePlaceOrderAgain: handleConfirmPaymentPressed });

  const tellRefusal = ({ text }: OrderOutcome) => {
    const error = text || texts.ERROR_OCCURED_WHILE_PLACING_ORDER;
    // The next try goes by the prices, stocks and balances that hold now.
    orderChanged();
    emitAppEvent(refreshEvents.cart);
    Toast({ message: error });
    navigate('OrderStatus', { error });
  };

  const { createNewOrder, loading } = useCreateOrderMutation({
    onPlaced: openOrderSuccess,
    onNotPlaced: (outcome) => {
      if (outcome.reason !== 'notSent') return tellRefusal(outcome);
      Toast({ message: outcome.text, isShort: false });
      openConnectionIssue(false);
    },
    onNotKnown: () => openConnectionIssue(true),
  });

  const handleCreateNewPayment = () => {
    const order = currentOrder();
    const purchase = read(paymentDetailsSlice.selectors.selectedMerchantData);
    if (!order?.payload.productList.length) {
      Toast({ message: texts.NO_PRODUCTS_TO_ORDER_PLEASE_RE_ORDER_AGAIN });
      return navigate('OrderHome');
    }
    if (order.figures.total !== confirmed.current) return Toast({ message: texts.SUM_HAS_CHANGED });
    const { merchantId, priorityFee = 0, selectedDeliveryDate, selectedDeliveryDatePosition } = purchase;
    createNewOrder({
      payloads: [order.payload],
      draftOrderID: purchase.creditCardInfo?.draftOrderID,
      merchantProfileID: purchase.selectedPayment?.merchantPaymentProfileID,
      priorityFee,
      shown: {
        merchantId,
        isZentaro: order.payload.isZentaro,
        priorityFee,
        selectedDeliveryDate,
        selectedDeliveryDatePosition,
        selectedTOCId: purchase.selectedTOCId,
        paymentConfiguration: paymentConfiguration([order.payload], purchase),
        ttiTimeStart: getCurrentTime(),
      },
    });
  };

  const handleConfirmPaymentPressed = () => {
    confirmed.current = currentOrder()?.figures.total ?? 0;
    handleCreateNewPayment();
  };

  return { loading, handleConfirmPaymentPressed, handleCreateNewPayment };
};
