import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { isCashLoanPayment } from '@/checkout/rules/payment/paymentTests';
import { restPaths } from '@/contract/paths/restPaths';
import type { PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import { QRTypes } from '@/contract/scanner';
import { STATUS_TYPES, TRANSACTION_SERVICE } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { creditChanged } from '@/credit/requests/creditChanged';
import { missionsChanged } from '@/rewards/requests/missions';
import { askStatus } from '@/services/payments/askStatus';
import { settlePayments } from '@/services/payments/earlierPayments';
import type { PaymentKind, PaymentOutcome, Standing } from '@/services/payments/paymentKind';
import { tellResult } from '@/services/payments/unreadResults';
import { SignInLost } from '@/services/requests/runSignedIn';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import type { RestBody } from '@/services/requests/sending/sendRest';

/** The status of a payment. The answer to the payment request has only the `payment_id`. */
interface SupplierPaymentStatus {
  payment_id?: string;
  status?: string;
  receipt_url?: string;
  error_message?: string;
  bank?: { display_name?: string; name?: string };
  account_number?: string;
  reference_number?: string;
  amount?: number;
  created_at?: string;
  payment_method?: string;
}

interface PaidSupplier {
  name: string;
  /** The sum with its fees. */
  total?: number;
  payment?: Pick<SelectedPayment, 'type' | 'mode' | 'title'>;
}

type Answer = RestBody<SupplierPaymentStatus | null>;
type SupplierPayments = PaymentKind<Answer, PaidSupplier>;
export type SupplierPaymentOutcome = PaymentOutcome<Answer, PaidSupplier>;

const standings: Readonly<Record<string, Standing>> = {
  [STATUS_TYPES.SUCCESS]: 'paid',
  [STATUS_TYPES.COMPLETED_SUCCESS]: 'paid',
  [STATUS_TYPES.FAILED]: 'notPaid',
  [STATUS_TYPES.COMPLETED_ERROR]: 'notPaid',
};

const standingOf = (payment: SupplierPaymentStatus | null | undefined): Standing | undefined =>
  payment?.status ? (standings[payment.status] ?? 'notKnown') : undefined;

// The pause between two requests for a payment's status, and the longest time for all of them, in milliseconds
const pause = 3000;
const patience = 15_000;
/**
 * True if the payment may still be on its way. Then the app asks for its status several times. For an older payment it
 * asks only once, so that the owner can soon pay again.
 */
const isRecent = (startedAt: number) => Math.abs(Date.now() - startedAt) < 180_000;

/** Reads the status of a payment until it is final or the time is over. */
const readUntilFinal = async (read: () => Promise<SupplierPaymentStatus | null>, startedAt: number) => {
  const until = isRecent(startedAt) ? Date.now() + patience : 0;
  for (;;) {
    const mayRepeat = Date.now() + pause <= until;
    try {
      const payment = await read();
      const standing = standingOf(payment);
      if (standing === 'paid' || standing === 'notPaid' || !mayRepeat) return payment;
    } catch (error) {
      if (error instanceof SignInLost || !mayRepeat) throw error;
    }
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
};

type Service = Pick<APIRequest, 'baseURL' | 'path'>;

/**
 * Updates the data that a payment may have changed. Even after a refusal, the store may have fewer coins or less credit
 * than the app shows.
 */
export const supplierPaymentEnded = () => {
  creditChanged();
  missionsChanged();
};

const paymentsBy = (name: string, { baseURL, path }: Service, service?: string): SupplierPayments => ({
  name,
  service,
  standing: ({ data }) => standingOf(data),
  serviceIdOf: ({ data }) => data?.payment_id,
  lookUp: async ({ reference, serviceId = reference, startedAt, isRefused }) => {
    const read = () => askStatus<SupplierPaymentStatus>(baseURL, path, { payment_id: serviceId });
    const data = await readUntilFinal(read, isRefused ? 0 : startedAt);
    return data ? { ok: true, data } : undefined;
  },
  onSettled: (outcome) => {
    supplierPaymentEnded();
    const tell = outcome.standing === 'paid' ? texts.SUPPLIER_WAS_PAID : texts.SUPPLIER_WAS_NOT_PAID;
    tellResult(outcome, tell(outcome.payment.details?.name || texts.YOUR_SUPPLIER));
  },
});

const { SCAN_TO_PAY_API_BASE_URL, OUTBOUND_PAY_API_BASE_URL, CASH_LOAN_API_BASE_URL } = envConfig;
const { GET_PAYMENT_STATUS } = restPaths.SCAN_QR;
const scanToPay = { baseURL: SCAN_TO_PAY_API_BASE_URL, path: GET_PAYMENT_STATUS };
const outbound = { baseURL: OUTBOUND_PAY_API_BASE_URL, path: GET_PAYMENT_STATUS };
const cashLoan = { baseURL: CASH_LOAN_API_BASE_URL, path: restPaths.CASH_LOAN.GET_ORDER_DETAILS };

const kinds = {
  scanToPay: paymentsBy('scanToPay', scanToPay),
  outbound: paymentsBy('supplier', outbound, TRANSACTION_SERVICE.OUTBOUND_PAYMENTS),
  cashLoan: paymentsBy('cashLoan', cashLoan),
};

/** Each kind of supplier payment has its own service. */
export const supplierPaymentService = ({ serviceType, selectedMerchant }: PaymentInProgress) => {
  if (isCashLoanPayment(serviceType)) return { kind: kinds.cashLoan, baseURL: CASH_LOAN_API_BASE_URL };
  return selectedMerchant?.qrType === QRTypes.SCAN_TO_PAY
    ? { kind: kinds.scanToPay, baseURL: SCAN_TO_PAY_API_BASE_URL }
    : { kind: kinds.outbound, baseURL: OUTBOUND_PAY_API_BASE_URL };
};

/** Looks up payments whose result isn't known, for example because the app was closed too early. */
export const settleSupplierPayments = () => Promise.all(Object.values(kinds).map((kind) => settlePayments(kind)));
