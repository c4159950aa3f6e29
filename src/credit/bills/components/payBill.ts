import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/buttonNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import { storageKeys } from '@/contract/storageKeys';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/store';
import { billPurchase } from '@/credit/bills/rules/billPurchase';

/** Leads to the ways to pay a bill. */
export const payBill = (bill: LedraBillRecord, current_screen_name: string) => {
  click_button({ parameters: { 'Button Name': ButtonNames.PAY_LEDRA_BILL, current_screen_name } });
  setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
  dispatch(startPurchase(billPurchase(bill)));
  navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
};
