import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { SubmitDetailsConfirmationModal } from '@/checkout/components/confirm/SubmitDetailsConfirmationModal';
import { areDetailsMissing, getStoreDetails } from '@/checkout/components/confirm/storeDetails';
import { DeliveryDateSelectionPane } from '@/checkout/components/dates/DeliveryDateSelectionPane';
import { getDeliveryUseCase, reportDeliveryDate } from '@/checkout/components/dates/deliveryDateEvents';
import { ScheduleNotice } from '@/checkout/components/dates/ScheduleNotice';
import { useOfferedDates } from '@/checkout/components/dates/useOfferedDates';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { orderPurchase } from '@/checkout/rules/dates/orderPurchase';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { useSupplierOrder } from '@/checkout/state/useSupplierOrder';
import { testIds } from '@/checkout/testIds';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreTier } from '@/contract/records/profile';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { useGetStoreTier } from '@/profile/requests/useGetStoreTier';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.DeliveryDateSelectionActivity;

const canOrder = (tier?: StoreTier) =>
  (tier?.service_mapping?.fmcg as { ordering?: { enabled?: boolean } } | undefined)?.ordering?.enabled === true;

/** The screen where the owner chooses the delivery date of one supplier's order. */
const OrderDelivery = ({ route, navigation }: ScreenProps<'OrderDelivery'>) => {
  const { deliveryDatesData, fromPaymentSummary = false, ttiTimeStart, ...context } = route.params;
  const { merchantId = '' } = context;
  const { merchant } = useMerchant({ merchant_id: merchantId });
  const cart = useCartDataPerMerchant({ merchantId });
  const hasExistingOrder = merchant.with_existing_order === true;
  const { dates, status, load, select, modifiers } = useOfferedDates({
    merchantId,
    listed: deliveryDatesData,
    hasExistingOrder,
    reservation: cart.merchantReservedDeliveryDate,
  });
  const selected = dates.find((date) => date.selected);
  const order = useSupplierOrder({ ...context, deliveryDatesData: dates });
  const [isUpgradeAsked, setUpgradeAsked] = useState(false);
  const isOutdated = status === 'failed' && dates.length > 0;
  useEffect(() => {
    if (isOutdated) Toast({ message: texts.DATES_NOT_LOADED });
  }, [isOutdated]);
  // Without a supplier, this screen has no order, so open the cart.
  useEffect(() => {
    if (!merchantId) navigation.navigate('Cart');
  }, [merchantId, navigation]);

  useViewComponentTTI({
    predicate: dates.length > 0,
    isDoneTTI: useRef(false),
    screenName,
    componentName: ttiComponentNames.DELIVERY_DATES,
    startTime: ttiTimeStart,
  });

  const goOn = () => {
    if (!selected) return;
    reportDeliveryDate({ merchantId, dates, selected, modifiers, hasExistingOrder });
    const { deals, due } = orderFigures(order);
    const isSecondChoice = fromPaymentSummary;
    dispatch(
      startPurchase(
        orderPurchase({
          context,
          merchant,
          dates,
          selected,
          cart,
          modifiers,
          isSecondChoice,
          due,
          deliveryFee: order.deliveryFee,
          tocDiscount: deals,
        }),
      ),
    );
    if (isSecondChoice) navigation.setParams({ fromPaymentSummary: false });
    setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
    navigation.navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
  };
  const { getStoreTier, loading } = useGetStoreTier({
    onCompleted: (tier) => {
      // If the owner has left this screen, the payment must not open.
      if (!navigation.isFocused()) return;
      if (canOrder(tier)) goOn();
      else if (areDetailsMissing()) setUpgradeAsked(true);
      else navigation.navigate('Products', { screen: 'EserveUnserviceableScreen' });
    },
  });
  const confirm = () => {
    if (!formatDate(selected?.date)) return Toast({ message: texts.NO_DELIVERY_DATE_SELECTED });
    if (envConfig.IS_TIERS_DISABLED) goOn();
    else getStoreTier();
  };

  return (
    <SimpleTemplate
      screenName={screenName}
      showCartButton={false}
      otherViewScreenParams={{ use_case: getDeliveryUseCase(modifiers) }}
    >
      {status === 'loading' || dates.length ? (
        <>
          <DeliveryDateSelectionPane
            deliveryDates={dates}
            isLoading={status === 'loading'}
            handleOnSelectDeliveryDate={select}
            onPullToRefresh={load}
            merchantWithExistingOrder={hasExistingOrder}
            cartTotalAmount={cart.amountNoShippingFee}
            minOrderAmount={cart.minimumOrder}
            merchantShippingFeeAlwaysOn={merchant.shipping_fee_always_on === true}
            cartDeliveryFee={cart.shippingFee}
            screenName={screenName}
          />
          <ScreenFoot>
            <ScheduleNotice />
            <LargeButton
              label={selected ? texts.DELIVER_ON(formatDate(selected.date, dateFormats.dddMMMD)) : texts.CHOOSE_A_DATE}
              onPress={confirm}
              isLoading={loading}
              buttonTestID={testIds.ORDER_DELIVERY_SCREEN.CONFIRM}
            />
          </ScreenFoot>
        </>
      ) : (
        <View style={styles.missing}>
          <LoadFailed text={status === 'failed' ? texts.DATES_NOT_LOADED : texts.NO_DATES} onTryAgain={load} />
        </View>
      )}
      <SubmitDetailsConfirmationModal
        showCompleteRequirementsModal={isUpgradeAsked}
        setShowModal={setUpgradeAsked}
        navigateToCompleteProfile={() =>
          navigation.navigate('CompleteStoreProfile', { ...context, dataObject: getStoreDetails() })
        }
        screenName={screenName}
      />
    </SimpleTemplate>
  );
};

export default OrderDelivery;

const styles = {
  missing: { paddingHorizontal: 14 },
} as const;
