import { useEffect, useState } from 'react';
import { useChangedDay } from '@/checkout/components/dates/useOfferedDates';
import { recordOrders } from '@/checkout/components/NextActionNudgeMultiOrderSuccess';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { leaveForHome, onTrackOrder } from '@/checkout/components/success/waysOn';
import { dateTexts } from '@/checkout/dateTexts';
import { resultTexts as texts } from '@/checkout/resultTexts';
import { orderContextOf } from '@/checkout/rules/order/orderContext';
import { isOrderStatusErrorForCreditCard } from '@/checkout/rules/payment/paymentTests';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { useSupplierOrder } from '@/checkout/state/useSupplierOrder';
import { successTexts } from '@/checkout/successTexts';
import { testIds } from '@/checkout/testIds';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { isNuro } from '@/core/settings/editions';
import { useShared } from '@/core/state/sharedContext';
import { isCheckoutAllowed } from '@/goods/rules/cart/minimumOrder';
import { DataContext } from '@/goods/state/dataContext';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { unsettledPayments } from '@/services/payments/unsettledPayments';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { DealsMissing } from '@/vouchers/components/DealsMissing';

/**
 * True if the order has several packs of the same product. They share one stock, which may not be enough for all of
 * them.
 */
const hasPacksTogether = ({ productList }: MerchantOrderPayload) => {
  const families = productList.flatMap(({ productInfo }) => productInfo.mother_product_id || []);
  return new Set(families).size < families.length;
};

const openActivities = () => {
  navigate('App');
  navigate('Activities', { screen: 'ActivitiesDashboard' });
};

const OrderReceived = ({ orderPayload = [] }: Screens['OrderStatus']) => {
  useEffect(() => {
    if (orderPayload.length) recordOrders(orderPayload);
  }, []);
  return (
    <ResultFrame
      screenName="OrderStatus"
      onPressBack={leaveForHome}
      image={illustrationNames.DELIVERED}
      title={texts.ORDER_RECEIVED}
      description={`${texts.ORDER_SUCCESS_DESC1} ${texts.ORDER_SUCCESS_DESC2}`}
      foot={<LargeButton label={texts.GO_TO_MY_ORDERS} onPress={openActivities} />}
      testID={testIds.ORDER_STATUS_SCREEN.PREFIX}
    />
  );
};

/** An order whose card may still be accepted. The previous screen leads back to the bank's page. */
const OrderUndecided = ({ navigation, route: { params } }: ScreenProps<'OrderStatus'>) => {
  const { orderId, waitForBank } = params;
  useEffect(() => waitForBank?.(), []);
  return (
    <ResultFrame
      screenName="OrderStatus"
      onPressBack={navigation.goBack}
      image={illustrationNames.PENDING}
      title={texts.CARD_NOT_CONFIRMED}
      description={texts.WAIT_OR_PAY}
      foot={
        <>
          <LargeButton label={successTexts.TRACK_ORDER} onPress={() => onTrackOrder({ id: orderId })} />
          <LargeButton
            isPlain
            label={texts.TRY_CARD_AGAIN}
            onPress={navigation.goBack}
            buttonTestID={testIds.ORDER_STATUS_SCREEN.ORDER_AGAIN}
          />
          <LargeButton
            isPlain
            label={texts.PAY_IN_ANOTHER_WAY}
            onPress={() => navigation.navigate('PaymentDetails')}
            buttonTestID={testIds.ORDER_STATUS_SCREEN.OTHER_WAY}
          />
        </>
      }
      testID={testIds.ORDER_STATUS_SCREEN.PREFIX}
    />
  );
};

/** An order that wasn't placed, with the reason. */
const OrderRefused = ({ navigation, route: { params } }: ScreenProps<'OrderStatus'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { reference, error, errorTitle, errorType } = params;
  const isCardRefused = isOrderStatusErrorForCreditCard(errorType);
  const reason = error || texts.PASENSYA_NA_NAGKAROON_NG_ERROR;
  // If another order may still be placed, the app can't say that nothing was paid.
  const [isOtherOpen] = useState(() => unsettledPayments('order').some((order) => order.reference !== reference));

  const needsNewDay = Boolean(useChangedDay(isCardRefused ? {} : purchase));
  const order = useSupplierOrder(purchase);
  /** True while the app refreshes the cart. During this time, the cart still has the goods that ran short. */
  const isCartLoading = useShared(DataContext, ({ getProductsLoading }) => getProductsLoading);
  const { navigateToAddIssue, isLoading } = useNavigateToReportTicketWebView();

  const payInAnotherWay = () => navigation.navigate('PaymentDetails');

  /** Lets the owner change the cart, because a product that has run out would be refused again. */
  const editCart = () => navigation.navigate('OrderConfirm', orderContextOf(purchase));

  const handlePressPlaceOrderAgain = () => {
    if (isCardRefused) return navigation.navigate('CreditCardPayment', { from: 'OrderStatus' });
    if (!purchase.merchantId) return openActivities();
    if (isNuro()) return navigation.navigate('Products', { screen: 'Vudarur' });
    // Without the goods that ran short, the order may be below the supplier's minimum.
    if (!isCheckoutAllowed(order, order.amount, purchase.hasExistingOrder || order.with_existing_order)) {
      return editCart();
    }
    if (needsNewDay) {
      return navigation.navigate('OrderDelivery', { ...orderContextOf(purchase), fromPaymentSummary: true });
    }
    // Packs of the same product share one stock, which wasn't enough. The owner decides which packs to remove.
    if (hasPacksTogether(order)) return editCart();
    payInAnotherWay();
  };
  const onPressBack = () => {
    if (isCardRefused) return payInAnotherWay();
    if (!purchase.merchantId) return openActivities();
    navigation.navigate('App');
  };

  const orderAgain = needsNewDay ? dateTexts.PUMILI_NG_BAGONG_DELIVERY_DATE : texts.ORDER_AGAIN;
  return (
    <ResultFrame
      screenName="OrderStatus"
      onPressBack={onPressBack}
      image={illustrationNames.FAILED}
      title={errorTitle || texts.ORDER_NOT_SUCCESSFUL}
      description={isOtherOpen ? reason : `${reason}\n\n${texts.NOTHING_PAID}`}
      reference={reference}
      foot={
        <>
          <LargeButton
            label={isCardRefused ? texts.TRY_CARD_AGAIN : orderAgain}
            onPress={handlePressPlaceOrderAgain}
            isLoading={!isCardRefused && isCartLoading}
            buttonTestID={testIds.ORDER_STATUS_SCREEN.ORDER_AGAIN}
          />
          {purchase.merchantId && (
            <LargeButton
              isPlain
              label={isCardRefused ? texts.PAY_IN_ANOTHER_WAY : texts.EDIT_CART}
              onPress={isCardRefused ? payInAnotherWay : editCart}
              buttonTestID={testIds.ORDER_STATUS_SCREEN.OTHER_WAY}
            />
          )}
        </>
      }
      testID={testIds.ORDER_STATUS_SCREEN.PREFIX}
    >
      {/* Without the deals, the cart keeps the price that the service has refused. */}
      {!isCardRefused && <DealsMissing />}
      <LargeButton
        isPlain
        label={appStrings.REPORT_AN_ISSUE}
        onPress={() => navigateToAddIssue({ tracking_id: '' }, { current_screen_name: 'OrderStatus' })}
        isLoading={isLoading}
        buttonTestID={testIds.ORDER_STATUS_SCREEN.REPORT}
      />
    </ResultFrame>
  );
};

/**
 * The screen that says why an order wasn't placed, or that its card's bank hasn't decided yet. With `showSuccess`, it says
 * that the order was received.
 */
const OrderStatus = (props: ScreenProps<'OrderStatus'>) => {
  const { showSuccess, waitForBank } = props.route.params;
  if (showSuccess) return <OrderReceived {...props.route.params} />;
  return waitForBank ? <OrderUndecided {...props} /> : <OrderRefused {...props} />;
};

export default OrderStatus;
