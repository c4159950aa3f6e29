import { useMemo, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { NextActionNudgeMultiOrderSuccess } from '@/checkout/components/NextActionNudgeMultiOrderSuccess';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { EServicesBanner, useEServicesBanner } from '@/checkout/components/success/EServicesBanner';
import { NextActionNudgeOrderSuccess } from '@/checkout/components/success/NextActionNudgeOrderSuccess';
import { NextStep } from '@/checkout/components/success/NextStep';
import { useOrderFollowUp } from '@/checkout/components/success/useOrderFollowUp';
import {
  leaveForCatalog,
  leaveForHome,
  onTrackOrder,
  openNextCart,
  openOrders,
  openServices,
} from '@/checkout/components/success/waysOn';
import { ShipperTopUpResult } from '@/checkout/components/topUp/ShipperTopUpOffer';
import { useShipperTopUp } from '@/checkout/components/topUp/useShipperTopUp';
import { resultTexts } from '@/checkout/resultTexts';
import { successTexts as texts } from '@/checkout/successTexts';
import { testIds } from '@/checkout/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appEventChannels, useAppEventListener } from '@/core/events';
import type { ScreenProps } from '@/core/feature';
import type { Screens } from '@/core/routes';
import { useShared } from '@/core/state/sharedContext';
import { toShortDate } from '@/core/values/dates';
import { remainingCarts } from '@/goods/rules/cart/remainingCarts';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const ids = testIds.ORDER_SUCCESS_SCREEN;
const close = { iconName: iconNames.CLOSE };

/**
 * The delivery date on which the rider can also collect cash for coins. Only the riders of the app's maker do this. If
 * there are several orders, it is the date of the first order that they deliver.
 */
const riderDate = ({ orderPayload, isZentaro = true, selectedDeliveryDate }: Screens['OrderSuccess']) => {
  if (!orderPayload) return isZentaro ? selectedDeliveryDate : undefined;
  return orderPayload.find(isZentaroFulFillment)?.deliveryDates.find(({ selected }) => selected)?.date;
};

/** The texts above the orders, and the main button. */
const planOf = ({ orderPayload, orderData, response, selectedDeliveryDate }: Screens['OrderSuccess']) => {
  const day = toShortDate(selectedDeliveryDate);
  if (!orderPayload?.length) {
    return {
      title: texts.ORDER_PLACED,
      description: day && texts.IT_ARRIVES_ON,
      emphasis: day,
      main: { label: texts.TRACK_ORDER, onPress: () => onTrackOrder(orderData ?? response) },
    };
  }
  const [{ name = '' } = {}, ...others] = orderPayload;
  return {
    title: texts.SALAMAT_TOVRANI,
    description: texts.CONFIRMING_ORDER_FROM_LINE_BREAK,
    emphasis: others.length ? texts.OUR_PARTNERS : name,
    main: { label: resultTexts.GO_TO_MY_ORDERS, onPress: openOrders },
  };
};

/** The success screen of every placed order. */
const OrderSuccess = ({ route: { params: order } }: ScreenProps<'OrderSuccess'>) => {
  const deliveryDate = riderDate(order);
  const hasRider = Boolean(deliveryDate);
  useOrderFollowUp(order, hasRider);
  const topUp = useShipperTopUp(deliveryDate);
  const page = useRef<ScrollView>(null);
  // The offer is at the end of the page. It may appear only after this event.
  useAppEventListener({
    eventName: appEventChannels.SHOW_RIDER_TOP_UP,
    callBack: () => setTimeout(() => page.current?.scrollToEnd()),
  });
  const banner = useEServicesBanner(order.merchantId);
  const cart = useSelector(myCartSlice.selectors.objProductList);
  const merchants = useShared(DataContext, (data) => data.merchants);
  const [nextCart] = useMemo(() => remainingCarts(cart, merchants), [cart, merchants]);

  const { main, ...plan } = planOf(order);
  return (
    <ResultFrame
      {...plan}
      reference={order.reference}
      page={page}
      onPressBack={order.orderPayload?.length ? leaveForCatalog : leaveForHome}
      screenName={screenNames.OrderCompleteActivity}
      backIcon={close}
      image={illustrationNames.DELIVERED}
      foot={
        <>
          <LargeButton {...main} buttonTestID={ids.TRACK} />
          {nextCart && (
            <LargeButton
              isPlain
              label={texts.ORDER_NEXT(nextCart.name ?? '')}
              onPress={() => openNextCart(nextCart)}
              buttonTestID={ids.NEXT_CART}
            />
          )}
        </>
      }
      testID={ids.PREFIX}
    >
      {order.orderPayload && (
        <NextActionNudgeMultiOrderSuccess orderPayload={order.orderPayload} response={order.response} />
      )}
      {order.productsInOrder && <NextActionNudgeOrderSuccess order={order} />}
      <NextStep topUp={topUp} hasRider={hasRider}>
        {banner && !order.orderPayload && (
          <EServicesBanner banner={banner} onPress={openServices} isHeld={topUp.hasBegun || nextCart !== undefined} />
        )}
      </NextStep>
      <ShipperTopUpResult topUp={topUp} />
    </ResultFrame>
  );
};

export default OrderSuccess;
