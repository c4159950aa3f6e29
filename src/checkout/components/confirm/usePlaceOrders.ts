import { openOrderSuccess } from '@/checkout/components/placing/openOrderSuccess';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { paymentTexts } from '@/checkout/paymentTexts';
import { useCreateOrderMutation } from '@/checkout/requests/useCreateOrderMutation';
import { paymentConfiguration } from '@/checkout/rules/paymentConfiguration';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { navigate } from '@/core/navigation';
import { Toast } from '@/ui/components/Toast';

/** Places the orders of several suppliers together, and moves their owner on. */
export const usePlaceOrders = (payloads: readonly MerchantOrderPayload[]) => {
  const openConnectionIssue = (isNotKnown: boolean) =>
    navigate('ConnectionIssueScreen', { isNotKnown, connectionIssuePlaceOrderAgain: placeOrders });

  const { createNewOrder, loading } = useCreateOrderMutation({
    onPlaced: openOrderSuccess,
    onNotPlaced: ({ reason, text }) => {
      Toast({ message: text || paymentTexts.ERROR_OCCURED_WHILE_PLACING_ORDER, isShort: false });
      if (reason === 'notSent') return openConnectionIssue(false);
      navigate('OrderHome');
    },
    onNotKnown: () => openConnectionIssue(true),
  });

  const placeOrders = () => {
    if (!payloads.some(({ productList }) => productList.length)) return Toast({ message: texts.NO_PRODUCTS_TO_ORDER });
    createNewOrder({ payloads, shown: { paymentConfiguration: paymentConfiguration(payloads) } });
  };
  return { placeOrders, loading };
};
