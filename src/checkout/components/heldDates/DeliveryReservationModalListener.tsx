import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { navigate } from '@/core/navigation';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch } from '@/core/state/store';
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

/** Dates can be reserved while that is switched on and no checkout voucher asks for an order of its own. */
export const DeliveryReservationModalListenerWrapper = () => {
  const isDoneFetching = useSelector(vouchersSlice.selectors.isDoneFetching);
  // Until the cart is there, nobody knows whether it has earned a voucher.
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

/** Offers to reserve a delivery date, once, and tells when its time runs out, on the screens where owners buy. */
export const DeliveryReservationModalListener = () => {
  const reservation = useReservationClock();
  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  const reservedDate = reservation?.reservedDeliveryDate.date;
  const [shown, setShown] = useState<'sheet' | 'urgent' | 'expired'>();
  const marks = useRef({ wasOffered: Boolean(reservedDate), wasUrgent: false, isExpiryPending: false });
  const close = () => setShown(undefined);

  const openSheet = () => {
    Object.assign(marks.current, { wasOffered: true, wasUrgent: false, isExpiryPending: false });
    setShown('sheet');
  };
  const tellExpiry = () => {
    if (!marks.current.isExpiryPending || !DELDATE_RESERVATION_EXPIRED_ALLOWED_SCREENS.includes(currentScreen)) return;
    marks.current.isExpiryPending = false;
    setShown('expired');
  };

  useAppEventListener({
    eventName: DELIVERY_DATE_RESERVATION_EXPIRED,
    callBack: () => {
      marks.current.isExpiryPending = true;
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
    const { wasOffered, wasUrgent, isExpiryPending } = marks.current;
    const isDue = !reservedDate && !wasOffered && !wasUrgent && !isExpiryPending;
    if (isDue && DELDATE_RESERVE_ALLOWED_SCREENS.includes(currentScreen)) openSheet();
  }, [reservedDate, currentScreen]);

  if (shown === 'expired') {
    return <DeliveryReservationExpiredModal screenName={currentScreen} onClose={close} onPickAgain={openSheet} />;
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
