import { confirm_eserv_order } from '@/analytics/events/eservices';
import { setTTIStartTime } from '@/analytics/timing';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate } from '@/core/navigation';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { confirmedFields } from '@/eservices/load/rules/chosenProduct';

interface Agreed {
  screenName: string;
  useCase: string;
  /** How the owner came to this sale, for events. */
  state?: string;
  fromQuickLoad?: boolean;
  quickAccessState?: string;
}

/** In milliseconds. The sheet needs this time to close. */
const pause = 400;

/** Opens the payment after the owner has confirmed the sale. */
export const openSalePayment = async ({ screenName, useCase, state, ...params }: Agreed) => {
  const purchase = currentPurchase();
  confirm_eserv_order({
    parameters: {
      use_case: useCase,
      provider: purchase.selectedMerchant?.name,
      current_screen_name: screenName,
      state,
      order_details: roundNumberToTwoDecimals(purchase.amount),
    },
  });
  changePurchase(confirmedFields(purchase));
  await new Promise((resolve) => setTimeout(resolve, pause));
  setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
  navigate('PaymentDetailsStack', { screen: 'PaymentDetails', ...params });
};
