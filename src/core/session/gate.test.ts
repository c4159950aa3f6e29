import { gateNow, sessionOperations } from '../session';
import { type Gate, gateOf, type Known } from './gate';

const open: Known = {
  isPaying: false,
  mustUpdate: false,
  isBlocked: false,
  isLoading: false,
  isSignout: false,
  isTokenExpired: false,
  mpin: 'proved',
  showEducationalScreens: false,
  isTovraAccountQRLoginES: false,
  isTovraAccountQRLoginSQ: false,
};

/** From the weakest to the strongest. Each gate hides the gates before it. */
const gates = [
  ['open', {}],
  ['questions', { isTovraAccountQRLoginSQ: true }],
  ['introduction', { isTovraAccountQRLoginES: true }],
  ['held', { mpin: 'held' }],
  ['expired', { isTokenExpired: true }],
  ['signedOut', { isSignout: true }],
  ['starting', { isLoading: true }],
  ['blocked', { isBlocked: true }],
  ['update', { mustUpdate: true }],
  // A payment hides all gates, because the owner has to see its result first.
  ['open', { isPaying: true }],
] as const;

test.each(gates.map(([gate], index) => [gate, index] as const))('%s hides all weaker gates', (gate, index) => {
  const known = gates.slice(0, index + 1).map(([, fields]) => fields);
  expect(gateOf(Object.assign({}, open, ...known))).toBe(gate);
});

const {
  learn,
  setIsTovraAccountQRLoginSQ,
  setMPINVerified,
  setShowEducationalScreens,
  setTokenExpired,
  signIn,
  signOut,
} = sessionOperations;

const enter = () => {
  signIn('token');
  setMPINVerified(true);
};
const states = {
  signedOut: () => {},
  expired: () => {
    enter();
    setTokenExpired(true);
  },
  asking: () => signIn('token'),
  held: () => {
    signIn('token');
    learn({ mpin: 'held' });
  },
  introduction: () => {
    enter();
    setShowEducationalScreens(true);
  },
  questions: () => {
    enter();
    setIsTovraAccountQRLoginSQ(true);
  },
  open: enter,
};
const events = {
  'sign-in refused': () => setTokenExpired(true),
  'signs in': () => signIn('newer'),
  'signs out': signOut,
  'MPIN wanted': () => learn({ mpin: 'held' }),
  'MPIN proved': () => setMPINVerified(true),
  blocked: () => learn({ isBlocked: true }),
};
const table: Record<keyof typeof states, readonly Gate[]> = {
  signedOut: ['signedOut', 'asking', 'signedOut', 'signedOut', 'signedOut', 'blocked'],
  expired: ['expired', 'asking', 'signedOut', 'expired', 'expired', 'blocked'],
  asking: ['expired', 'asking', 'signedOut', 'held', 'open', 'blocked'],
  held: ['expired', 'held', 'signedOut', 'held', 'open', 'blocked'],
  introduction: ['expired', 'introduction', 'signedOut', 'held', 'introduction', 'blocked'],
  questions: ['expired', 'questions', 'signedOut', 'held', 'questions', 'blocked'],
  open: ['expired', 'open', 'signedOut', 'held', 'open', 'blocked'],
};

beforeEach(() => {
  learn({ isBlocked: false });
  signOut();
});

test.each(Object.entries(table))('%s: each event leads where the table says', (state, expected) => {
  const seen = Object.values(events).map((happen) => {
    learn({ isBlocked: false });
    signOut();
    states[state as keyof typeof states]();
    happen();
    return gateNow();
  });
  expect(seen).toEqual(expected);
});

test.each(['introduction', 'questions'] as const)('%s is still owed after a sign-in that has ended', (state) => {
  states[state]();
  setTokenExpired(true);
  enter();
  expect(gateNow()).toBe(state);
});
