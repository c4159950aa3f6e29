import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { navigate } from '@/core/navigation';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch, read } from '@/core/state/store';
import {
  DELDATE_RESERVATION_EXPIRED_ALLOWED_SCREENS,
  DELDATE_RESERVE_ALLOWED_SCREENS,
  DELDATE_URGENT_MARK_ALLOWED_SCREENS,
} from '@/goods/rules/deliveryDateConstants';
import { myCartSlice, removeReservedDeliveryDate } from '@/goods/state/myCartSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { DeliveryDateReservationUrgentModal } from './DeliveryDateReservationUrgentModal';
import { DeliveryReservationExpiredModal } from './DeliveryReservationExpiredModal';
import { ReserveDeliverySelectionModal } from './ReserveDeliverySelectionModal';
import { useReservationClock } from './useReservationClock';

const {
  DELIVERY_DATE_RESERVATION_EXPIRED,
  DELIVERY_DATE_RESERVATION_URGENT,
  SHOW_DELIVERY_DATE_RESERVATION_BOTTOMSHEET,
} = appEventChannels;

/** Lets owners reserve delivery dates, if the feature flag is on and no voucher for a quick checkout is offered. */
export const DeliveryReservationModalListenerWrapper = () => {
  const isDoneFetching = useSelector(vouchersSlice.selectors.isDoneFetching);
  // Before the cart is loaded, the app can't know whether the cart has earned a voucher.
  const isCartLoading = useSelector(myCartSlice.selectors.isCartLoading);
  const hasVoucher = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher) !== null;
  const [isOn, setOn] = useState(false);
  const [isPossible] = useState(() => isFlagEnabled(featureFlagKeys.IS_RESERVATION_MODEL_ENABLED));
  useEffect(() => {
    if (!isPossible || hasVoucher) {
      dispatch(removeReservedDeliveryDate());
      setOn(false);
    } else if (isDoneFetching && !isCartLoading) setOn(true);
  }, [isPossible, hasVoucher, isDoneFetching, isCartLoading]);
  return isOn ? <DeliveryReservationModalListener /> : null;
};

/** An ended reservation that the owner doesn't know about yet. */
interface Expiry {
  merchantId: unknown;
  /**
   * True if the cart had goods of the reservation's supplier when the reservation ended. If the cart has none of them
   * later, the owner has ordered or removed them, and doesn't need to hear about the reservation.
   */
  hadGoods: boolean;
}

const hasGoodsOf = (merchantId: unknown) =>
  Object.values(read(myCartSlice.selectors.objProductList)).some(
    ({ productInfo }) => productInfo.merchant_id === merchantId,
  );

/**
 * Offers to reserve a delivery date. Later, it tells the owner that the reservation ends soon or has ended. It appears
 * only on the screens where owners buy.
 */
export const DeliveryReservationModalListener = () => {
  const reservation = useReservationClock();
  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  const reservedDate = reservation?.reservedDeliveryDate.date;
  const [shown, setShown] = useState<'sheet' | 'urgent' | 'expired' | 'expiredWithoutGoods'>();
  const marks = useRef({
    wasOffered: Boolean(reservedDate),
    wasUrgent: false,
    expired: undefined as Expiry | undefined,
  });
  const close = () => setShown(undefined);

  const openSheet = () => {
    Object.assign(marks.current, { wasOffered: true, wasUrgent: false, expired: undefined });
    setShown('sheet');
  };
  const tellExpiry = () => {
    const { expired } = marks.current;
    if (!expired || !DELDATE_RESERVATION_EXPIRED_ALLOWED_SCREENS.includes(currentScreen)) return;
    marks.current.expired = undefined;
    if (hasGoodsOf(expired.merchantId)) setShown('expired');
    else if (!expired.hadGoods) setShown('expiredWithoutGoods');
  };

  useAppEventListener({
    eventName: DELIVERY_DATE_RESERVATION_EXPIRED,
    callBack: (merchantId) => {
      marks.current.expired = { merchantId, hadGoods: hasGoodsOf(merchantId) };
      close();
      tellExpiry();
    },
  });
  useAppEventListener({
    eventName: DELIVERY_DATE_RESERVATION_URGENT,
    callBack: () => {
      if (marks.current.wasUrgent || !DELDATE_URGENT_MARK_ALLOWED_SCREENS.includes(currentScreen)) return;
      marks.current.wasUrgent = true;
      setShown('urgent');
    },
  });
  useAppEventListener({
    eventName: SHOW_DELIVERY_DATE_RESERVATION_BOTTOMSHEET,
    callBack: () => {
      if (DELDATE_RESERVE_ALLOWED_SCREENS.includes(currentScreen)) openSheet();
    },
  });
  useEffect(() => {
    tellExpiry();
    const { wasOffered, wasUrgent, expired } = marks.current;
    const isDue = !reservedDate && !wasOffered && !wasUrgent && !expired;
    if (isDue && DELDATE_RESERVE_ALLOWED_SCREENS.includes(currentScreen)) openSheet();
  }, [reservedDate, currentScreen]);

  if (shown === 'expired' || shown === 'expiredWithoutGoods') {
    return (
      <DeliveryReservationExpiredModal
        screenName={currentScreen}
        hasGoods={shown === 'expired'}
        onClose={close}
        onPickAgain={openSheet}
      />
    );
  }
  if (shown === 'urgent' && reservedDate) {
    return (
      <DeliveryDateReservationUrgentModal
        reservedDeliveryDate={reservedDate}
        screenName={currentScreen}
        onClose={close}
        onCheckout={() => {
          close();
          navigate('Cart', { screen: 'OrderHome' });
        }}
      />
    );
  }
  return shown === 'sheet' ? <ReserveDeliverySelectionModal screenName={currentScreen} onClose={close} /> : null;
};
