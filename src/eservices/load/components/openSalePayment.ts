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
  /** How events call the way by which the owner came. */
  state?: string;
  fromQuickLoad?: boolean;
  quickAccessState?: string;
}

/** In milliseconds: the sheet has gone by then. */
const pause = 400;

/** The owner has agreed to what is sold: opens its payment. */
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
