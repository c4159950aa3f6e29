import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { LedraBillRecord } from '@/contract/records/credit';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { billPurchase } from '@/credit/bills/rules/billPurchase';
import { openBankPage } from '@/eservices/payment/components/endings';
import { billLeftAtBank } from '@/eservices/payment/requests/creditBills';

/**
 * Opens the screen where the owner pays a bill. If the owner has already begun to pay the bill at a bank, the bank's
 * page opens again.
 */
export const payBill = (bill: LedraBillRecord, current_screen_name: string) => {
  click_button({ parameters: { 'Button Name': ButtonNames.PAY_LEDRA_BILL, current_screen_name } });
  setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
  const left = billLeftAtBank(bill);
  dispatch(startPurchase({ ...billPurchase(bill), reference: left?.reference }));
  if (left?.details?.bankPage) {
    const { bankPage, bill: paid } = left.details;
    const status = TRANSACTION_STATUS.PROCESSING;
    return openBankPage(bankPage, { ...paid, billId: bill.id, amount: left.amount, status });
  }
  navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
};
