import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { handleRepeatOrderRedirection, repeatOrderSlice } from '@/orders/state/repeatOrderSlice';

/**
 * Opens the cart. If the owner is choosing products of an earlier order, the app asks first, because the choice would
 * be lost.
 */
export const openCart = () => {
  setTTIStartTime({ key: storageKeys.TTI_START_MY_CART });
  if (read(repeatOrderSlice.selectors.isRepeatOrderFlow)) {
    dispatch(handleRepeatOrderRedirection({ showRedirectionModal: true, routeToNavigate: 'Cart' }));
  } else {
    navigate('Cart', { screen: 'OrderHome' });
  }
};

/** Opens the cart and reports from which screen the owner came. */
export const openCartFrom = (current_screen_name: string) => () => {
  click_button({ parameters: { 'Button Name': 'Cart button', current_screen_name } });
  openCart();
};
