import { storageKeys } from '@/contract/names/storageKeys';
import type { Answer } from './fakePayments';
import type { PaymentKind, PaymentOutcome } from './paymentKind';

/** The owner's answers to the question whether to pay once more. */
const mockOwner = { agrees: () => false as boolean, yeses: 0 };
jest.mock('@/platform/messages/alert', () => ({
  showAlert: (_title: string, _message: string, buttons: { onPress: () => void }[]) => {
    const isYes = mockOwner.agrees();
    if (isYes) mockOwner.yeses++;
    buttons.at(isYes ? 0 : -1)!.onPress();
  },
}));

/** In milliseconds. */
const minute = 60_000;
const realNow = Date.now;
let passed = 0;
jest.spyOn(Date, 'now').mockImplementation(() => realNow() + passed);

/** Random numbers from 0 to 1. The same seed gives the same numbers. */
const chances = (seed: number) => () => {
  seed = (seed * 1_664_525 + 1_013_904_223) % 2 ** 32;
  return seed / 2 ** 32;
};

/** Starts the app again, with the values that the phone has stored. */
const startApp = async (kept: readonly (readonly [string, unknown])[]) => {
  jest.resetModules();
  const { keyValueStore } = await import('@/core/keyValueStore');
  const { sessionOperations } = await import('@/core/session');
  const { saveTokens } = await import('@/core/session/tokens');
  const signIn = () => {
    sessionOperations.signOut();
    sessionOperations.signIn('token');
    saveTokens({ accessToken: 'token', refreshToken: 'renew' });
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, 'rosa');
  };
  signIn();
  keyValueStore.multiSet(kept);
  const { payOnce } = await import('./payOnce');
  const { settlePayments } = await import('./earlierPayments');
  const { fakeBackEnd, whenNoRequestRuns } = await import('@/services/requests/fakeBackEnd');
  const { envConfig } = await import('@/core/settings/envConfig');
  const baseURL = envConfig.TELCO_API_BASE_URL;
  return { keyValueStore, signIn, payOnce, settlePayments, fakeBackEnd, whenNoRequestRuns, baseURL };
};

/**
 * Simulates an owner who presses "pay" for the same phone load again and again. Requests, answers, the app and the
 * sign-in may fail at any time. Returns the references of the payments that were made (`paid`), and of those that the
 * app has shown as paid (`told`).
 */
const live = async (seed: number) => {
  const chance = chances(seed);
  Object.assign(mockOwner, { yeses: 0, agrees: () => chance() < 0.2 });
  const known = new Map<string, 'DONE' | 'FAILED' | 'PENDING'>();
  const refused = new Set<string>();
  const told = new Set<string>();
  let late: string[] = [];
  const arrive = (reference: string) => {
    if (known.has(reference) || refused.has(reference)) return;
    known.set(reference, (['DONE', 'DONE', 'PENDING', 'FAILED'] as const)[Math.floor(chance() * 4)]!);
  };
  const wait = (minutes: number) => {
    passed += minutes * minute;
    const isNow = () => minutes > 9 || chance() < 0.3;
    for (const reference of late.filter(isNow)) {
      arrive(reference);
      late = late.filter((one) => one !== reference);
    }
    for (const [reference, status] of known)
      if (status === 'PENDING' && isNow()) known.set(reference, chance() < 0.7 ? 'DONE' : 'FAILED');
  };

  let runs = 0;
  let canAsk = () => chance() < 0.85;
  const open = async (kept: Parameters<typeof startApp>[0] = []) => {
    const app = await startApp(kept);
    const run = { isOver: false, id: ++runs };
    const hear = async ({ standing, payment }: PaymentOutcome<Answer, undefined>) => {
      // The owner needs a moment to read the result.
      await new Promise(setImmediate);
      if (standing === 'paid' && !run.isOver) told.add(payment.reference);
    };
    const kind: PaymentKind<Answer> = {
      name: 'load',
      standing: ({ data }) => ({ DONE: 'paid', FAILED: 'notPaid', PENDING: 'notKnown' })[data!.status] as never,
      isRefusal: ({ code }) => code === 'NO_STOCK',
      lookUp: async ({ reference }) => {
        if (!canAsk()) throw new Error('No connection');
        const status = known.get(reference);
        return status && { data: { status } };
      },
      onSettled: hear,
    };
    app.fakeBackEnd(({ name, body }) => {
      if (name !== 'load') return { body: { data: { response: {} } } };
      const { reference, runId } = JSON.parse(String(body));
      // An app that the phone has ended sends nothing more.
      if (run.isOver || runId !== run.id) return undefined;
      const fate = chance();
      if (fate < 0.08 && !known.has(reference)) refused.add(reference);
      if (refused.has(reference)) return { status: 400, body: { code: 'NO_STOCK' } };
      if (fate < 0.16) return { status: 401 };
      if (fate < 0.2) return undefined;
      if (fate < 0.7) return void late.push(reference);
      arrive(reference);
      return fate < 0.8 ? undefined : { body: { data: { status: known.get(reference) } } };
    });
    const press = () =>
      app.payOnce(
        kind,
        {
          terms: {} as never,
          payee: 'Nena',
          amount: 50,
          request: (reference) => ({ baseURL: app.baseURL, path: 'load', data: { reference, runId: run.id } }),
        },
        { setPaying: () => {}, caller: { callbacks: { onPaid: hear, onNotPaid: hear, onNotKnown: hear } } },
      );
    return { ...app, run, press, settle: () => app.settlePayments(kind) };
  };

  let app = await open();
  for (let step = 0; step < 16; step++) {
    const what = chance();
    if (what < 0.1) app.signIn();
    else if (what < 0.3) await app.settle();
    else {
      const end = app.press();
      if (what < 0.5) {
        // The phone ends the app during the payment.
        for (let turn = chance() * 60; turn > 0; turn--) await null;
        app.run.isOver = true;
        const { keyValueStore } = app;
        app = await open(keyValueStore.keys().map((key) => [key, keyValueStore.get(key)]));
      }
      await end;
    }
    await app.whenNoRequestRuns();
    wait(chance() < 0.2 ? 11 : chance());
  }
  canAsk = () => true;
  for (let start = 0; start < 3; start++) {
    wait(11);
    await app.settle();
    await app.whenNoRequestRuns();
  }
  return { paid: [...known.keys()].filter((reference) => known.get(reference) === 'DONE'), told: [...told] };
};

test('whatever happens, a load is paid at most once, and once more for each yes, and the owner is told', async () => {
  for (let seed = 1; seed <= 30; seed++) {
    const { paid, told } = await live(seed);
    const isAgreed = paid.length <= 1 + mockOwner.yeses;
    expect({ seed, isAgreed, untold: paid.filter((one) => !told.includes(one)) }).toEqual({
      seed,
      isAgreed: true,
      untold: [],
    });
  }
});
