import { NETWORK_OFFLINE, telcoStatusCodes } from '@/contract/eServiceCodes';
import { NOT_PAID } from '@/contract/payments';
import type { BillPayment } from '@/contract/records/credit';
import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { Numeric } from '@/contract/records/values';
import { TRANSACTION_STATUS, type TransactionOutcome } from '@/contract/transactions';
import { dispatch } from '@/core/state/store';
import { creditChanged } from '@/credit/requests/creditChanged';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { fetchService } from '@/eservices/requests/loadService';
import type { ServiceKey } from '@/eservices/requests/serviceLists';
import type { PaidService } from '@/eservices/rules/paidService';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { missionsChanged } from '@/rewards/requests/missions';
import type { PaymentKind, PaymentOutcome, Refusal, Standing } from '@/services/payments/paymentKind';
import type { UnsettledPayment } from '@/services/payments/unsettledPayments';
import { recordFault } from '@/services/requests/requestFailure';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { Toast } from '@/ui/overlays/Toast';

/** What a service answers to a payment. Each fills fields of its own. */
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
  /** Under this name its unsettled payments are stored. */
  name: string;
  transactionType?: string;
  /** Puts the payment's own name where the service looks for it. */
  request: (body: ServiceBody, reference: string) => RestRequest | Promise<RestRequest>;
  /** Asks for a payment; nothing when the service has none. */
  lookUp: (payment: UnsettledPayment<PaidService>) => Promise<ServiceAnswer | null | undefined>;
  /** Nothing for a status of which the app knows nothing: the payment is looked up. */
  statusOf: (answer: ServiceAnswer) => TransactionOutcome | undefined;
  /** What the result tells beside the status. */
  describe: (answer: ServiceAnswer) => ServiceOutcome;
  /** Whom it is for, and what: it tells a payment that was asked for twice from a second one. */
  payee: (body: ServiceBody) => readonly unknown[];
  /** The same, as it may be stored from before: by earlier versions of the app, or under another number. */
  formerPayees?: (body: ServiceBody) => readonly (readonly unknown[])[];
  /** What can be paid only once. */
  isSingle?: (body: ServiceBody) => boolean;
  /** By which words it refuses, beside the code that all services have. */
  isRefusal?: (reason: Reason) => boolean;
  /** What it says of a payment that was just proved is its end, and no step on the way. */
  knowsProved?: true;
  /** The lists that have its fees and limits: whoever was refused has gone by old ones. */
  offers?: readonly ServiceKey[];
  /** Notes what is on its way. */
  noteSent?: (details: PaidService, reference: string) => void;
  /** Notes an end of which nobody else keeps a record. */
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
  /** 1: the same payment can be tried once more. */
  retry?: number;
}

/** Some services wrap their reason once more. */
export const reasonOf = ({ error }: Refusal = {}): Reason => Object(error).error ?? error ?? {};

const { INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403, INVALID_VOUCHER } = telcoStatusCodes;
const refusalCodes: readonly unknown[] = [INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403];
/** Load, cash-ins and remittances refuse by the same codes. */
export const isRefusedByCode = ({ code }: Reason) => refusalCodes.includes(code);

/** The service doesn't take the coupon of the purchase. */
export const isCouponRefused = ({ refusal }: ServicePaymentOutcome) => reasonOf(refusal).message === INVALID_VOUCHER;

/** Tells an end wherever its owner is. */
export const tellEnd = ({ standing, payment }: ServicePaymentOutcome) => {
  // Its name is gone after a sign-out, and unknown to a page beside the one that paid.
  const name = payment.details?.name || texts.YOUR_PAYMENT;
  if (standing === 'notKnown') return Toast({ message: texts.IS_NOT_KNOWN(name), kind: 'note', isShort: false });
  const isPaid = standing === 'paid';
  Toast({
    message: isPaid ? texts.WAS_PAID(name) : texts.WAS_NOT_PAID(name),
    kind: isPaid ? 'good' : 'bad',
    isShort: false,
  });
};

/**
 * What a payment has changed, however it ended. A refusal has changed nothing, but coins or credit that seemed to be
 * enough may have been spent elsewhere.
 */
const paymentEnded = (service: Service, outcome: ServicePaymentOutcome) => {
  service.note?.(outcome);
  dispatch(setReloadActivities());
  if (outcome.reason === 'notSent') return;
  if (outcome.refusal) for (const key of service.offers ?? []) fetchService(key).catch(recordFault);
  creditChanged();
  missionsChanged();
};

/** The payments of one service: how they are sent, looked up and told. */
export const servicePayments = (service: Service) => {
  const { name, transactionType, lookUp, request, statusOf, describe, payee, formerPayees, isRefusal } = service;
  const kind: PaymentKind<RestBody<ServiceAnswer | null>, PaidService> = {
    name,
    transactionType,
    standing: ({ data }) => {
      const outcome = data ? statusOf(data) : undefined;
      return outcome && standings[outcome];
    },
    isRefusal: (refusal) => refusal.code === NOT_PAID || isRefusal?.(reasonOf(refusal)) === true,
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
    /** Does what follows from an end, and gives what its screen tells. */
    end: (outcome: ServicePaymentOutcome): ServiceOutcome => {
      paymentEnded(service, outcome);
      const { standing, answer, refusal, reason, isMissing, isProved, payment, text } = outcome;
      const { isEarlier, isRepeatable, isAnother } = outcome;
      const made = { client_id: payment.reference, isEarlier, isRepeatable, isAnother };
      const told = { ...(answer?.data && describe(answer.data)), ...made };
      if (standing === 'notPaid') {
        const { message, title, screen_title, retry } = reasonOf(refusal);
        return {
          ...told,
          status: (answer?.data && statusOf(answer.data)) ?? FAILURE,
          // A network that is down is told by a code.
          errorTitle: title === NETWORK_OFFLINE ? undefined : (title ?? screen_title),
          errorMessage: message ?? text,
          retry: reason === 'notSent' || retry === 1,
        };
      }
      if (isMissing) {
        const words = { errorTitle: texts.NOT_KNOWN, errorMessage: text };
        return { ...told, ...words, status: ORDER_NOT_PROCESSED, isMissing, retry: true };
      }
      if (isProved && !(service.knowsProved && standing === 'paid')) {
        return { ...told, status: PROCESSING, isFromRiskAuth: true };
      }
      return { ...told, status: standing === 'paid' ? SUCCESSFUL : PROCESSING, message: answer ? undefined : text };
    },
    /** Tells an end whose screen is gone. */
    endElsewhere: kind.onSettled,
  };
};

export type ServicePayments = ReturnType<typeof servicePayments>;
