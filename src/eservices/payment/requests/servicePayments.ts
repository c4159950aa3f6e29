import { NETWORK_OFFLINE, telcoStatusCodes } from '@/contract/eServiceCodes';
import type { BillPayment } from '@/contract/records/credit';
import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { Numeric } from '@/contract/records/values';
import { TRANSACTION_STATUS, type TransactionOutcome } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { dispatch } from '@/core/state/store';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { creditChanged } from '@/credit/requests/creditChanged';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { fetchService } from '@/eservices/requests/loadService';
import type { ServiceKey } from '@/eservices/requests/serviceLists';
import { isDuplicateOrder } from '@/eservices/rules/outcomes';
import type { PaidService } from '@/eservices/rules/paidService';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { missionsChanged } from '@/rewards/requests/missions';
import type { PaymentKind, PaymentOutcome, Purchase, Refusal, Standing } from '@/services/payments/paymentKind';
import { tellResult } from '@/services/payments/unreadResults';
import type { UnsettledPayment } from '@/services/payments/unsettledPayments';
import { recordFault } from '@/services/requests/requestFailure';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import type { RestBody } from '@/services/requests/sending/sendRest';

/** The answer of a service to a payment. Each service fills only some of the fields. */
export interface ServiceAnswer {
  status?: string;
  amount?: Numeric;

  // Load
  transaction_status?: string;
  client_order_id?: string;
  estimated_telco_rebate_details?: { rebate_value?: Numeric };

  // Cash-in
  wallet_order_id?: string;
  provider_txn_id?: string;
  to_account_id?: string;
  net_bonus_points?: Numeric;

  // Bill
  id?: Numeric;
  view_receipt?: boolean;
  rebate_amount?: Numeric;
  unique_identifier?: string | null;

  // Remittance
  c_order_id?: string;
  order_id?: string;
  rebate?: Numeric;

  // Code for WiFi
  coupon?: { code?: string };

  // Bill of store credit
  total_paid_amount?: Numeric;
  success?: BillPayment['success'];
  payment_service_resp?: BillPayment['payment_service_resp'];
}

export type ServiceBody = Readonly<Record<string, unknown>>;
export type ServicePaymentOutcome = PaymentOutcome<RestBody<ServiceAnswer | null>, PaidService>;

type RestRequest = Pick<APIRequest, 'baseURL' | 'path' | 'isUrlEncoded' | 'additionalHeaders'> & { data: unknown };

interface Service {
  /** The name under which the unsettled payments of this service are stored. */
  name: string;
  transactionType?: string;
  /** Makes the request, with the reference in the field where the service expects it. */
  request: (body: ServiceBody, reference: string) => RestRequest | Promise<RestRequest>;
  /** Looks up a payment. Returns nothing if the service doesn't have it. */
  lookUp: (payment: UnsettledPayment<PaidService>) => Promise<ServiceAnswer | null | undefined>;
  /** Returns nothing for an unknown status. The payment is then looked up. */
  statusOf: (answer: ServiceAnswer) => TransactionOutcome | undefined;
  /** The fields of the result, without its status. A `message` here tells why the payment has failed. */
  describe: (answer: ServiceAnswer, message: string | undefined, reference: string) => ServiceOutcome;
  /** The product or bill, and the customer. With these values, the app recognises a payment that was already sent. */
  payee: (body: ServiceBody) => readonly unknown[];
  /** The values that earlier versions of the app stored as the `payee` of the same payment. */
  formerPayees?: (body: ServiceBody) => readonly (readonly unknown[])[];
  /** As in `Purchase`. */
  isSingle?: (body: ServiceBody) => Purchase<unknown>['isSingle'];
  /** True if this reason surely means that nothing was paid. */
  isRefusal?: (reason: Reason) => boolean;
  /**
   * If the owner had to confirm a payment with a code or the MPIN, the app usually shows "processing", even if the
   * service has answered "paid". Set this to show "paid".
   */
  isFinalAfterProof?: true;
  /**
   * The service's lists with fees and limits. They are loaded again after a refusal, because the app may have old ones.
   */
  offers?: readonly ServiceKey[];
  /** Logs a payment when it is sent. */
  noteSent?: (details: PaidService, reference: string) => void;
  /** After a payment, saves data that only this service needs. For example, bills save which biller was paid. */
  note?: (outcome: ServicePaymentOutcome) => void;
}

const { SUCCESSFUL, PROCESSING, FAILURE, ORDER_NOT_PROCESSED } = TRANSACTION_STATUS;

const standings: Readonly<Record<TransactionOutcome, Standing>> = {
  [SUCCESSFUL]: 'paid',
  [PROCESSING]: 'notKnown',
  [FAILURE]: 'notPaid',
  [ORDER_NOT_PROCESSED]: 'notPaid',
};

interface Reason {
  code?: string | number;
  message?: string;
  title?: string;
  screen_title?: string;
  /** 1 if the owner can try the same payment again. */
  retry?: unknown;
}

/** The service's reason for a refusal. Some services put the reason one level deeper in the error. */
export const reasonOf = ({ error }: Refusal = {}): Reason => Object(error).error ?? error ?? {};

const { INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403, INVALID_VOUCHER } = telcoStatusCodes;
const refusalCodes: readonly unknown[] = [INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403];
/** Load, cash-ins and remittances use the same codes for a refusal. */
export const isRefusedByCode = ({ code }: Reason) => refusalCodes.includes(code);

/** True if the service refused the coupon of the purchase. */
export const isCouponRefused = ({ refusal }: ServicePaymentOutcome) => reasonOf(refusal).message === INVALID_VOUCHER;

/** The message about the end of a payment. If the customer waits for cash or a code, it says so. */
const wordsOf = ({ standing, answer, text, payment: { amount, details } }: ServicePaymentOutcome) => {
  // Without an answer, nobody knows whether the service has the payment.
  if (standing === 'notKnown' && !answer) return [details?.name, text].filter(Boolean).join(': ');
  // After a sign-out, and in another tab of the browser, the app no longer knows the name of the product.
  const name = details?.name || texts.YOUR_PAYMENT;
  if (standing === 'notPaid') return texts.WAS_NOT_PAID(name);
  if (standing === 'notKnown') return texts.IS_NOT_KNOWN(name);
  const cash = details?.gives === 'cash' && toNumber(answer?.data?.amount ?? amount);
  if (cash) return texts.WAS_PAID_OUT(getFormattedPesos(cash));
  return details?.gives === 'code' ? `${texts.WAS_PAID(name)}. ${texts.CODE_IN_HISTORY}` : texts.WAS_PAID(name);
};

/** Shows in a message how a payment ended. The message appears over any screen. */
export const tellEnd = (outcome: ServicePaymentOutcome) => tellResult(outcome, wordsOf(outcome));

/**
 * Loads again what a payment may have changed. The balance is loaded even after a refusal, because coins or credit may
 * have been spent elsewhere.
 */
const paymentEnded = (service: Service, outcome: ServicePaymentOutcome) => {
  service.note?.(outcome);
  dispatch(setReloadActivities());
  if (outcome.reason === 'notSent') return;
  if (outcome.refusal) for (const key of service.offers ?? []) fetchService(key).catch(recordFault);
  creditChanged();
  missionsChanged();
};

/** Returns the functions that send the payments of one service, look them up and show their results. */
export const servicePayments = (service: Service) => {
  const { name, transactionType, lookUp, request, statusOf, describe, payee, formerPayees, isRefusal } = service;
  const kind: PaymentKind<RestBody<ServiceAnswer | null>, PaidService> = {
    name,
    transactionType,
    isPaidEarly: !service.isFinalAfterProof,
    isAtBank: ({ details }) => details?.bankPage !== undefined,
    standing: ({ data }) => {
      const outcome = data ? statusOf(data) : undefined;
      return outcome && standings[outcome];
    },
    isRefusal: (refusal) => isRefusal?.(reasonOf(refusal)) === true,
    isFault: (refusal) => {
      const codes = [refusal.code, reasonOf(refusal).code];
      return codes.some((code) => Number(code) === telcoStatusCodes.INTERNAL_ERROR || isDuplicateOrder(code));
    },
    lookUp: async (payment) => {
      const data = await lookUp(payment);
      return data ? { ok: true, data } : undefined;
    },
    onSettled: (outcome) => {
      paymentEnded(service, outcome);
      tellEnd(outcome);
    },
  };

  return {
    kind,
    payeeOf: (body: ServiceBody) => ({
      payee: JSON.stringify(payee(body)),
      formerPayees: formerPayees?.(body).map((former) => JSON.stringify(former)),
      isSingle: service.isSingle?.(body),
    }),
    request: (body: ServiceBody, reference: string, details: PaidService) => {
      service.noteSent?.(details, reference);
      return request(body, reference);
    },
    /** Updates the app after a payment has ended, and returns what the screen shows. */
    end: (outcome: ServicePaymentOutcome): ServiceOutcome => {
      paymentEnded(service, outcome);
      const { standing, answer, refusal, reason, isMissing, isProved, payment, text } = outcome;
      const made = { client_id: payment.reference, isEarlier: outcome.isEarlier };
      const told = { ...(answer?.data && describe(answer.data, answer.message, payment.reference)), ...made };
      if (standing === 'notPaid') {
        const { message, title, screen_title, retry } = reasonOf(refusal);
        return {
          ...told,
          status: (answer?.data && statusOf(answer.data)) ?? FAILURE,
          // If a mobile network is down, the service sends only a code as the title. Don't show this code.
          errorTitle: title === NETWORK_OFFLINE ? undefined : (title ?? screen_title),
          errorMessage: message ?? (told.message || text),
          retry: reason === 'notSent' || toBoolean(retry),
        };
      }
      if (isMissing) {
        const words = { errorTitle: appStrings.NOT_SURE_YET, errorMessage: text };
        return { ...told, ...words, status: ORDER_NOT_PROCESSED, isMissing, retry: true };
      }
      if (isProved && standing !== 'paid') {
        return { ...told, status: PROCESSING, isFromRiskAuth: true };
      }
      return { ...told, status: standing === 'paid' ? SUCCESSFUL : PROCESSING, message: answer ? undefined : text };
    },
    /** Shows the result if the screen that sent the payment is closed. */
    tellWithoutScreen: kind.onSettled,
  };
};

export type ServicePayments = ReturnType<typeof servicePayments>;
