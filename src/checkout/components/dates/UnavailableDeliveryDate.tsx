import { click_popup_button } from '@/analytics/events/popups';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { testIds } from '@/checkout/testIds';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { useViewPopup } from '@/ui/modals/useViewPopup';

interface UnavailableDeliveryDateProps {
  selectedDate?: string;
  visible?: boolean;
  onCloseModal: () => void;
  screenName?: string;
}

const popup_name = popUpNames.DeliveryDateUnavailablePopup;

export const UnavailableDeliveryDate = ({
  selectedDate,
  visible = false,
  onCloseModal,
  screenName,
}: UnavailableDeliveryDateProps) => {
  useViewPopup(visible, () => ({ popup_name, current_screen_name: screenNames.OrderDashBoardActivity }));
  const chooseAnother = () => {
    click_popup_button({
      parameters: { popup_name, 'Button Name': ButtonNames.PUMILI_BAGONG_DEVDATE, current_screen_name: screenName },
    });
    onCloseModal();
  };
  return (
    <Dialog
      isDark
      isVisible={visible}
      onCloseModal={null}
      onRequestClose={onCloseModal}
      width="90%"
      picture={<ZTIcons icon={illustrationNames.TRACKING} />}
      title={texts.PASENSYA_NA_TOVRANI}
      message={`${texts.DELIVERY_DATE_IS_AVAILABLE_FOR} ${formatDate(selectedDate, dateFormats.ddddMMMD)}`}
      primary={{ label: texts.PUMILI_NG_BAGONG_DELIVERY_DATE, onPress: chooseAnother }}
      testID={testIds.UNAVAILABLE_DELIVERY_DATE}
    />
  );
};
