import { confirm_eserv_order } from '@/analytics/events/eservices';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { openPaymentAfterSheet } from '@/eservices/components/openPaymentAfterSheet';
import { confirmedFields } from '@/eservices/load/rules/chosenProduct';

interface Agreed {
  screenName: string;
  useCase: string;
  /** How the owner came to this sale, for events. */
  state?: string;
  fromQuickLoad?: boolean;
  quickAccessState?: string;
}

/** Opens the payment after the owner has confirmed the sale. */
export const openSalePayment = ({ screenName, useCase, state, ...params }: Agreed) => {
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
  return openPaymentAfterSheet(params);
};
