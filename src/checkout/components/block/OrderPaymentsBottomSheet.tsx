import { type RefObject, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { PaymentOptions } from '@/checkout/components/options/PaymentOptions';
import { paymentTexts } from '@/checkout/paymentTexts';
import { ledraFigures } from '@/checkout/rules/payment/ledraFigures';
import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { getPaymentOptions, selectedPaymentOf } from '@/checkout/rules/payment/paymentOptions';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { isPaymentTypeUsingLedra, isPaymentUsingTokara } from '@/checkout/rules/payment/paymentTests';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isFlagEnabled } from '@/core/state/featureFlags';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import { checkIsLedraAvailable } from '@/credit/rules/creditStanding';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetBar } from '@/ui/overlays/SheetBar';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { OrderTotalDisplay } from './OrderTotalDisplay';

interface OrderPaymentsProps {
  sheetRef: RefObject<BottomSheet | null>;
  payload: MerchantOrderPayload;
  /** The order's total without fees. Fees are always paid in cash. */
  due: number;
  /** The coins that no other order uses. */
  points: number;
  /** The store credit that no other order uses. */
  offer?: CreditOffer;
  onPaymentOptionSelected: (payment: SelectedPayment) => void;
}

/** The sheet in which the owner picks how to pay one supplier's order. */
export const OrderPaymentsBottomSheet = (props: OrderPaymentsProps) => {
  const { height } = useWindowDimensions();
  return (
    <ZTBottomSheet isBare ref={props.sheetRef} maxHeight={Math.round(height * 0.7)}>
      <Content {...props} />
    </ZTBottomSheet>
  );
};

const labelFor = ({ mode, type }: SelectedPayment = {}) => {
  if (isPaymentTypeUsingLedra(type)) return `${paymentTexts.USE} ${appStrings.LEDRA}`;
  return isPaymentUsingTokara(mode) ? `${paymentTexts.USE} ${appStrings.BRIVO_WALLET}` : paymentTexts.USE_CASH;
};

/** Each time the sheet opens, it starts with the order's current payment. */
const Content = ({ sheetRef, payload, due, points, offer, onPaymentOptionSelected }: OrderPaymentsProps) => {
  const [selectedId, setSelectedId] = useState<SelectedPayment['id']>(payload.payment_option_id);
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const options = getPaymentOptions({
    serviceType: serviceTypes.MERCHANTS,
    totalAmount: due,
    tokara: { points, isEnabled: isFlagEnabled(featureFlagKeys.IS_TOKARA_ENABLED) },
    ledra: ledraFigures(offer, due, false),
    isCreditRefused: !payload.credit_service_key && checkIsLedraAvailable({ creditServices }).isLedraEnabled,
    availablePaymentOptionTypes: [PaymentOptionTypes.COD, PaymentOptionTypes.TOKARA, PaymentOptionTypes.LEDRA],
  });
  const selected = selectedPaymentOf(options, selectedId);
  const close = () => closeBottomSheetByRef(sheetRef, 100);
  const choose = () => {
    close();
    if (selected) onPaymentOptionSelected(selected);
  };
  return (
    <>
      <SheetBar title={paymentTexts.HOW_WILL_YOU_PAY} onClose={close} />
      <OrderTotalDisplay isBottomSheet amount={due} merchantImage={String(payload.image ?? '')} />
      <ScrollView style={styles.page} contentContainerStyle={styles.list}>
        <PaymentOptions
          options={options}
          selectedId={selected?.id}
          onChangeSelected={({ id }) => setSelectedId(id)}
          paymentAmount={due}
          displayMerchantName={payload.name}
        />
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={labelFor(selected)}
          onPress={choose}
          isDisabled={!selected}
          buttonTestID="order-payments-btn"
        />
      </ScreenFoot>
    </>
  );
};

const styles = { page: { flex: 1 }, list: { padding: 14 } };
