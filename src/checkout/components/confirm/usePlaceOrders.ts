import { openOrderSuccess } from '@/checkout/components/placing/openOrderSuccess';
import { revaluePromos } from '@/checkout/components/placing/revaluePromos';
import { useAskAndPlace } from '@/checkout/components/placing/useAskAndPlace';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { paymentTexts } from '@/checkout/paymentTexts';
import { useCreateOrderMutation } from '@/checkout/requests/useCreateOrderMutation';
import { isOnCredit, withCreditFees } from '@/checkout/rules/order/balancesLeft';
import { withDeals } from '@/checkout/rules/order/withDeals';
import { paymentConfiguration } from '@/checkout/rules/payment/paymentConfiguration';
import { dealChosenFor } from '@/checkout/state/checkoutSlice';
import type { CartProductEntry, MerchantOrderPayload } from '@/contract/records/cart';
import { navigate } from '@/core/navigation';
import { read } from '@/core/state/store';
import { loadCreditStanding } from '@/credit/requests/startUpCredit';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { tellResult } from '@/services/payments/unreadResults';
import { askTerms, type Terms } from '@/services/payments/useTerms';
import { tellFailure } from '@/services/requests/tellFailure';
import { Toast } from '@/ui/overlays/Toast';

/** True if the cart still has these goods at the prices that were shown. */
const isUnchangedInCart = (order: MerchantOrderPayload) => {
  const cart = read(myCartSlice.selectors.objProductList);
  const isInCart = ({ productInfo, quantity, amount }: CartProductEntry) => {
    const held = cart[productInfo.id];
    return held?.quantity === quantity && held.amount === amount;
  };
  const deal = order.promotion_id || read(dealChosenFor(order.merchant_id));
  const now = withDeals(order, read(vouchersSlice.selectors.all), deal);
  const [atNewFee] = withCreditFees([now], read(creditServicesSlice.selectors.creditServices));
  const { total, paymentFee } = orderFigures(atNewFee ?? now);
  const shown = orderFigures(order);
  return order.productList.every(isInCart) && total === shown.total && paymentFee === shown.paymentFee;
};

/** Places the orders of several suppliers together, and opens the next screen. */
export const usePlaceOrders = (payloads: readonly MerchantOrderPayload[]) => {
  const ask = () => askTerms(async () => payloads.some(isOnCredit) && loadCreditStanding());
  const { pending, askAndPlace, openConnectionIssue } = useAskAndPlace({
    ask,
    place: (terms) => checkAndPlace(terms),
  });

  const { createNewOrder, loading } = useCreateOrderMutation({
    onPlaced: openOrderSuccess,
    onNotPlaced: (outcome) => {
      if (outcome.reason === 'notSent') return openConnectionIssue(outcome);
      tellResult(outcome, outcome.text || paymentTexts.ERROR_OCCURED_WHILE_PLACING_ORDER);
      navigate('OrderHome');
    },
    onNotKnown: openConnectionIssue,
  });

  const tellChange = () => {
    Toast({ message: paymentTexts.SUM_HAS_CHANGED, isShort: false });
    navigate('OrderHome');
    return false;
  };
  const isUnchanged = () => payloads.every(isUnchangedInCart) || tellChange();
  const isSumCurrent = async () => {
    try {
      await ask();
      return isUnchanged();
    } catch (failure) {
      tellFailure(failure);
      return false;
    }
  };
  const checkAndPlace = async (terms: Terms) => {
    const promos = await revaluePromos(payloads);
    if (!promos) return;
    const shown = { paymentConfiguration: paymentConfiguration(payloads) };
    const isCurrent = promos.every(({ valid }) => valid) ? isUnchanged() : tellChange();
    if (isCurrent) return createNewOrder({ terms, isSumCurrent, payloads, shown });
  };
  const placeOrders = () => {
    if (!payloads.some(({ productList }) => productList.length)) return Toast({ message: texts.NO_PRODUCTS_TO_ORDER });
    askAndPlace();
  };
  return { placeOrders, loading: loading || Boolean(pending) };
};
