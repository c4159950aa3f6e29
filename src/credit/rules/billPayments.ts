import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
import type { BillPayment } from '@/contract/records/credit';
import { STATUS_TYPES, TRANSACTION_STATUS } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { texts } from '@/credit/texts';

const { SUCCESSFUL, FAILURE, PROCESSING, ORDER_NOT_PROCESSED } = TRANSACTION_STATUS;

/**
 * Despite its name, this function changes nothing. It returns the status that the app shows for a bill's payment. If
 * the app doesn't know the service's status, it shows the payment as processing.
 */
export const setLedraPaymentStatus = (status?: string) => {
  if (isLedraPaymentSuccess(status)) return SUCCESSFUL;
  if (status === STATUS_TYPES.FAILED || status === STATUS_TYPES.COMPLETED_ERROR) return FAILURE;
  return status === ORDER_NOT_PROCESSED ? ORDER_NOT_PROCESSED : PROCESSING;
};

export const isLedraPaymentSuccess = (status?: string) =>
  status === STATUS_TYPES.SUCCESS || status === STATUS_TYPES.COMPLETED_SUCCESS;

/** True if the bank hasn't confirmed the payment yet. */
export const isLedraPaymentPending = ({ success }: BillPayment = {}) =>
  (success ?? []).some(
    ({ total_paid_amount, status }) => toNumber(total_paid_amount) !== 0 && status === PAYMENT_CONFIRMATION_PENDING,
  );

/** True if only a part of the amount was paid. */
export const isLedraPartiallyCleared = ({ amount, total_paid_amount }: BillPayment = {}) =>
  toNumber(total_paid_amount) > 0 && toNumber(total_paid_amount) < toNumber(amount);

interface PaidBill {
  status?: string;
  paymentMethod?: string;
  billId?: number | string;
  amount?: number | string;
}

/** The rows with the details of a bill's payment. */
export const getLedraStatusTexts = ({ status, paymentMethod = '', billId, amount }: PaidBill) => [
  { header: appStrings.DATE, message: formatDate(new Date(), dateFormats.LL) },
  { header: status === FAILURE ? appStrings.AMOUNT : appStrings.TOTAL_PAYMENT, message: getFormattedPesos(amount) },
  { header: appStrings.PAYMENT_METHOD_CAPITAL, message: paymentMethod },
  {
    header: texts.BILL_NUMBER,
    message: toNumber(billId) > 0 ? String(billId) : texts.CURRENT_BILL,
  },
];
