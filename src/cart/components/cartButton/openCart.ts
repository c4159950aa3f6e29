import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { handleRepeatOrderRedirection, repeatOrderSlice } from '@/orders/state/repeatOrderSlice';

/** Products of an earlier order that wait to be added would be lost: the owner is asked first. */
export const openCart = () => {
  setTTIStartTime({ key: storageKeys.TTI_START_MY_CART });
  if (read(repeatOrderSlice.selectors.isRepeatOrderFlow)) {
    dispatch(handleRepeatOrderRedirection({ showRedirectionModal: true, routeToNavigate: 'Cart' }));
  } else {
    navigate('Cart', { screen: 'OrderHome' });
  }
};

/** For a screen that reports its way to the cart itself. */
export const openCartFrom = (current_screen_name: string) => () => {
  click_button({ parameters: { 'Button Name': 'Cart button', current_screen_name } });
  openCart();
};
