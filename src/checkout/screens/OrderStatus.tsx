import { ResultFrame } from '@/checkout/components/results/ResultFrame';
import { resultTexts as texts } from '@/checkout/resultTexts';
import { orderContextOf } from '@/checkout/rules/orderContext';
import { isOrderStatusErrorForCreditCard } from '@/checkout/rules/paymentTests';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { testIds } from '@/checkout/testIds';
import type { ScreenProps } from '@/core/feature';
import { isNuro } from '@/core/settings/editions';
import { LargeButton } from '@/ui/components/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** An order that wasn't placed, and why. Nothing of it was paid. */
const OrderStatus = ({ navigation, route: { params } }: ScreenProps<'OrderStatus'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { error, errorTitle, errorType } = params;
  const isCardRefused = isOrderStatusErrorForCreditCard(errorType);

  const openActivities = () => {
    navigation.navigate('App');
    navigation.navigate('Activities', { screen: 'ActivitiesDashboard' });
  };
  const payInAnotherWay = () => navigation.navigate('PaymentDetails');

  /** A product that has run out would be refused again. */
  const editCart = () => navigation.navigate('OrderConfirm', orderContextOf(purchase));

  const handlePressPlaceOrderAgain = () => {
    if (isCardRefused) return navigation.navigate('CreditCardPayment', { from: 'OrderStatus' });
    if (!purchase.merchantId) return openActivities();
    if (isNuro()) return navigation.navigate('Products', { screen: 'Vudarur' });
    payInAnotherWay();
  };
  const onPressBack = () => {
    if (isCardRefused) return payInAnotherWay();
    if (!purchase.merchantId) return openActivities();
    navigation.navigate('App');
  };

  return (
    <ResultFrame
      screenName="OrderStatus"
      onPressBack={onPressBack}
      image={illustrationNames.FAILED}
      title={errorTitle || texts.ORDER_NOT_SUCCESSFUL}
      description={`${error || texts.PASENSYA_NA_NAGKAROON_NG_ERROR}\n\n${texts.NOTHING_PAID}`}
      foot={
        <>
          <LargeButton
            label={isCardRefused ? texts.TRY_CARD_AGAIN : texts.ORDER_AGAIN}
            onPress={handlePressPlaceOrderAgain}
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
    />
  );
};

export default OrderStatus;
