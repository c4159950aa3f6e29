import { useEffect } from 'react';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { openActivationPage } from '@/eservices/components/tap/openActivationPage';
import {
  runClosePopUpEvent,
  runPopUpButtonClickEvent,
  runViewPopUpEvent,
} from '@/eservices/components/tap/popupEvents';
import { tapTexts as texts } from '@/eservices/tapTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';

const popup = popUpNames.ServiceItemNotActivated;
const screenName = screenNames.EServicesHome;

/** Explains how the store can take bill payments. If the owner closes it, the list of billers still opens. */
export const ActivateBillsModal = ({ onClose }: { onClose: (isLeaving: boolean) => void }) => {
  useEffect(() => runViewPopUpEvent(popup, screenName), []);
  const close = () => {
    runClosePopUpEvent(popup, screenName);
    onClose(false);
  };
  const learn = () => {
    runPopUpButtonClickEvent(popup, 'PRIMARY', screenName);
    onClose(true);
    openActivationPage();
  };
  return (
    <Dialog
      onCloseModal={close}
      picture={<ZTIcons icon={illustrationNames.UNLOCK} />}
      title={texts.ACTIVATE_KALYO_PLUS}
      message={texts.BILLS_NOT_ACTIVATED}
      primary={{ label: appStrings.LEARN_MORE, onPress: learn }}
      secondary={{ label: appStrings.CLOSE, onPress: close }}
      testID="activate-bills"
    />
  );
};
