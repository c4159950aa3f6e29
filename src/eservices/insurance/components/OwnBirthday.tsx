import { type ComponentProps, useState } from 'react';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { formatDate } from '@/core/values/dates';
import { isInsurableAge } from '@/eservices/insurance/rules/registrationAnswers';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { Datepicker } from './Datepicker';

const current_screen_name = screenNames.InsuranceFlow.DOBActivity;
const popup_name = popUpNames.InsuranceAgeLimitError;

/**
 * The field for the owner's birthday. If the owner chooses a day that makes them too young or too old for the
 * insurance, a dialog says so, and the field keeps the earlier birthday.
 */
export const OwnBirthday = (props: ComponentProps<typeof Datepicker>) => {
  const [isRefused, setRefused] = useState(false);
  const accept = (date: Date) => {
    if (isInsurableAge(formatDate(date))) return props.onChange(date);
    view_popup({ parameters: { popup_name: 'inElgible Birthday Pop Up', current_screen_name } });
    setRefused(true);
  };
  const close = () => {
    click_popup_button({ parameters: { popup_name, popup_button_type: 'Close Pop Up', current_screen_name } });
    close_popup({ parameters: { popup_name, current_screen_name } });
    setRefused(false);
  };
  return (
    <>
      <Datepicker {...props} onChange={accept} />
      <Dialog
        isDark
        isVisible={isRefused}
        onCloseModal={null}
        onRequestClose={close}
        picture={<ZTIcons icon={illustrationNames.FAILED} />}
        title={texts.AGE_NOT_ALLOWED}
        message={texts.AGE_LIMITS}
        primary={{ label: appStrings.BACK, onPress: close, buttonTestID: 'insurance-age-btn' }}
      />
    </>
  );
};
