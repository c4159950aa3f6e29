import { act, render, screen } from '@testing-library/react-native';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { App } from './App';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
/** Where the owner is counts here, whatever the features show there. */
jest.mock('@/app/navigation/plans', () => ({ ...jest.requireActual('@/app/navigation/plans'), screens: {} }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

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

/** In steps, since what is drawn in one of them may start a timer for the next. */
const pass = async (seconds: number) => {
  for (let step = 0; step < seconds * 5; step++) await act(() => jest.advanceTimersByTimeAsync(200));
};

/** What the owner sees some seconds after opening the app. */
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
};
const blocked = JSON.stringify({ blocked: true });

beforeEach(() => {
  sessionOperations.signOut();
  keyValueStore.clearAll();
});
afterEach(() => jest.useRealTimers());

test('signed out, the app opens on its first screen 300 ms after the checks', async () => {
  await open({});
  expect(screen.getByText('GetStartedScreen')).toBeTruthy();
});

test.each([
  ['fails', 2],
  ['hangs', 13],
] as const)('a start whose checks all %s opens all the same', async (trouble, seconds) => {
  await open({ getAppConfig: trouble, getDeviceStatus: trouble }, seconds);
  expect(screen.getByText('GetStartedScreen')).toBeTruthy();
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

  test('a device that awaits its verification does not get in by starting without a connection', async () => {
    keyValueStore.set(storageKeys.MPIN_STATUS, JSON.stringify({ status: 'DEVICE_VERIFICATION_PENDING' }));
    await open({ getMpinStatus: 'fails' });
    expect(screen.getByText('MPinHandler')).toBeTruthy();
  });

  test.each([
    ['is in order', usual.getMpinStatus!, 2],
    ['can not be asked for in time', 'hangs', 12],
  ] as const)('the app opens on its home when the MPIN %s', async (_, getMpinStatus, seconds) => {
    await open({ getMpinStatus }, seconds);
    expect(screen.getByText('ProductHome')).toBeTruthy();
  });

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
