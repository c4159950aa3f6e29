import { useState } from 'react';
import { texts } from '@/catalog/stockTexts';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { useIsScreenFocused } from '@/core/screenFocus';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

/** Confirms at the bottom of a screen that the owner will get a message when a product is back. */
export const NotifyFlash = () => {
  const isFocused = useIsScreenFocused();
  const [isShown, setIsShown] = useState(false);
  useAppEventListener({
    eventName: appEventChannels.ON_NOTIFY_ME_BUTTON_TAP,
    callBack: () => setIsShown(isFocused),
  });
  return (
    <ZTFlashMessage
      show={isShown}
      autoClose
      delay={2500}
      title={texts.WAIT_KA_LANG_TOVRANI}
      message={texts.NOTIFY_FLASH_MSG}
      numberOfLines={2}
      onClose={() => setIsShown(false)}
    />
  );
};
