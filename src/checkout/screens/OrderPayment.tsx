import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { PayButton } from '@/checkout/components/PayButton';
import { isDateToConfirm, PremiumDatePrompt } from '@/checkout/components/payments/PremiumDatePrompt';
import { SupplierPayment } from '@/checkout/components/payments/SupplierPayment';
import { MissingSupplier } from '@/checkout/components/placing/MissingSupplier';
import { OrderToPay } from '@/checkout/components/placing/OrderToPay';
import { PlacingOrder } from '@/checkout/components/placing/PlacingOrder';
import { useCurrentOrder } from '@/checkout/components/placing/purchaseOrder';
import { type AgreedOrder, useCreateNewOrder } from '@/checkout/components/placing/useCreateNewOrder';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { usePurchaseTerms } from '@/checkout/requests/purchaseTerms';
import { isCashLoanPayment, isQRPayment } from '@/checkout/rules/payment/paymentTests';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { testIds } from '@/checkout/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

const screenName = screenNames.ConfirmPaymentActivity;

/** The screen where the owner checks an order for the last time before it is placed. */
const StockPayment = ({ navigation }: ScreenProps<'OrderPayment'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const order = useCurrentOrder();
  const placing = useCreateNewOrder({ screenName });
  const asked = usePurchaseTerms(order?.purchase ?? false);
  /**
   * The sums that the owner has agreed to. They are stored here while a dialog asks the owner to confirm the delivery
   * date.
   */
  const [agreed, setAgreed] = useState<AgreedOrder>();

  // After a reload, the app has forgotten the purchase, so nothing can be paid here.
  const isLost = !purchase.merchantId;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);

  const onPressConfirmPayment = () => {
    // Ignore a press while this screen is closing, because the order may be placed already.
    if (!order || !navigation.isFocused()) return;
    click_button({ parameters: { button_name: ButtonNames.CONFIRM_PAYMENT, current_screen_name: screenName } });
    if (isDateToConfirm(purchase)) setAgreed(order.figures);
    else placing.handleConfirmPaymentPressed(order.figures);
  };

  return (
    <OrderTemplate headerTitle={texts.CHECK_PAYMENT} screenName={screenName}>
      <ScrollView style={styles.list}>
        {order ? (
          <OrderToPay order={order.payload} figures={order.figures} purchase={order.purchase} />
        ) : (
          <MissingSupplier />
        )}
      </ScrollView>
      <ScreenFoot>
        <PayButton
          asked={asked}
          label={texts.PLACE_ORDER}
          onPay={onPressConfirmPayment}
          isDisabled={!order}
          buttonTestID={testIds.ORDER_PAYMENT_SCREEN.CONFIRM}
        />
      </ScreenFoot>
      {agreed && order && (
        <PremiumDatePrompt
          purchase={purchase}
          fees={order.figures.fees}
          screenName={screenName}
          onClose={() => setAgreed(undefined)}
          handleConfirmPaymentPressed={() => placing.handleConfirmPaymentPressed(agreed)}
        />
      )}
      <PlacingOrder placing={placing} />
    </OrderTemplate>
  );
};

/** The screen where the owner checks an order, a payment to a supplier or a cash loan for the last time. */
const OrderPayment = (props: ScreenProps<'OrderPayment'>) => {
  // Keep showing the same kind of payment, because the purchase may be cleared before this screen has closed.
  const [serviceType] = useState(usePaymentDetailsSelector().selectedMerchantData.serviceType);
  const isSupplier = isQRPayment(serviceType) || isCashLoanPayment(serviceType);
  return isSupplier ? <SupplierPayment navigation={props.navigation} /> : <StockPayment {...props} />;
};

export default OrderPayment;

const styles = { list: { flex: 1 } };
