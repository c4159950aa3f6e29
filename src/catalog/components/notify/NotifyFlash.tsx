import { useState } from 'react';
import { texts } from '@/catalog/texts';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { ZTFlashMessage } from '@/ui/components/ZTFlashMessage';

/** Tells at the foot of a screen that the owner will hear when a product is back. */
export const NotifyFlash = () => {
  const [isShown, setIsShown] = useState(false);
  useAppEventListener({ eventName: appEventChannels.ON_NOTIFY_ME_BUTTON_TAP, callBack: () => setIsShown(true) });
  return <ZTFlashMessage title={texts.NOTIFY_FLASH_MSG} show={isShown} autoClose onClose={() => setIsShown(false)} />;
};
