import { type Navigation, navigate } from '@/core/navigation';

/** Back to the screen from which the MPIN screens were opened. A payment that waited there asks for its proof again. */
export const leaveMpinScreens = (navigation: Navigation) => {
  // On its first screen the stack leaves this to the one around it, which would go home.
  if (navigation.getState().index > 0) navigation.popToTop();
  navigation.goBack();
};

/** Back to the account's details, wherever the MPIN was set or changed from. */
export const returnToAccountDetails = (navigation: Navigation) => {
  leaveMpinScreens(navigation);
  navigate('MyAccountDetails');
};
