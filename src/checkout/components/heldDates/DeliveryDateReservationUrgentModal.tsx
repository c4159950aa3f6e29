import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { ReservationDialog } from './ReservationDialog';

interface UrgentModalProps {
  reservedDeliveryDate: string;
  screenName: string;
  onCheckout: () => void;
  onClose: () => void;
}

/** Warns the owner that the reservation of a delivery date ends soon. */
export const DeliveryDateReservationUrgentModal = ({
  reservedDeliveryDate,
  screenName,
  onCheckout,
  onClose,
}: UrgentModalProps) => (
  <ReservationDialog
    popup_name={popUpNames.DEL_DATE_RESERVATION_EXTEND}
    screenName={screenName}
    title={texts.DELIVERY_RESERVATION_URGENT_MODAL_TITLE(formatDate(reservedDeliveryDate, dateFormats.MMMMDD))}
    message={texts.DELIVERY_RESERVATION_URGENT_MODAL_DESCRIPTION}
    primary={{
      label: texts.CHECKOUT_NOW,
      button_name: ButtonNames.DEL_DATE_RESERVATION_CHECKOUT,
      onPress: onCheckout,
    }}
    secondary={{ label: appStrings.CLOSE, button_name: ButtonNames.CLOSE, onPress: onClose }}
  />
);
