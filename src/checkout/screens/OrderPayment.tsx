import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { OrderToPay } from '@/checkout/components/placing/OrderToPay';
import { useCurrentOrder } from '@/checkout/components/placing/purchaseOrder';
import { useCreateNewOrder } from '@/checkout/components/placing/useCreateNewOrder';
import { useHandleBackButtonClick } from '@/checkout/components/placing/useHandleBackButtonClick';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { loadingMessages } from '@/checkout/rules/paymentServiceConstants';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/buttonNames';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/components/LargeButton';
import { ZTLoader } from '@/ui/components/ZTLoader';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

const screenName = screenNames.ConfirmPaymentActivity;

/** The last screen before money moves. */
const OrderPayment = ({ navigation }: ScreenProps<'OrderPayment'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const order = useCurrentOrder();
  const { loading, handleConfirmPaymentPressed } = useCreateNewOrder();
  useHandleBackButtonClick({ loading });

  // After a reload the purchase is forgotten: without a payee, nothing can be paid here.
  const isLost = !purchase.merchantId;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);

  const onPressConfirmPayment = () => {
    click_button({ parameters: { button_name: ButtonNames.CONFIRM_PAYMENT, current_screen_name: screenName } });
    handleConfirmPaymentPressed();
  };

  return (
    <OrderTemplate headerTitle={texts.CHECK_PAYMENT} screenName={screenName}>
      <ScrollView style={styles.list}>
        {order ? (
          <OrderToPay order={order.payload} figures={order.figures} priorityFee={purchase.priorityFee} />
        ) : (
          <ZTLoader />
        )}
      </ScrollView>
      <View style={styles.foot}>
        <LargeButton
          label={texts.PLACE_ORDER}
          onPress={onPressConfirmPayment}
          isDisabled={!order}
          isLoading={loading}
          buttonTestID="order-payment-confirm-btn"
        />
      </View>
      <LoadingModal show={loading} message={loadingMessages.MERCHANTS} />
    </OrderTemplate>
  );
};

export default OrderPayment;

const styles = { list: { flex: 1 }, foot: { paddingTop: 8, paddingHorizontal: 14 } };
