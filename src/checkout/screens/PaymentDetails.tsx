import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { select_cod_option } from '@/analytics/events/orders';
import { PurchaseHead } from '@/checkout/components/choice/PurchaseHead';
import { Option } from '@/checkout/components/options/Option';
import { useCurrentOrder } from '@/checkout/components/placing/purchaseOrder';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { PAYMENT_OPTIONS, type PaymentOption } from '@/checkout/rules/orderPaymentConstants';
import { isPaymentUsingCOD } from '@/checkout/rules/paymentTests';
import { getSerializablePayment } from '@/checkout/rules/selectedPayment';
import { setSelectedMerchantData, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { testIds } from '@/checkout/testIds';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/store';
import { LargeButton } from '@/ui/components/LargeButton';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

const screenName = screenNames.PaymentActivity;
const options = PAYMENT_OPTIONS.filter(({ mode }) => isPaymentUsingCOD(mode));

/** How the purchase in progress is to be paid. */
const PaymentDetails = ({ navigation }: ScreenProps<'PaymentDetails'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const order = useCurrentOrder();
  const [selected, setSelected] = useState<PaymentOption>();

  // After a reload the purchase is forgotten: without a payee, nothing can be paid here.
  const isLost = !purchase.merchantId;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);

  const pay = () => {
    if (!selected) return;
    dispatch(
      setSelectedMerchantData({
        selectedMerchantData: { selectedPayment: getSerializablePayment(selected), creditCardInfo: {} },
      }),
    );
    select_cod_option({
      parameters: {
        amount_due: purchase.amountInfo?.totalAmount,
        merchant_id: purchase.merchantId,
        current_screen_name: screenName,
      },
    });
    navigation.navigate('OrderPayment');
  };

  return (
    <OrderTemplate headerTitle={texts.HOW_WILL_YOU_PAY} screenName={screenName}>
      {order && <PurchaseHead {...order.payload} amount={order.figures.total} />}
      <ScrollView style={styles.page} contentContainerStyle={styles.list}>
        {options.map((option) => (
          <Option key={option.id} paymentOption={option} selected={selected} onPress={setSelected} />
        ))}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.CHECK_PAYMENT}
          onPress={pay}
          isDisabled={!selected}
          buttonTestID={testIds.PAYMENT_DETAILS_SCREEN.PAY}
        />
      </ScreenFoot>
    </OrderTemplate>
  );
};

export default PaymentDetails;

const styles = { page: { flex: 1 }, list: { gap: 8, paddingHorizontal: 14 } } as const;
