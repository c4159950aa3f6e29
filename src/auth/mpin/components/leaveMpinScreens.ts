import { type Navigation, navigate } from '@/core/navigation';

/** Goes back to the screen that opened the MPIN screens. If a payment waits there, it asks for its proof again. */
export const leaveMpinScreens = (navigation: Navigation) => {
  // On the first MPIN screen, the outer stack would handle `popToTop` and go home.
  if (navigation.getState().index > 0) navigation.popToTop();
  navigation.goBack();
};

/** Goes back to the account's details, even if another screen opened the MPIN screens. */
export const returnToAccountDetails = (navigation: Navigation) => {
  leaveMpinScreens(navigation);
  navigate('MyAccountDetails');
};
