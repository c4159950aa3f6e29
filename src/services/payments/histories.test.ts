import { storageKeys } from '@/contract/names/storageKeys';
import type { Answer } from './fakePayments';
import type { PaymentKind, PaymentOutcome } from './paymentKind';

interface Held {
  riskId?: string;
  onAuthorized: () => void;
  onRejected: () => void;
  onUnsettled: () => void;
}

/** The owner's answers to the question whether to pay once more, and to the request to verify a payment. */
const mockOwner = { agrees: () => false as boolean, yeses: 0, verify: (_: Held) => {} };
jest.mock('./heldTransaction', () => ({
  ...jest.requireActual('./heldTransaction'),
  holdTransaction: (held: Held) => mockOwner.verify(held),
}));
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
  /** Ends the app with all its timers. */
  const close = sessionOperations.signOut;
  return { keyValueStore, signIn, close, payOnce, settlePayments, fakeBackEnd, whenNoRequestRuns, baseURL };
};

type Status = 'DONE' | 'FAILED' | 'PENDING';

/** Services differ in what they say about a payment. Each seed has a service of its own. */
const serviceOf = (seed: number) => ({
  /** If it is false, an error doesn't show whether something was paid. */
  hasKnownErrors: seed % 2 === 0,
  /** The service finds a payment only by the id in its own answer. So an error always means that nothing was paid. */
  hasOwnIds: seed % 3 === 0,
  /** If the service doesn't have a payment, it only says that the search has failed. */
  saysNoMissing: seed % 5 === 0,
});

/**
 * Simulates an owner who presses "pay" for the same phone load again and again. Requests, answers, look-ups, the app and
 * the sign-in may fail at any time. Returns what the owner should never see.
 */
const live = async (seed: number) => {
  const chance = chances(seed);
  const service = serviceOf(seed);
  Object.assign(mockOwner, { yeses: 0, agrees: () => chance() < 0.2 });
  const known = new Map<string, Status>();
  const refused = new Set<string>();
  const told = { paid: new Set<string>(), notPaid: new Set<string>(), notKnown: new Set<string>() };
  let late: string[] = [];
  let isCalm = false;
  const arrive = (reference: string) => {
    if (known.has(reference) || refused.has(reference)) return;
    const statuses = ['DONE', 'DONE', 'PENDING', 'FAILED'] as const;
    known.set(reference, isCalm ? 'DONE' : statuses[Math.floor(chance() * 4)]!);
  };
  mockOwner.verify = ({ riskId = '', onAuthorized, onRejected, onUnsettled }) => {
    const fate = chance();
    if (fate < 0.3) return onRejected();
    if (fate < 0.6) arrive(riskId);
    else late.push(riskId);
    if (chance() < 0.7) onAuthorized();
    else onUnsettled();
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
  /** How look-ups end at the moment. Each state lasts for several steps. */
  let search: 'works' | 'fails' | 'says nothing' = 'works';
  const open = async (kept: Parameters<typeof startApp>[0] = []) => {
    const app = await startApp(kept);
    const run = { isOver: false, id: ++runs };
    const hear = async ({ standing, payment }: PaymentOutcome<Answer, undefined>) => {
      // The owner needs a moment to read the result.
      await new Promise(setImmediate);
      if (!run.isOver) told[standing].add(payment.reference);
    };
    const kind: PaymentKind<Answer> = {
      name: 'load',
      standing: ({ data }) =>
        data?.status && ({ DONE: 'paid', FAILED: 'notPaid', PENDING: 'notKnown' } as const)[data.status],
      isRefusal: ({ code }) => code === 'NO_STOCK',
      serviceIdOf: service.hasOwnIds ? ({ data }) => data?.id : undefined,
      lookUp: async ({ reference, serviceId }) => {
        if (search === 'fails') throw new Error('No connection');
        const status = known.get(service.hasOwnIds ? String(serviceId) : reference);
        if (search === 'says nothing' || (!status && service.saysNoMissing)) return {};
        return status && { data: { status } };
      },
      onSettled: hear,
    };
    app.fakeBackEnd(({ name, body }) => {
      if (name !== 'load') return { body: { data: { response: {} } } };
      const { reference, runId } = JSON.parse(String(body));
      // An app that the phone has ended sends nothing more.
      if (run.isOver || runId !== run.id) return undefined;
      told.notPaid.delete(reference);
      const fate = isCalm ? 1 : chance();
      const error = { status: 400, body: { code: service.hasKnownErrors ? 'NO_STOCK' : 'E-7' } };
      if (fate < 0.12 && !known.has(reference)) refused.add(reference);
      if (refused.has(reference)) return error;
      if (fate < 0.16) return { status: 401 };
      if (fate < 0.2) return undefined;
      if (fate < 0.25) return { status: 429, body: { code: 'BUSY' } };
      if (fate < 0.35 && !known.has(reference)) {
        return { status: 402, headers: { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': reference } };
      }
      if (fate < 0.6) return void late.push(reference);
      arrive(reference);
      if (fate < 0.7) return undefined;
      if (fate < 0.8 && !service.hasKnownErrors && !service.hasOwnIds) return error;
      return { body: { data: service.hasOwnIds ? { id: reference } : { status: known.get(reference) } } };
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
    if (chance() < 0.3) search = (['works', 'works', 'fails', 'says nothing'] as const)[Math.floor(chance() * 4)]!;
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
        const kept = keyValueStore.keys().map((key) => [key, keyValueStore.get(key)] as const);
        app.close();
        app = await open(kept);
      }
      await end;
    }
    await app.whenNoRequestRuns();
    wait(chance() < 0.2 ? 11 : chance());
  }

  search = 'works';
  for (let start = 0; start < 3; start++) {
    wait(11);
    await app.settle();
    await app.whenNoRequestRuns();
  }
  const isPaid = (reference: string) => known.get(reference) === 'DONE';
  const paid = () => [...known.keys()].filter(isPaid);
  const result = {
    tooMany: Math.max(0, paid().length - 1 - mockOwner.yeses),
    deniedThoughPaid: [...told.notPaid].filter(isPaid),
    toldThoughNotPaid: [...told.paid].filter((reference) => !isPaid(reference)),
    // If the answer with the service's own id was lost, nobody can find the payment.
    untold: service.hasOwnIds ? [] : paid().filter((reference) => !told.paid.has(reference)),
  };

  // Ten minutes later, the owner can buy a load again. Only the first press may still hear of the earlier ones.
  isCalm = true;
  mockOwner.agrees = () => true;
  wait(11);
  const before = paid().length;
  for (let times = 0; times < 2 && paid().length === before; times++) {
    await app.press();
    await app.whenNoRequestRuns();
  }
  app.close();
  return { ...result, isBlocked: paid().length === before };
};

test('whatever happens, a load is paid at most once, and once more for each yes, and the owner is told', async () => {
  for (let seed = 1; seed <= 40; seed++) {
    expect({ seed, ...(await live(seed)) }).toEqual({
      seed,
      tooMany: 0,
      deniedThoughPaid: [],
      toldThoughNotPaid: [],
      untold: [],
      isBlocked: false,
    });
  }
});
