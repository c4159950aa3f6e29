import { type Navigation, navigate } from '@/core/navigation';
import { dispatch } from '@/core/store';
import { transaction } from '@/services/state/transactionSlice';

/** Back to the screen from which the MPIN screens were opened. */
const leaveMpinScreens = (navigation: Navigation) => {
  // On its first screen the stack leaves this to the one around it, which would go home.
  if (navigation.getState().index > 0) navigation.popToTop();
  navigation.goBack();
};

/** Back to the account's details, wherever the MPIN was set or changed from. */
export const returnToAccountDetails = (navigation: Navigation) => {
  leaveMpinScreens(navigation);
  navigate('MyAccountDetails');
};

/** Back to a payment that waits for its proof, and asks for it again. */
export const returnToHeldPayment = (navigation: Navigation) => {
  leaveMpinScreens(navigation);
  dispatch(transaction({ isAuthorizeTransaction: true }));
};
