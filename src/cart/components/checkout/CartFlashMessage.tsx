import { useEffect } from 'react';
import { screenTexts as texts } from '@/cart/screenTexts';
import { checkoutSlice, useCheckoutReducer } from '@/checkout/state/checkoutSlice';
import { read } from '@/core/state/store';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

/** What has just been added to the cart from elsewhere. */
export const CartFlashMessage = () => {
  const { state, actions } = useCheckoutReducer();
  const close = () => {
    actions.setShowCartFlashMessage(false);
    actions.setShowCartFlashMessageDescription(true);
    // The words stay until the banner has gone.
    setTimeout(() => {
      if (!read(checkoutSlice.selectors.showCartFlashMessage)) actions.setShowCartFlashMessageTitle('');
    }, 500);
  };
  useEffect(() => close, []);
  return (
    <ZTFlashMessage
      title={state.showCartFlashMessageTitle}
      message={state.showCartFlashMessageDescription ? texts.ADDED_TO_YOUR_ORDER : undefined}
      show={state.showCartFlashMessage}
      onClose={close}
    />
  );
};
