import { useRef } from 'react';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { TopUpRequest } from '@/contract/records/topUp';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import type { PaymentKind, PaymentOutcome } from '@/services/payments/paymentKind';
import { usePayment } from '@/services/payments/usePayment';
import type { Terms } from '@/services/payments/useTerms';
import type { RestBody } from '@/services/requests/sending/sendRest';

type Answer = RestBody<Record<string, unknown> | null>;

/** A request moves no money: coins come once the rider has the cash. Under a known name it is made only once. */
const topUpRequests: PaymentKind<Answer, TopUpRequest> = {
  name: 'riderTopUp',
  // An answer without content says nothing: the rider may have been asked.
  standing: ({ data }) => (isEmpty(data) ? undefined : 'paid'),
  isRefusal: () => true,
  lookUp: null,
  onSettled: () => {},
};

interface Callbacks {
  onCompleted: (answer: Record<string, unknown>, request?: TopUpRequest) => unknown;
  onFailed: (outcome: PaymentOutcome<Answer, TopUpRequest>, request?: TopUpRequest) => unknown;
  /** No answer came: the rider may have been asked. The same request can be sent again. */
  onUnknown: (request?: TopUpRequest) => unknown;
}

/** Asks for coins: online, or from a rider who collects the cash. */
export const useRequestTopup = ({ onCompleted, onFailed, onUnknown }: Callbacks) => {
  /** Until its end is known, the same amount is asked for under the same name: what did arrive isn't made twice. */
  const open = useRef<TopUpRequest>(undefined);
  const { pay, isPaying } = usePayment(topUpRequests, {
    onPaid: ({ answer, payment }) => {
      open.current = undefined;
      return onCompleted(answer?.data ?? {}, payment.details);
    },
    onNotPaid: (outcome) => {
      open.current = undefined;
      return onFailed(outcome, outcome.payment.details);
    },
    onNotKnown: ({ payment }) => onUnknown(payment.details),
  });
  const requestTopup = ({ data: asked, terms }: { data: TopUpRequest; terms: Terms }) => {
    const { amount, c_order_id } = open.current ?? asked;
    const data = amount === asked.amount ? { ...asked, c_order_id } : asked;
    open.current = data;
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
