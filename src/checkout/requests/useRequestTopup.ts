import { useRef } from 'react';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { TopUpRequest } from '@/contract/records/topUp';
import { failedTopUps } from '@/contract/topUps';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import type { PaymentKind, PaymentOutcome } from '@/services/payments/paymentKind';
import { usePayment } from '@/services/payments/usePayment';
import type { Terms } from '@/services/payments/useTerms';
import type { RestBody } from '@/services/requests/sending/sendRest';

type Answer = RestBody<Record<string, unknown> | null>;

/**
 * A request for coins. It moves no money. The store gets the coins after the rider has the cash. Requests with the same
 * reference are made only once.
 */
const topUpRequests: PaymentKind<Answer, TopUpRequest> = {
  name: 'riderTopUp',
  // A message without any data can be a refusal.
  standing: ({ data, success, message }) => {
    if (failedTopUps.includes(data?.status)) return 'notPaid';
    return isEmpty(data) && message && !success ? undefined : 'paid';
  },
  isRefusal: () => true,
  lookUp: null,
  onSettled: () => {},
};

/** The answer to an online top-up names the bank's page. Without it, the owner has to send the request again. */
const onlineTopUpRequests: typeof topUpRequests = {
  ...topUpRequests,
  standing: ({ data }) => (isEmpty(data) ? undefined : 'paid'),
};

interface Callbacks {
  isOnline?: boolean;
  onCompleted: (answer: Record<string, unknown>, request?: TopUpRequest) => unknown;
  onFailed: (outcome: PaymentOutcome<Answer, TopUpRequest>, request?: TopUpRequest) => unknown;
  /** Runs if the result is unknown. It is safe to send the request again, because the service accepts it only once. */
  onUnknown: (request?: TopUpRequest) => unknown;
}

/** Requests coins, either online or from a rider who collects the cash. */
export const useRequestTopup = ({ isOnline, onCompleted, onFailed, onUnknown }: Callbacks) => {
  /**
   * The last request that got no answer. If the owner asks for the same amount again, the new request gets the
   * same reference, so the coins can't be requested twice.
   */
  const open = useRef<TopUpRequest>(undefined);
  const keepOpen = (request?: TopUpRequest) => {
    open.current = request;
    return onUnknown(request);
  };
  const { pay, isPaying } = usePayment(isOnline ? onlineTopUpRequests : topUpRequests, {
    onPaid: ({ answer, payment }) => {
      // After the owner has verified the request, no answer comes. The next request gets the bank's page.
      if (isOnline && !answer) return keepOpen(payment.details);
      open.current = undefined;
      return onCompleted(answer?.data || {}, payment.details);
    },
    onNotPaid: (outcome) => {
      // If this request was never sent, an earlier one may still have arrived.
      if (outcome.reason === 'notSent' && open.current) return onUnknown(open.current);
      open.current = undefined;
      return onFailed(outcome, outcome.payment.details);
    },
    onNotKnown: ({ payment }) => keepOpen(payment.details),
  });
  const requestTopup = ({ data: asked, terms }: { data: TopUpRequest; terms: Terms }) => {
    const { amount, c_order_id } = open.current ?? asked;
    const data = amount === asked.amount ? { ...asked, c_order_id } : asked;
    pay({
      terms,
      payee: '',
      amount: data.amount,
      reference: data.c_order_id,
      details: data,
      request: () => ({
        baseURL: envConfig.WALLETS_API_BASE_URL,
        path: eServicePaths.wallets.POST_REQUEST_TOPUP,
        data,
      }),
    });
  };
  return { requestTopup, isRequesting: isPaying };
};
