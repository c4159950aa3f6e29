import { type Navigation, navigate } from '@/core/navigation';

/**
 * Goes back to the screen that opened the MPIN screens. If the owner was paying, the app then asks again to verify the
 * payment.
 */
export const leaveMpinScreens = (navigation: Navigation) => {
  // If only one MPIN screen is open, `popToTop` would close the screens below it too, and show the home screen.
  if (navigation.getState().index > 0) navigation.popToTop();
  navigation.goBack();
};

/** Goes back to the account's details, even if another screen opened the MPIN screens. */
export const returnToAccountDetails = (navigation: Navigation) => {
  leaveMpinScreens(navigation);
  navigate('MyAccountDetails');
};
