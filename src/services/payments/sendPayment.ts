import { TRANSACTION_STATUS } from '@/contract/transactions';
import { createTexts } from '@/core/texts';
import { isGQLUnAuthenticated, isUnAuthorized } from '@/core/values/statusTests';
import { recordError } from '@/platform/vendors/crashReports';
import { type RequestFailure, toFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { SignInLost } from '@/services/requests/runSignedIn';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { holdTransaction } from './heldTransaction';
import type { PaymentKind, PaymentOutcome, PaymentRequest } from './paymentKind';
import type { UnsettledPayment } from './unsettledPayments';

const texts = createTexts({
  NOT_KNOWN: [
    'Hindi pa sigurado kung natuloy ang bayad. Iche-check namin bago ka magbayad ulit.',
    "We don't know yet whether this payment went through. We'll check before you pay again.",
  ],
  REJECTED: ['Hindi natuloy ang bayad. Walang nabawas sa iyo.', 'This payment did not go through. Nothing was taken.'],
});

type AnyKind = Pick<PaymentKind<unknown>, 'transactionType' | 'service' | 'isRefusal'>;

/** The state of a payment, according to one request. */
export type Verdict<Answer> = Pick<
  PaymentOutcome<Answer, unknown>,
  'standing' | 'answer' | 'reason' | 'refusal' | 'isProved' | 'isMissing'
> & { text?: string };

const wordsFor = ({ standing, text }: Verdict<unknown>) => {
  if (standing === 'paid') return '';
  return text || (standing === 'notPaid' ? texts.REJECTED : texts.NOT_KNOWN);
};

export const outcomeOf = <Answer, Details>(
  verdict: Verdict<Answer>,
  payment: UnsettledPayment<Details>,
  isEarlier = false,
): PaymentOutcome<Answer, Details> => ({ ...verdict, payment, isEarlier, text: wordsFor(verdict) });

const inDoubt = { standing: 'notKnown' } as const;

/** Reads the state of a payment from the service's answer. It is "notKnown" if the answer doesn't contain the state. */
const judge = <Answer>(kind: Pick<PaymentKind<Answer>, 'standing'>, answer: Answer): Verdict<Answer> => {
  try {
    const standing = kind.standing(answer);
    return standing ? { standing, answer, ...(standing === 'notPaid' && { reason: 'failed' }) } : inDoubt;
  } catch (error) {
    recordError(error);
    return inDoubt;
  }
};

/** Asks the owner to verify the payment. Resolves when the owner has verified it, or has left without doing so. */
const prove = (kind: AnyKind, endpoint: string, riskId?: string) =>
  new Promise<Verdict<never>>((resolve) => {
    holdTransaction({
      endpoint,
      transactionType: kind.transactionType,
      service: kind.service,
      riskId,
      onAuthorized: () => resolve({ standing: 'paid', isProved: true }),
      onRejected: () => resolve({ standing: 'notPaid', reason: 'rejected' }),
      onUnsettled: () => resolve(inDoubt),
    });
  });

/** Says "notPaid" only if this is certain, because an owner who reads about a failure pays again. */
const judgeFailure = (kind: AnyKind, failure: RequestFailure): Verdict<never> => {
  const { graphQLErrors, networkError, message: text } = failure;
  const status = networkError?.statusCode;
  const isUnsent = networkError ? status === undefined || isUnAuthorized(status) : isGQLUnAuthenticated(graphQLErrors);
  if (isUnsent) return { standing: 'notPaid', reason: 'notSent', text };
  if (!failure.isRefusal) return inDoubt;
  if (networkError?.headers['x-risk-state'] === TRANSACTION_STATUS.REJECT) {
    return { standing: 'notPaid', reason: 'rejected' };
  }
  const refusal = networkError ? networkError.result : graphQLErrors[0];
  if (refusal && kind.isRefusal(refusal)) return { standing: 'notPaid', reason: 'refused', text, refusal };
  return inDoubt;
};

/** Sends a payment, once. Rejects when the sign-in is lost. */
export const sendPayment = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  request: PaymentRequest,
): Promise<Verdict<Answer>> => {
  try {
    if ('query' in request) {
      return judge(kind, await runOperation<Answer>({ ...request, movesMoney: true }));
    }
    const { data, ...call } = request;
    const body = await sendSignedIn({ ...call, requestType: 'POST', params: data }, true);
    return judge(kind, body as RestBody & Answer);
  } catch (error) {
    if (error instanceof SignInLost) throw error;
    const failure = toFailure(error);
    const { statusCode, headers } = failure.networkError ?? {};
    const isHeld = statusCode === 402 && headers?.['x-risk-state'] === TRANSACTION_STATUS.AUTHORIZE;
    if (isHeld) return prove(kind, 'path' in request ? request.path : request.location, headers['x-risk-id']);
    return judgeFailure(kind, failure);
  }
};

/** Asks the service for the state of an earlier payment. */
export const lookUpPayment = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  payment: UnsettledPayment<Details>,
): Promise<Verdict<Answer>> => {
  try {
    if (!kind.lookUp) return inDoubt;
    const answer = await kind.lookUp(payment);
    return answer ? judge(kind, answer) : { standing: 'notKnown', isMissing: true };
  } catch (error) {
    recordError(error);
    return inDoubt;
  }
};
