import { act, renderHook } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { readingTime } from '@/platform/messages/toastOptions';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { transactionSlice } from '@/services/state/transactionSlice';
import type { PaymentKind, PaymentOutcome, Purchase } from './paymentKind';
import { resultRead } from './unreadResults';
import { usePayment } from './usePayment';
import type { Terms } from './useTerms';

export interface Answer {
  data?: { status?: 'DONE' | 'FAILED' | 'PENDING'; id?: string } | null;
}

/** The owner reads every result. */
const readLater = ({ payment }: Pick<PaymentOutcome<unknown, unknown>, 'payment'>) =>
  void setTimeout(() => resultRead(payment.reference), readingTime);

export const onSettled = jest.fn();
export const lookUp = jest.fn<Promise<Answer | undefined>, [{ reference: string }]>();
/** Purchases of phone load, for unit tests. Each test decides what `lookUp` answers. */
export const loads: PaymentKind<Answer> = {
  name: 'load',
  standing: ({ data }) => (({ DONE: 'paid', FAILED: 'notPaid' }) as const)[String(data!.status)] ?? 'notKnown',
  isRefusal: ({ code }) => code === 'NO_STOCK',
  lookUp,
  onSettled,
};

export const purchase: Purchase<undefined> & { form: string } = {
  terms: {} as Terms,
  payee: '0917 load 50',
  amount: 50,
  form: 'load',
  request: (reference: string) => ({ baseURL: envConfig.TELCO_API_BASE_URL, path: 'load', data: { reference } }),
};

/** A screen that pays. Returns lists of the results that the screen gets. */
export const screen = (kind = loads) => {
  const heard: string[] = [];
  const answers: (Answer | undefined)[] = [];
  const amounts: (number | undefined)[] = [];
  const texts: string[] = [];
  const hear = (outcome: PaymentOutcome<Answer, undefined>) => {
    const { standing, reason, isEarlier, answer, payment } = outcome;
    readLater(outcome);
    heard.push(isEarlier ? `${reason ?? standing} before` : (reason ?? standing));
    answers.push(answer);
    amounts.push(payment.amount);
    texts.push(outcome.text);
  };
  const onDeclined = () => heard.push('declined');
  const { result, unmount } = renderHook(() =>
    usePayment(kind, { onPaid: hear, onNotPaid: hear, onNotKnown: hear, onDeclined }),
  );
  const pay = (what = purchase) => act(async () => void result.current.pay(what));
  return { heard, answers, amounts, texts, unmount, pay, result };
};

export const settle = () => act(whenNoRequestRuns);
/** Waits until a press no longer counts as a double tap, and until the owner has read the last result. */
export const later = () => act(() => new Promise((resolve) => setTimeout(resolve, 1050)));

export const done = { body: { data: { status: 'DONE' } } };
export const accepted = { body: { data: {} } };
export const renewed = { body: { data: { response: { accessToken: 'new', refreshToken: 'renew-2' } } } };
type Reply = ReturnType<Parameters<typeof fakeBackEnd>[0]>;

/** Answers payments, and returns the list of the references that have arrived. */
export const serve = (answer: (count: number) => Reply) => {
  const arrived: string[] = [];
  fakeBackEnd(({ name, body }) => {
    if (name === 'refreshToken') return renewed;
    if (name !== 'load' && name !== 'order') return accepted;
    const { reference, variables } = JSON.parse(body as string);
    return answer(arrived.push(reference ?? variables.reference));
  });
  return arrived;
};

connectSlices(transactionSlice);
// Until the owner signs out, the app asks how open payments have ended.
afterAll(() => sessionOperations.signOut());

/** Signs in an owner who has no unsettled payments. */
export const startAnew = () => {
  sessionOperations.signOut();
  sessionOperations.signIn('token');
  saveTokens({ accessToken: 'token', refreshToken: 'renew' });
  keyValueStore.deleteItem(storageKeys.UNSETTLED_PAYMENTS);
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, 'rosa');
  lookUp.mockReset();
  onSettled.mockReset().mockImplementation(readLater);
};
