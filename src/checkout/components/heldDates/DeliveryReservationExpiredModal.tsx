import { useEffect } from 'react';
import { expired_del_date_reservation } from '@/analytics/events/orders';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { popUpNames } from '@/contract/analyticsNames';
import { ButtonNames } from '@/contract/buttonNames';
import { Dialog } from '@/ui/modals/Dialog';

interface ExpiredModalProps {
  screenName: string;
  onClose: () => void;
  onPickAgain: () => void;
}

const popup_name = popUpNames.DEL_DATE_RESERVATION_EXPIRED;

/** The time of a reserved delivery date has run out. */
export const DeliveryReservationExpiredModal = ({ screenName, onClose, onPickAgain }: ExpiredModalProps) => {
  useEffect(() => {
    expired_del_date_reservation({ parameters: { current_screen_name: screenName } });
    view_popup({ parameters: { popup_name, current_screen_name: screenName } });
  }, [screenName]);
  const button = (button_name: string, act: () => void) => () => {
    click_popup_button({ parameters: { popup_name, button_name, current_screen_name: screenName } });
    act();
  };
  return (
    <Dialog
      isDark
      isVisible
      width="85%"
      onCloseModal={null}
      title={texts.RESERVED_DELIVERY_SLOT_EXPIRED}
      message={texts.RESERVED_DELIVERY_SLOT_EXPIRED_DESCRIPTION}
      primary={{
        label: texts.CHOOSE_DELIVERY_SLOT_AGAIN,
        onPress: button(ButtonNames.RESERVE_NEW_DATE, onPickAgain),
      }}
      secondary={{ label: texts.MAYBE_LATER, onPress: button(ButtonNames.SKIP_RESERVATION, onClose) }}
    />
  );
};
