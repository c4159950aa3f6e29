import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { DateOption } from '@/checkout/components/dates/DateOption';
import { DeliveryDateItem } from '@/checkout/components/dates/DeliveryDateItem';
import { DeliveryDatesBottomSheet } from '@/checkout/components/dates/DeliveryDatesBottomSheet';
import { DeliveryDatesSheet } from '@/checkout/components/dates/DeliveryDatesSheet';
import { MerchantDeliveryDatesCard } from '@/checkout/components/notes/MerchantDeliveryDatesCard';
import { NonZTDeliveryNote } from '@/checkout/components/notes/NonZTDeliveryNote';
import { OrderDeliveryDateError } from '@/checkout/components/notes/OrderDeliveryDateError';
import { DeliveryOrderFrom } from '@/checkout/components/summary/DeliveryOrderFrom';
import { MOQCheckout, MOQFreeDelivery } from '@/checkout/components/summary/minimumCallouts';
import { mapDeliveryDates } from '@/checkout/rules/dates/deliveryDates';
import { ORDER_DELIVERY_DATE_ERROR_TYPES } from '@/checkout/rules/payment/orderPaymentConstants';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { AVAILABLE } from '@/contract/orders';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/state/store';
import { dateFormats } from '@/core/values/dateFormats';
import { dateAddDays, formatDate } from '@/core/values/dates';
import { noteTexts } from '@/goods/noteTexts';
import { setClusterDeliveryDays } from '@/goods/state/clusterDeliveryInfoSlice';
import { updateDataContext } from '@/goods/state/dataContext';
import { addToCart, removeFromCart } from '@/goods/state/myCartSlice';
import { ReturnBanner } from '@/orders/components/returns/ReturnBanner';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const supplier = {
  id: '1',
  name: 'Kanto Supply',
  minimum_order: 1000,
  shipping_fee: 0,
  earliest_delivery_day: formatDate(dateAddDays({ startdate: new Date(), daysToAdd: 2 })),
};
const withFee = { ...supplier, id: '2', name: 'Luntian Farms', shipping_fee: 80 };

const dates = mapDeliveryDates(
  [1, 2, 3, 4].map((daysToAdd) => ({
    date: formatDate(dateAddDays({ startdate: new Date(), daysToAdd }), dateFormats.MMMDYYYY),
    status: daysToAdd === 3 ? 'FULL' : AVAILABLE,
    with_existing_order: daysToAdd === 2,
    isPriorityDate: daysToAdd === 1,
    priorityFee: daysToAdd === 1 ? 49 : 0,
  })),
);

/** A cart of 700 pesos from each supplier. */
const useSampleCart = () => {
  useEffect(() => {
    updateDataContext({ merchants: [supplier, withFee] });
    dispatch(updateFeatureFlags({ featureFlags: { [featureFlagKeys.SIMPLIFY_ORDERING]: true } }));
    dispatch(setClusterDeliveryDays([1, 3, 5]));
    const { withCoins: productInfo } = sampleProducts;
    const line = (merchant_id: string) => ({ quantity: 1, amount: 700, merchant_id, productInfo });
    dispatch(addToCart({ one: line('1'), two: line('2') } as never));
    return () => {
      updateDataContext({ merchants: [] });
      dispatch(updateFeatureFlags({ featureFlags: {} }));
      dispatch(removeFromCart({ productId: 'one' }));
      dispatch(removeFromCart({ productId: 'two' }));
    };
  }, []);
};

const callout = { cartData: { amountNoShippingFee: 700 }, mainText: noteTexts.ADD };

/** The components that tell the owner about deliveries, before and during an order. */
export const Deliveries = () => {
  useSampleCart();
  const [chosen, setChosen] = useState('1');
  const sheet = useRef<BottomSheet>(null);
  return (
    <>
      <Sample name="MerchantDeliveryDatesCard">
        <MerchantDeliveryDatesCard merchant={supplier} />
        <MerchantDeliveryDatesCard merchant={withFee} />
      </Sample>
      <Sample name="MOQCheckout, MOQFreeDelivery">
        <MOQCheckout
          {...callout}
          merchant={supplier}
          subText={noteTexts.FROM_THIS_MERCHANT_TO_CHECKOUT}
          buttonLabel={noteTexts.ADD}
        />
        <MOQFreeDelivery {...callout} merchant={withFee} subText={noteTexts.GET_FREE_DELIVERY} />
      </Sample>
      <Sample name="NonZTDeliveryNote, OrderDeliveryDateError">
        <NonZTDeliveryNote
          minOrderAmount={1000}
          cartAmount={780}
          amountNoShippingFee={700}
          merchantId="2"
          hasError={false}
          screenName="Gallery"
        />
        {Object.values(ORDER_DELIVERY_DATE_ERROR_TYPES).map((type) => (
          <OrderDeliveryDateError
            key={type}
            isVisible
            type={type}
            storeMinOrderAmount={1500}
            allowedCheckoutAmount={500}
          />
        ))}
      </Sample>
      <Sample name="DeliveryDateItem">
        <DeliveryDateItem item={{ ...dates[0]!, selected: true }} isPriorityFeeFlow />
        {dates.slice(1).map((item) => (
          <DeliveryDateItem
            key={item.date}
            item={item}
            merchantWithExistingOrder
            cartTotalAmount={700}
            minOrderAmount={1000}
          />
        ))}
      </Sample>
      <Sample name="DateOption">
        {['1', '2'].map((id) => (
          <DateOption
            key={id}
            isSelected={chosen === id}
            onPress={(option) => setChosen(option.id)}
            dateOption={{ id, title: `Option ${id}`, subtitle: 'Libre', radioOnLeft: id === '1' }}
          />
        ))}
        <DateOption
          dateOption={{ id: '3', title: 'Option 3', isDisabled: true, asLeftIcon: true, FAIconName: 'truck' }}
        />
      </Sample>
      <Sample name="DeliveryDatesBottomSheet">
        <LargeButton label="Dates" onPress={() => showBottomSheetByRef(sheet)} />
      </Sample>
      <DeliveryDatesBottomSheet
        sheetRef={sheet}
        merchantId="1"
        hasMetCheckoutMOQ
        merchantPayload={{ deliveryDates: dates }}
        screenName="Gallery"
      />
      <Sample name="DeliveryOrderFrom">
        <DeliveryOrderFrom merchant={supplier} />
      </Sample>
      <Sample name="DeliveryDatesSheet">
        <View style={{ height: 560 }}>
          <DeliveryDatesSheet merchant={supplier} deliveryDates={dates} />
        </View>
      </Sample>
      <Sample name="ReturnBanner: a picture">
        <ReturnBanner isNextActionNudge screenName="Gallery" />
      </Sample>
    </>
  );
};
