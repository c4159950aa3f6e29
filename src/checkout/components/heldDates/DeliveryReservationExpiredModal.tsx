import { useEffect } from 'react';
import { expired_del_date_reservation } from '@/analytics/events/orders';
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { ReservationDialog } from './ReservationDialog';

interface ExpiredModalProps {
  screenName: string;
  /** True if the cart still has goods of the supplier. */
  hasGoods: boolean;
  onClose: () => void;
  onPickAgain: () => void;
}

export const DeliveryReservationExpiredModal = ({ screenName, hasGoods, onClose, onPickAgain }: ExpiredModalProps) => {
  useEffect(() => {
    expired_del_date_reservation({ parameters: { current_screen_name: screenName } });
  }, []);
  return (
    <ReservationDialog
      popup_name={popUpNames.DEL_DATE_RESERVATION_EXPIRED}
      screenName={screenName}
      title={texts.RESERVED_DELIVERY_SLOT_EXPIRED}
      message={hasGoods ? texts.RESERVED_DELIVERY_SLOT_EXPIRED_DESCRIPTION : texts.CAN_CHOOSE_AGAIN}
      primary={{
        label: texts.CHOOSE_DELIVERY_SLOT_AGAIN,
        button_name: ButtonNames.RESERVE_NEW_DATE,
        onPress: onPickAgain,
      }}
      secondary={{ label: appStrings.MAYBE_LATER, button_name: ButtonNames.SKIP_RESERVATION, onPress: onClose }}
    />
  );
};
