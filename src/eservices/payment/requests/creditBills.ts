import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { PAYMENT_CONFIRMATION_PENDING, RUNNING_BILL_ID } from '@/contract/credit';
import { paymentModeCodes } from '@/contract/eServices';
import { restPaths } from '@/contract/paths/restPaths';
import type { LedraBillRecord } from '@/contract/records/credit';
import { STATUS_TYPES, TRANSACTION_STATUS } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { billStatus, isBillOf } from '@/credit/requests/billStatus';
import { billPayments, usedBankPages } from '@/credit/requests/outstandingBills';
import { isLedraPartiallyCleared, isLedraPaymentPending, setLedraPaymentStatus } from '@/credit/rules/billPayments';
import { transactionIds } from '@/credit/rules/transactionIds';
import type { PaidService } from '@/eservices/rules/paidService';
import { countCoins } from '@/profile/requests/userData';
import { couldArrive, longestDelay } from '@/services/payments/earlierPayments';
import { unreadResult } from '@/services/payments/unreadResults';
import {
  forgetPayment,
  keepPayment,
  knownPayments,
  type UnsettledPayment,
  unsettledPayments,
} from '@/services/payments/unsettledPayments';
import { recordFault } from '@/services/requests/requestFailure';
import { type ServiceAnswer, type ServiceBody, servicePayments } from './servicePayments';

const baseURL = envConfig.VELORA_API_BASE_URL;
const { CLEAR_CREDIT, CLEAR_OUTSTANDING_DUE, INITIATE_PAYMENT } = restPaths.MY_LEDRA;
const known: readonly unknown[] = Object.values(STATUS_TYPES);

/** The path of the request, and the field for its reference. They depend on how the owner pays the bill. */
const wayOf = ({ payment_mode, bill_id }: ServiceBody) => {
  if (payment_mode !== paymentModeCodes.TOKARA) return { path: INITIATE_PAYMENT, id: 'reference_id' };
  const isRunning = isCurrentRunningBill(String(bill_id));
  return { path: isRunning ? CLEAR_OUTSTANDING_DUE : CLEAR_CREDIT, id: 'client_order_id' };
};

/** The bank's page on which the owner completes the payment. */
export const bankPageOf = (answer?: ServiceAnswer | null) => {
  const payload = answer?.payment_service_resp?.payment_payload;
  return payload?.checkout_url ? payload : undefined;
};

/**
 * What is left to pay if the service has cleared only a part of the bill. Returns nothing while the service or a bank is
 * still at work, because the rest may be paid then, too.
 */
const amountLeft = (answer?: ServiceAnswer | null) =>
  answer &&
  isLedraPartiallyCleared(answer) &&
  !isLedraPaymentPending(answer) &&
  setLedraPaymentStatus(answer.status) !== TRANSACTION_STATUS.PROCESSING
    ? toNumber(answer.amount) - toNumber(answer.total_paid_amount)
    : undefined;

const name = billPayments;

const purchasesOf = ({ credit_transaction_ids }: ServiceBody) =>
  transactionIds(credit_transaction_ids as string[]).map(Number);

/** True if the page of a bank can't be used any more, because it is old or has failed, or because the bank has refused. */
const isPageOver = (payment: UnsettledPayment<PaidService>) =>
  !couldArrive(payment) || usedBankPages.has(String(payment.details?.bill?.billId));

/**
 * The latest payment. After a refusal, its function returns true if nothing was taken for it: the store still has the
 * coins that it had before, or this was the first attempt and through a bank, so no page of a bank has opened.
 */
let latest = { reference: '', isNothingTaken: async () => false };

export const creditBills = servicePayments({
  name,
  request: (body, reference) => {
    const { path, id } = wayOf(body);
    const isByCoins = body.payment_mode === paymentModeCodes.TOKARA;
    const isFirst = !knownPayments(name).some((payment) => payment.reference === reference);
    latest = { reference, isNothingTaken: isByCoins ? countCoins() : async () => isFirst };
    return { baseURL, path, data: { ...body, [id]: reference } };
  },
  /** Loads the bills to find out whether this one was paid. If not, it can be paid under the same reference. */
  lookUp: async (payment) => {
    const { reference, startedAt, details, isRefused, isOvertaken } = payment;
    // If the owner has paid the bill once more, the bills only show whether the later payment was made.
    if (isOvertaken) return;
    // If nothing was taken after a refusal, this payment wasn't made. If the bill is gone all the same, it was paid in
    // another way, for example on another phone.
    if (isRefused && reference === latest.reference && (await latest.isNothingTaken())) return;
    // After a sign-out, the phone no longer knows which bill was paid. Forget the payment after a while. Otherwise, the
    // app would ask about it before each further payment.
    if (!details?.bill && Date.now() - startedAt > longestDelay) forgetPayment(reference);
    const standing = details?.bill && (await billStatus(details.bill));
    if (standing === 'notPaid') {
      // The service would answer this reference with the same page of the bank.
      return details?.bankPage && isPageOver(payment) ? { status: STATUS_TYPES.FAILED } : undefined;
    }
    return { status: standing && (standing === 'paid' ? STATUS_TYPES.SUCCESS : STATUS_TYPES.PENDING) };
  },
  // The current bill may get new purchases during its payment, so its oldest purchase identifies it.
  payee: (body) => [Number(body.bill_id), Math.min(...purchasesOf(body))],
  formerPayees: (body) => [
    [body.bill_id, body.credit_transaction_ids],
    [body.bill_id, Math.min(...purchasesOf(body))],
    // This bill may have been the current bill when the payment was sent. All current bills have the same id, so look
    // for that id too.
    ...purchasesOf(body).map((oldest) => [RUNNING_BILL_ID, oldest]),
  ],
  isSingle: () => 'oncePaid',
  statusOf: (answer) => {
    const isOnTheWay = bankPageOf(answer) || isLedraPaymentPending(answer) || isLedraPartiallyCleared(answer);
    if (isOnTheWay) return TRANSACTION_STATUS.PROCESSING;
    return known.includes(answer.status) ? setLedraPaymentStatus(answer.status) : undefined;
  },
  describe: (answer) => ({
    // Nothing is paid yet when the bank's page opens, or while the service is at work.
    amount: bankPageOf(answer) || !toNumber(answer.total_paid_amount) ? answer.amount : answer.total_paid_amount,
    amountLeft: amountLeft(answer),
  }),
  note: ({ payment, answer, refusal }) => {
    // An installment may have been paid on another phone. Ask now, because the button "try again" can't wait for an answer.
    const { bill } = payment.details ?? {};
    if (refusal && bill?.planId) billStatus(bill).catch(recordFault);
    const bankPage = bankPageOf(answer?.data);
    if (bankPage) {
      usedBankPages.delete(String(bill?.billId));
      keepPayment(name, { ...payment, details: { ...payment.details, bankPage } });
    }
    // This payment has ended, and the rest of the bill is a new payment.
    if (amountLeft(answer?.data)) forgetPayment(payment.reference);
  },
});

/**
 * Finds this bill's payment, if the owner began it on the bank's page but didn't complete it there. After a while, it
 * counts only if the bill is still with the bank. Otherwise, the bank has refused it, or its page can't be used any more.
 */
export const billLeftAtBank = (bill: LedraBillRecord) =>
  unsettledPayments<PaidService>(name).find(
    (payment) =>
      payment.details?.bankPage &&
      payment.details.bill &&
      isBillOf(payment.details.bill)(bill) &&
      !unreadResult(payment.reference) &&
      (bill.status === PAYMENT_CONFIRMATION_PENDING || !isPageOver(payment)),
  );
