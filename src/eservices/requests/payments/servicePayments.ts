import { TRANSACTION_STATUS, type TransactionOutcome } from '@/contract/eServiceCodes';
import { NOT_PAID } from '@/contract/payments';
import type { ServiceOutcome } from '@/contract/records/eService';
import type { Numeric } from '@/contract/records/values';
import { dispatch } from '@/core/store';
import { creditChanged } from '@/credit/requests/creditChanged';
import { paymentTexts as texts } from '@/eservices/paymentTexts';
import type { PaidService } from '@/eservices/rules/paidService';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { missionsChanged } from '@/rewards/requests/missions';
import type { PaymentKind, PaymentOutcome, Refusal, Standing } from '@/services/payments/paymentKind';
import type { APIRequest } from '@/services/requests/initiateAPI';
import type { RestBody } from '@/services/requests/sendRest';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { Toast } from '@/ui/components/Toast';

/** What a service answers to a payment. Each fills fields of its own. */
export interface ServiceAnswer {
  status?: string;
  amount?: Numeric;

  // Load
  transaction_status?: string;
  client_order_id?: string;
  estimated_telco_rebate_details?: { rebate_value?: Numeric };
}

export type ServiceBody = Readonly<Record<string, unknown>>;
export type ServicePaymentOutcome = PaymentOutcome<RestBody<ServiceAnswer | null>, PaidService>;

interface Service {
  /** Under this name its unsettled payments are stored. */
  name: string;
  transactionType?: string;
  /** Where payments are sent, and with which method their body is written. */
  to: Pick<APIRequest, 'baseURL' | 'path' | 'isUrlEncoded'>;
  /** Where they are asked for. */
  status: { path: string; params: (reference: string) => object };
  /** The fields of the body that hold the payment's own name. */
  ids: readonly string[];
  /** Nothing for a status of which the app knows nothing: the payment is looked up. */
  statusOf: (answer: ServiceAnswer) => TransactionOutcome | undefined;
  /** What the result tells beside the status. */
  describe: (answer: ServiceAnswer) => ServiceOutcome;
  /** What tells a payment that was asked for twice from a second one. */
  payee: (body: ServiceBody) => readonly unknown[];
  /** By which words it refuses, beside the code that all services have. */
  isRefusal?: (reason: Reason) => boolean;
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

const tellEnd = ({ standing, payment }: ServicePaymentOutcome) => {
  const name = payment.details?.name ?? '';
  const isPaid = standing === 'paid';
  Toast({
    message: isPaid ? texts.WAS_PAID(name) : texts.WAS_NOT_PAID(name),
    kind: isPaid ? 'good' : 'bad',
    isShort: false,
  });
};

/** What a payment has changed, however it ended. A refusal has changed nothing. */
const paymentEnded = (service: Service, outcome: ServicePaymentOutcome) => {
  service.note?.(outcome);
  dispatch(setReloadActivities());
  if (outcome.reason && outcome.reason !== 'failed') return;
  creditChanged();
  missionsChanged();
};

/** The payments of one service: how they are sent, looked up and told. */
export const servicePayments = (service: Service) => {
  const { name, transactionType, to, status, ids, statusOf, describe, payee, isRefusal } = service;
  const kind: PaymentKind<RestBody<ServiceAnswer | null>, PaidService> = {
    name,
    transactionType,
    standing: ({ data }) => {
      const outcome = data ? statusOf(data) : undefined;
      return outcome && standings[outcome];
    },
    isRefusal: (refusal) => refusal.code === NOT_PAID || isRefusal?.(reasonOf(refusal)) === true,
    lookUp: async ({ reference }) => {
      const { baseURL } = to;
      const params = status.params(reference);
      const { data } = await sendSignedIn<ServiceAnswer | null>({ baseURL, path: status.path, params });
      return data.data ? data : undefined;
    },
    onSettled: (outcome) => {
      paymentEnded(service, outcome);
      tellEnd(outcome);
    },
  };

  return {
    kind,
    payeeOf: (body: ServiceBody) => JSON.stringify(payee(body)),
    request: (body: ServiceBody, reference: string) => ({
      ...to,
      data: { ...body, ...Object.fromEntries(ids.map((id) => [id, reference])) },
    }),
    /** Does what follows from an end, and gives what its screen tells. */
    end: (outcome: ServicePaymentOutcome): ServiceOutcome => {
      paymentEnded(service, outcome);
      const { standing, answer, refusal, reason, isMissing, isProved, isEarlier, payment, text } = outcome;
      const told = { ...(answer?.data && describe(answer.data)), client_id: payment.reference, isEarlier };
      if (standing === 'notPaid') {
        const { title, screen_title, retry } = reasonOf(refusal);
        return {
          ...told,
          status: (answer?.data && statusOf(answer.data)) ?? FAILURE,
          errorTitle: title ?? screen_title,
          errorMessage: text,
          retry: reason === 'notSent' || retry === 1,
        };
      }
      if (isMissing) return { ...told, status: ORDER_NOT_PROCESSED, retry: true };
      if (isProved) return { ...told, status: PROCESSING, isFromRiskAuth: true };
      return { ...told, status: standing === 'paid' ? SUCCESSFUL : PROCESSING, message: answer ? undefined : text };
    },
    /** Tells an end whose screen is gone. */
    endElsewhere: kind.onSettled,
  };
};

export type ServicePayments = ReturnType<typeof servicePayments>;
