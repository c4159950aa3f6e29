import { NOT_PAID } from '@/contract/payments';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { createTexts } from '@/core/texts';
import { isUnAuthorized } from '@/core/values/statusTests';
import { recordError } from '@/platform/vendors/crashReports';
import { type RequestFailure, refusalOf, toFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { isSignInExpired, SignInLost } from '@/services/requests/runSignedIn';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { holdTransaction, isHeld } from './heldTransaction';
import type { PaymentKind, PaymentOutcome, PaymentRequest } from './paymentKind';
import type { UnsettledPayment } from './unsettledPayments';

const texts = createTexts({
  NOT_KNOWN: [
    'Hindi pa sigurado kung natuloy ang bayad. Iche-check namin bago ka magbayad ulit.',
    "We don't know yet whether this payment went through. We'll check before you pay again.",
  ],
  REJECTED: ['Hindi natuloy ang bayad. Walang nabawas sa iyo.', 'This payment did not go through. Nothing was taken.'],
});

type AnyKind = Pick<PaymentKind<unknown>, 'transactionType' | 'service' | 'isRefusal' | 'isFault'>;

/** The state of a payment, according to one request. */
export type Verdict<Answer> = Pick<
  PaymentOutcome<Answer, unknown>,
  'standing' | 'answer' | 'reason' | 'refusal' | 'isProved' | 'isMissing'
> & {
  text?: string;
  /** The service's own id of the payment. */
  serviceId?: string;
  /** The service doesn't find the payment, but may have made it all the same. */
  isUnlisted?: boolean;
  /** True if the service couldn't be asked. */
  isUnanswered?: boolean;
};

const wordsFor = ({ standing, text }: Verdict<unknown>) => {
  if (standing === 'paid') return '';
  if (standing === 'notPaid') return text || texts.REJECTED;
  return text ? `${text}\n${texts.NOT_KNOWN}` : texts.NOT_KNOWN;
};

export const outcomeOf = <Answer, Details>(
  verdict: Verdict<Answer>,
  payment: UnsettledPayment<Details>,
  isEarlier = false,
): PaymentOutcome<Answer, Details> => ({ ...verdict, payment, isEarlier, text: wordsFor(verdict) });

const inDoubt = { standing: 'notKnown' } as const;

/** Reads the state of a payment from the service's answer. It is "notKnown" if the answer doesn't contain the state. */
const judge = <Answer>(
  kind: Pick<PaymentKind<Answer>, 'standing' | 'serviceIdOf'>,
  answer: Answer,
): Verdict<Answer> => {
  try {
    const standing = kind.standing(answer);
    const serviceId = kind.serviceIdOf?.(answer);
    if (!standing) return { ...inDoubt, serviceId };
    return { standing, answer, serviceId, ...(standing === 'notPaid' && { reason: 'failed' }) };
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

/**
 * Says "notPaid" only if this is certain, because an owner who reads about a failure pays again. A "notKnown" with a
 * `refusal` becomes "notPaid" if the service doesn't have the payment.
 */
const judgeFailure = (kind: AnyKind, failure: RequestFailure): Verdict<never> => {
  const { graphQLErrors, networkError, message: text } = failure;
  const status = networkError?.statusCode;
  const isUnsent = networkError ? status === undefined || isUnAuthorized(status) : isSignInExpired(failure);
  if (isUnsent) return { standing: 'notPaid', reason: 'notSent', text };
  if (!failure.isRefusal) return inDoubt;
  if (networkError?.headers['x-risk-state'] === TRANSACTION_STATUS.REJECT) {
    return { standing: 'notPaid', reason: 'rejected' };
  }
  const refusal = networkError ? networkError.result : graphQLErrors[0];
  if (!refusal) return inDoubt;
  if (refusal.code === NOT_PAID || kind.isRefusal?.(refusal)) {
    // A service that is too busy hasn't looked at the payment, so an earlier attempt may still be made.
    if (refusalOf(failure) === undefined) return { standing: 'notPaid', reason: 'notSent', text };
    return { standing: 'notPaid', reason: 'refused', text, refusal };
  }
  return kind.isFault?.(refusal) ? inDoubt : { ...inDoubt, text, refusal };
};

/** Sends a payment, once. Rejects when the sign-in is lost. */
export const sendPayment = async <Answer, Details>(
  kind: PaymentKind<Answer, Details>,
  request: PaymentRequest,
): Promise<Verdict<Answer>> => {
  try {
    if ('query' in request) {
      return judge(kind, (await runOperation({ ...request, movesMoney: true })) as Answer);
    }
    const { data, ...call } = request;
    const body = await sendSignedIn({ ...call, requestType: 'POST', params: data }, true);
    return judge(kind, body as RestBody & Answer);
  } catch (error) {
    if (error instanceof SignInLost) throw error;
    const failure = toFailure(error);
    if (!isHeld(failure)) return judgeFailure(kind, failure);
    const riskId = failure.networkError?.headers['x-risk-id'];
    return prove(kind, 'path' in request ? request.path : request.location, riskId);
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
    if (answer) return judge(kind, answer);
    const isUnlisted = !payment.isRefused && (payment.isProved || kind.serviceIdOf !== undefined);
    return { ...inDoubt, isUnlisted, isMissing: !isUnlisted };
  } catch (error) {
    const failure = toFailure(error);
    // Without a refusal before, this status may also mean that the app has asked at a wrong address.
    const isMissing = payment.isRefused && failure.status === 404;
    return { ...inDoubt, isMissing, isUnanswered: refusalOf(failure) === undefined };
  }
};
