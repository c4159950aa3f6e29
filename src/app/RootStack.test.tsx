import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { dispatch } from '@/core/state/store';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { App } from './App';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
/** Each screen shows only its name, because these tests check only which screen is open. */
jest.mock('@/app/navigation/plans', () => {
  const { createElement } = jest.requireActual('react');
  const { Text } = jest.requireActual('react-native');
  const named = async (name: string) => ({ default: () => createElement(Text, null, name) });
  const screens = new Proxy({}, { get: (_, name: string) => () => named(name) });
  return { ...jest.requireActual('@/app/navigation/plans'), screens };
});
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

type Answers = Record<string, object | 'fails' | 'hangs'>;

const usual: Answers = {
  getAppConfig: { app_config: { minimum_app_version_code: 0 } },
  getDeviceStatus: { isDeviceBlocked: false, nextCallTime: '2000-01-01 00:00:00' },
  getMpinStatus: { status: 'ACTIVE', nextCallTime: '2000-01-01 00:00:00' },
};

const backEnd = (answers: Answers) =>
  fakeBackEnd(({ name }) => {
    const answer = { ...usual, ...answers }[name];
    if (answer === 'hangs') return new Promise(() => {});
    return answer && answer !== 'fails' ? { body: { data: { response: answer } } } : undefined;
  });

/** Lets the time pass in small steps, because each render may start another timer. */
const pass = async (seconds: number) => {
  for (let step = 0; step < seconds * 5; step++) await act(() => jest.advanceTimersByTimeAsync(200));
};

/** Opens the app and lets some seconds pass. Returns the names of the requests that were sent. */
const open = async (answers: Answers, seconds = 2) => {
  jest.useFakeTimers();
  const requests = backEnd(answers);
  render(<App />);
  await pass(seconds);
  return requests.map(({ name }) => name);
};

const signIn = () => {
  saveTokens({ accessToken: 'token', refreshToken: 'renew' });
  const store = { referral_code: 'R', referral_msg: 'Hi' };
  const fmcg_profile = JSON.stringify({ account: { store } });
  keyValueStore.set(storageKeys.PROFILE, JSON.stringify({ fmcg_account_id: '1', fmcg_store_id: '2', fmcg_profile }));
  dispatch(updateFeatureFlags({ featureFlags: { is_tti_enabled: true } }));
};
const blocked = JSON.stringify({ blocked: true });

beforeEach(() => {
  sessionOperations.signOut();
  keyValueStore.clearAll();
});
afterEach(() => jest.useRealTimers());

test('signed out, the app opens on its first screen', async () => {
  await open({});
  expect(screen.getByText('GetStartedScreen')).toBeTruthy();
});

test.each([
  ['fails', 2],
  ['hangs', 6],
] as const)('a start whose checks all %s opens all the same', async (trouble, seconds) => {
  await open({ getAppConfig: trouble, getDeviceStatus: trouble }, seconds);
  expect(screen.getByText('GetStartedScreen')).toBeTruthy();
});

test('a phone that has opened the app before waits a second at most, and is told later that its build is too old', async () => {
  keyValueStore.set(storageKeys.DEVICE_STATUS_TIMESTAMP, '2000-01-01 00:00:00');
  let answer = (_config: object) => {};
  const config = new Promise<object>((resolve) => {
    answer = resolve;
  });
  jest.useFakeTimers();
  fakeBackEnd(async ({ name }) => ({
    body: { data: { response: name === 'getAppConfig' ? await config : usual[name] } },
  }));
  render(<App />);
  // The first screen is drawn at once, but the splash hides it for a second.
  const isSeen = () => JSON.stringify(screen.toJSON()).includes('GetStartedScreen');
  await pass(0.8);
  expect(isSeen()).toBe(false);
  await pass(0.6);
  expect(isSeen()).toBe(true);
  answer({ app_config: { minimum_app_version_code: 2 } });
  await pass(0.2);
  expect(screen.getByText('I-update ang app')).toBeTruthy();
});

test('a build that is too old has to be updated, on a blocked device as well', async () => {
  await open({
    getAppConfig: { app_config: { minimum_app_version_code: 2 } },
    getDeviceStatus: { isDeviceBlocked: true },
  });
  expect(screen.getByText('I-update ang app')).toBeTruthy();
});

test('a blocked device stays blocked while the server can not be asked', async () => {
  keyValueStore.set(storageKeys.IS_DEVICE_BLOCKED, blocked);
  await open({ getDeviceStatus: 'fails' });
  expect(screen.getByText('MPinHandler')).toBeTruthy();
});

test('the stored device status is used until its time has come', async () => {
  keyValueStore.set(storageKeys.IS_DEVICE_BLOCKED, blocked);
  keyValueStore.set(storageKeys.DEVICE_STATUS_TIMESTAMP, '2099-01-01 00:00:00');
  expect(await open({})).not.toContain('getDeviceStatus');
  expect(screen.getByText('MPinHandler')).toBeTruthy();
});

describe('signed in', () => {
  beforeEach(signIn);

  test('a device that has to be verified does not get in by a start without a connection', async () => {
    keyValueStore.set(storageKeys.MPIN_STATUS, JSON.stringify({ status: 'DEVICE_VERIFICATION_PENDING' }));
    await open({ getMpinStatus: 'fails' });
    expect(screen.getByText('MPinHandler')).toBeTruthy();
  });

  test('an owner who has asked for a call gets in only with the MPIN, and a late answer does not change that', async () => {
    await open({ getMpinStatus: { status: 'DEVICE_VERIFICATION_PENDING' } });
    screen.unmount();
    await act(async () => sessionOperations.learn({ mpin: 'asking' }));
    let answer = (_status: string) => {};
    const status = new Promise<string>((resolve) => {
      answer = resolve;
    });
    fakeBackEnd(async ({ name }) => ({
      body: { data: { response: name === 'getMpinStatus' ? { status: await status } : usual[name] } },
    }));
    render(<App />);
    await pass(6);
    expect(screen.getByText('MPinHandler')).toBeTruthy();
    await act(async () => sessionOperations.setMPINVerified(true));
    answer('RESET_REQUEST_PENDING');
    await pass(1);
    expect(screen.getByText('ProductHome')).toBeTruthy();
  });

  test('the app opens on its home when the MPIN is in order', async () => {
    await open({});
    expect(screen.getByText('ProductHome')).toBeTruthy();
  });

  test('without an answer, the app opens after 5 seconds if it knows the phone, and closes if a late answer demands it', async () => {
    keyValueStore.set(storageKeys.MPIN_STATUS, JSON.stringify({ status: 'ACTIVE' }));
    let answer = (_status: string) => {};
    const status = new Promise<string>((resolve) => {
      answer = resolve;
    });
    jest.useFakeTimers();
    fakeBackEnd(async ({ name }) =>
      name === 'getMpinStatus' ? { body: { data: { response: { status: await status } } } } : new Promise(() => {}),
    );
    render(<App />);
    await pass(4);
    expect(screen.queryByText('ProductHome')).toBeNull();
    await pass(2);
    expect(screen.getByText('ProductHome')).toBeTruthy();
    answer('DEVICE_VERIFICATION_PENDING');
    await pass(1);
    expect(screen.getByText('MPinHandler')).toBeTruthy();
  });

  test.each([['fails'], [{}]] as const)(
    'an unknown phone gets in only with an answer about the MPIN (%j)',
    async (getMpinStatus) => {
      const answers: Answers = { getMpinStatus };
      await open(answers);
      // A phone may close the app's window while the app keeps running. The new window must not let anyone in.
      screen.unmount();
      render(<App />);
      await pass(2);
      const again = screen.getByRole('button', { name: appStrings.TRY_AGAIN });
      expect(screen.queryByText('ProductHome')).toBeNull();
      answers.getMpinStatus = usual.getMpinStatus!;
      fireEvent.press(again);
      await pass(1);
      expect(screen.getByText('ProductHome')).toBeTruthy();
    },
  );

  test('the next owner is not let in by an answer about the MPIN of the last one', async () => {
    const answers: ((status: string) => void)[] = [];
    jest.useFakeTimers();
    fakeBackEnd(async ({ name }) => {
      const response =
        name === 'getMpinStatus' ? { status: await new Promise((resolve) => answers.push(resolve)) } : usual[name];
      return { body: { data: { response } } };
    });
    render(<App />);
    await pass(1);
    await act(async () => sessionOperations.signOut());
    signIn();
    await act(async () => sessionOperations.signIn('token'));
    answers[0]?.('ACTIVE');
    await pass(1);
    answers[1]?.('DEVICE_VERIFICATION_PENDING');
    await pass(1);
    expect(screen.getByText('MPinHandler')).toBeTruthy();
  });
});
