import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { screenTexts as texts } from '@/cart/screenTexts';
import {
  checkoutSlice,
  setShowCartFlashMessage,
  setShowCartFlashMessageDescription,
  setShowCartFlashMessageTitle,
} from '@/checkout/state/checkoutSlice';
import { dispatch, read } from '@/core/state/store';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

const close = () => {
  dispatch(setShowCartFlashMessage(false));
  dispatch(setShowCartFlashMessageDescription(true));
  // The words stay until the banner has gone.
  setTimeout(() => {
    if (!read(checkoutSlice.selectors.showCartFlashMessage)) dispatch(setShowCartFlashMessageTitle(''));
  }, 500);
};

/** What has just been added to the cart from elsewhere. */
export const CartFlashMessage = () => {
  const { showCartFlashMessage, showCartFlashMessageTitle, showCartFlashMessageDescription } = useSelector(
    checkoutSlice.selectors.all,
  );
  useEffect(() => close, []);
  return (
    <ZTFlashMessage
      title={showCartFlashMessageTitle}
      message={showCartFlashMessageDescription ? texts.ADDED_TO_YOUR_ORDER : undefined}
      show={showCartFlashMessage}
      autoClose
      onClose={close}
    />
  );
};
