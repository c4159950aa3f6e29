import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { forgetPhoneAnswers, isPhoneKnown, keepDeviceBlock, keepMpinProof } from '@/auth/state/phoneStanding';
import { keyValueStore } from '@/core/keyValueStore';
import { gateNow, sessionOperations, useAuthContext, useGate } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { useDeviceStatus } from './useDeviceStatus';
import { useMpinCheck } from './useMpinCheck';

const mockNetwork = { isConnected: true, listeners: new Set<(isConnected: boolean) => void>() };
jest.mock('@/platform/device/network', () => ({
  readNetworkState: async () => mockNetwork,
  followConnection: (listener: (isConnected: boolean) => void) => {
    mockNetwork.listeners.add(listener);
    listener(mockNetwork.isConnected);
    return () => mockNetwork.listeners.delete(listener);
  },
}));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const minute = 60_000;
const day = 24 * 60;

/** The services' answers about the phone. */
interface Said {
  isDeviceBlocked?: boolean;
  isDeviceExisting?: boolean;
  status?: string;
}
const fine: Said = { isDeviceBlocked: false, isDeviceExisting: true, status: 'ACTIVE' };
const held = { ...fine, status: 'DEVICE_VERIFICATION_PENDING' };
const blocked = { ...fine, isDeviceBlocked: true };
const stranger = { ...fine, isDeviceExisting: false };
/** The owner has asked for a call about the MPIN. */
const waiting = { status: 'RESET_REQUEST_PENDING' };

const questions = { getBigProfile: 'number', getDeviceStatus: 'phone', getMpinStatus: 'MPIN' } as const;
const all = 'MPIN number phone';

const services = (said: Said, behind = 0, wait?: () => Promise<void>) =>
  fakeBackEnd(async ({ name }) => {
    if (!mockNetwork.isConnected || !(name in questions)) return undefined;
    await wait?.();
    const now = Date.now() + behind * minute;
    const nextCallTime = formatDate(new Date(now + 15 * minute), dateFormats.yyyyMmDdHhMmSs);
    const headers = { date: new Date(now).toUTCString() };
    return { headers, body: { data: { response: { ...said, nextCallTime } } } };
  });

const MpinCheck = () => {
  useMpinCheck();
  return null;
};
const Phone = () => {
  useDeviceStatus();
  const { signIns } = useAuthContext();
  return useGate() === 'blocked' ? null : <MpinCheck key={signIns} />;
};

const pass = async (seconds: number) => {
  for (let step = 0; step < seconds; step++) await act(() => jest.advanceTimersByTimeAsync(1000));
};
const connect = (isConnected: boolean) => {
  mockNetwork.isConnected = isConnected;
  act(() => {
    for (const listener of mockNetwork.listeners) listener(isConnected);
  });
};
const start = () => {
  sessionOperations.learn({ isBlocked: false, mpin: 'asking' });
  return render(<Phone />);
};
/** Starts the app with these answers, closes it, and then moves the clock forward. */
const startBefore = async (said: Said, minutesAgo: number, behind?: number) => {
  services(said, behind);
  const { unmount } = start();
  await pass(2);
  unmount();
  jest.setSystemTime(Date.now() + minutesAgo * minute);
};

/** The current gate, and how the owner can replace a forgotten MPIN: by a code or by a call. */
const standing = () => `${gateNow()}, ${isPhoneKnown(String(keyValueStore.get('CONTACT_NO'))) ? 'code' : 'call'}`;

const rosa = '09171234567';
const gina = '09171234515';
/** What a sign-in stores before the app has loaded the profile. */
const saveSignIn = (mobile: string) => {
  forgetPhoneAnswers(mobile);
  saveTokens({ accessToken: `of ${mobile}`, refreshToken: 'renew' });
  keyValueStore.set('CONTACT_NO', mobile);
};
const logIn = (mobile: string) => {
  saveSignIn(mobile);
  sessionOperations.signIn(`of ${mobile}`);
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-01-05T10:00:00') });
  mockNetwork.isConnected = true;
  sessionOperations.learn({ isBlocked: false });
  sessionOperations.signOut();
  keyValueStore.clearAll();
  logIn(rosa);
});
afterEach(() => jest.useRealTimers());

/**
 * Each row has a name, the services' answers at an earlier start, the minutes since then, the answers now, the
 * questions that the app asks now, and the expected result of `standing`.
 */
test.each<[string, Said | undefined, number, Said, string, string]>([
  ['a new phone in order', undefined, 0, fine, all, 'open, code'],
  ['a new phone that is blocked', undefined, 0, blocked, all, 'blocked, code'],
  ['a new phone that has to prove the MPIN', undefined, 0, held, all, 'held, code'],
  ['a new phone that the account does not know', undefined, 0, stranger, all, 'open, call'],
  ['a new phone, whose owner waits for a call', undefined, 0, { ...fine, ...waiting }, all, 'open, code'],
  ['a stranger who waits for a call', undefined, 0, { ...stranger, ...waiting }, all, 'held, call'],
  ['an owner who asked for a call in the app', stranger, 20, { ...stranger, ...waiting }, all, 'open, call'],
  ['a new phone of which nothing is said', undefined, 0, {}, 'MPIN phone', 'unknown, call'],
  ['an answer that still holds', fine, 10, { ...held, ...blocked }, '', 'open, code'],
  ['an old one, held since', fine, 20, held, all, 'held, code'],
  ['an old one, blocked since', fine, 20, blocked, all, 'blocked, code'],
  ['an old one, nothing is said any more', blocked, 20, {}, 'phone', 'blocked, code'],
  ['an old one, free again', held, 20, fine, all, 'open, code'],
  ['a clock set back, held since', fine, -day, held, all, 'held, code'],
  ['a clock set back, blocked since', fine, -day, blocked, all, 'blocked, code'],
])('%s: the app asks only what is due, and follows the answer', async (_, before, later, now, asked, expected) => {
  if (before) await startBefore(before, later);
  const requests = services(now);
  start();
  await pass(6);
  expect(
    requests
      .map(({ name }) => questions[name as keyof typeof questions])
      .sort()
      .join(' '),
  ).toBe(asked);
  expect(standing()).toBe(expected);
});

test('if the clock is a day slow, an answer expires as on any other phone', async () => {
  await startBefore(fine, 20, day);
  services(held, day);
  start();
  await pass(2);
  expect(standing()).toBe('held, code');
});

test.each<[string, Said | undefined, string, Said, string]>([
  ['a new phone', undefined, 'unknown, call', fine, 'open, code'],
  ['an owner in good standing', fine, 'open, code', fine, 'open, code'],
  ['one who is held since', fine, 'open, code', held, 'held, code'],
  ['one whose phone is blocked since', fine, 'open, code', blocked, 'blocked, code'],
  ['a held one who is free again', held, 'held, code', fine, 'open, code'],
  ['a blocked one who is free again', blocked, 'blocked, code', fine, 'open, code'],
  ['one whose phone was unknown', stranger, 'open, call', fine, 'open, code'],
])(
  '%s starts offline with the known answers, and the app asks again once the connection is back',
  async (_, before, first, now, then) => {
    if (before) await startBefore(before, 20);
    const requests = services(now);
    connect(false);
    start();
    await pass(6);
    expect(standing()).toBe(first);
    requests.length = 0;
    connect(true);
    await pass(2);
    expect(standing()).toBe(then);
    await pass(120);
    expect(requests.filter(({ name }) => name === 'getDeviceStatus')).toHaveLength(1);
  },
);

test.each<[string, Said, string, Said, string]>([
  ['an owner in good standing who is held since', fine, 'open, code', held, 'held, code'],
  ['one whose phone is blocked since', fine, 'open, code', blocked, 'blocked, code'],
  ['a held one who is free again', held, 'held, code', fine, 'open, code'],
  ['a blocked one who is free again', blocked, 'blocked, code', fine, 'open, code'],
])('%s is told on coming back to an app that was left open', async (_, before, first, now, then) => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  services(before);
  start();
  await pass(6);
  const requests = services(now);
  for (const [minutesLater, expected] of [
    [10, first],
    [10, then],
  ] as const) {
    jest.setSystemTime(Date.now() + minutesLater * minute);
    await act(async () => {
      for (const hear of listeners) hear('active');
    });
    await pass(2);
    expect(standing()).toBe(expected);
  }
  expect(requests.filter(({ name }) => name === 'getDeviceStatus')).toHaveLength(1);
});

test('a question that fails over a good connection is asked again after a pause', async () => {
  await startBefore(fine, 20);
  let hasFailed = false;
  const requests = services(held, 0, async () => {
    if (!hasFailed) throw new TypeError('Network request failed');
  });
  start();
  await pass(6);
  expect(standing()).toBe('open, code');
  expect(requests).toHaveLength(2);
  // If a service is down for long, the app asks it less often.
  await pass(16 * 60);
  expect(requests).toHaveLength(12);
  hasFailed = true;
  await pass(8 * 60);
  expect(standing()).toBe('held, code');
});

test.each<[string, Said, () => void, string]>([
  [
    'the phone was blocked',
    fine,
    () => {
      keepDeviceBlock({ blocked: true });
      sessionOperations.learn({ isBlocked: true });
    },
    'blocked, call',
  ],
  ['the MPIN was proved', held, keepMpinProof, 'open, call'],
  [
    'another owner has signed in',
    fine,
    () => {
      sessionOperations.signOut();
      logIn(gina);
    },
    'asking, call',
  ],
  [
    'another owner has entered a code after the sign-in has ended',
    fine,
    () => {
      sessionOperations.setTokenExpired(true);
      saveSignIn(gina);
    },
    'expired, call',
  ],
])('once %s, an answer that was asked for before no longer counts', async (_, said, happen, expected) => {
  const late: (() => void)[] = [];
  services(said, 0, () => new Promise((answer) => late.push(answer)));
  const { unmount } = start();
  await pass(1);
  const asked = [...late];
  await act(async () => happen());
  for (const answer of asked) answer();
  await pass(2);
  expect(standing()).toBe(expected);
  // The app hasn't stored the outdated answer, so the next start doesn't use it.
  unmount();
  connect(false);
  start();
  await pass(6);
  expect(standing()).toBe(expected.replace('asking', 'unknown'));
});

test('a phone that one account knows is unknown to the next, even if a late answer for the first one comes', async () => {
  await startBefore(fine, 20);
  await act(async () => sessionOperations.signOut());
  // Nobody is signed in now, so this answer doesn't change what the phone knows about Rosa's account.
  services(stranger);
  start();
  await pass(2);
  expect([rosa, gina].map(isPhoneKnown)).toEqual([true, false]);

  const late: (() => void)[] = [];
  services(fine, 0, () => new Promise((answer) => late.push(answer)));
  await act(async () => logIn(rosa));
  await act(async () => sessionOperations.signOut());
  services(stranger);
  await act(async () => logIn(gina));
  for (const answer of late) answer();
  await pass(2);
  expect(standing()).toBe('open, call');
  services(fine);
  await act(async () => sessionOperations.signOut());
  await act(async () => logIn(gina));
  await pass(2);
  expect(standing()).toBe('open, code');
});

test('an owner who signs in again stays known on the phone while the services cannot be asked', async () => {
  await startBefore(fine, 5);
  await act(async () => sessionOperations.signOut());
  start();
  connect(false);
  await act(async () => logIn(rosa));
  await pass(2);
  expect(isPhoneKnown(rosa)).toBe(true);
  services(stranger);
  connect(true);
  await pass(2);
  expect(isPhoneKnown(rosa)).toBe(false);
});

test.each([
  [rosa, 'open, call'],
  [gina, 'held, call'],
])(
  'if the last sign-in has ended, the MPIN that was entered there counts only for the same number: %s',
  async (next, expected) => {
    await startBefore(stranger, 5);
    await act(async () => keepMpinProof());
    services({ ...stranger, ...waiting });
    start();
    await act(async () => sessionOperations.setTokenExpired(true));
    await act(async () => logIn(next));
    await pass(2);
    expect(standing()).toBe(expected);
  },
);

test('answers from an earlier version name no account, so the start asks at once', async () => {
  await startBefore(fine, 5);
  keyValueStore.deleteItem('DEVICE_STATUS_ACCOUNT');
  expect(standing()).toBe('open, call');
  const requests = services(fine);
  start();
  await pass(2);
  expect(requests.map(({ name }) => name)).toEqual(['getDeviceStatus']);
  expect(standing()).toBe('open, code');
});
