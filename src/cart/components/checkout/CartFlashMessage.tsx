import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { screenTexts as texts } from '@/cart/screenTexts';
import { checkoutSlice, useCheckoutReducer } from '@/checkout/state/checkoutSlice';
import { read } from '@/core/state/store';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

const countLines = (state: object) => Object.keys(myCartSlice.selectors.objProductList(state)).length;

/**
 * Shows what another screen has just put into the cart. The message closes when the owner removes something from the
 * cart.
 */
export const CartFlashMessage = () => {
  const { state, actions } = useCheckoutReducer();
  const close = () => {
    actions.setShowCartFlashMessage(false);
    actions.setShowCartFlashMessageDescription(true);
    // Keep the text until the banner has disappeared.
    setTimeout(() => {
      if (!read(checkoutSlice.selectors.showCartFlashMessage)) actions.setShowCartFlashMessageTitle('');
    }, 500);
  };
  useEffect(() => close, []);
  const lines = useSelector(countLines);
  const linesBefore = useRef(lines);
  useEffect(() => {
    if (lines < linesBefore.current) close();
    linesBefore.current = lines;
  }, [lines]);
  return (
    <ZTFlashMessage
      title={state.showCartFlashMessageTitle}
      message={state.showCartFlashMessageDescription ? texts.ADDED_TO_YOUR_ORDER : undefined}
      show={state.showCartFlashMessage}
      onClose={close}
    />
  );
};
