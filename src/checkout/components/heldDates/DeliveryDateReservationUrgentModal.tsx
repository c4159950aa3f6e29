import { useEffect } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { popUpNames } from '@/contract/analyticsNames';
import { ButtonNames } from '@/contract/buttonNames';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/dateFormats';
import { formatDate } from '@/core/dates';
import { Dialog } from '@/ui/modals/Dialog';

interface UrgentModalProps {
  reservedDeliveryDate: string;
  screenName: string;
  onCheckout: () => void;
  onClose: () => void;
}

const popup_name = popUpNames.DEL_DATE_RESERVATION_EXTEND;

/** The time of a reserved delivery date is nearly over. */
export const DeliveryDateReservationUrgentModal = ({
  reservedDeliveryDate,
  screenName,
  onCheckout,
  onClose,
}: UrgentModalProps) => {
  useEffect(() => {
    view_popup({ parameters: { popup_name, current_screen_name: screenName } });
  }, []);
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
      title={texts.DELIVERY_RESERVATION_URGENT_MODAL_TITLE(formatDate(reservedDeliveryDate, dateFormats.MMMMDD))}
      message={texts.DELIVERY_RESERVATION_URGENT_MODAL_DESCRIPTION}
      primary={{
        label: texts.CHECKOUT_NOW,
        onPress: button(ButtonNames.DEL_DATE_RESERVATION_CHECKOUT, onCheckout),
      }}
      secondary={{ label: appStrings.CLOSE, onPress: button(ButtonNames.CLOSE, onClose) }}
    />
  );
};
