import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useResetMPINViaMobileNumber } from '@/auth/mpin/requests/mpinResets';
import { useSetMPIN } from '@/auth/mpin/requests/mpinSaving';
import { useVerifyMPIN } from '@/auth/mpin/requests/useVerifyMPIN';
import { useTransactionVerifyOTP } from '@/auth/payment/requests/transactionVerification';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { usePrivateGenerateOTP } from '@/auth/signIn/requests/usePrivateGenerateOTP';
import { usePrivateVerifyOTP } from '@/auth/signIn/requests/usePrivateVerifyOTP';
import { applyProfile } from '@/auth/signIn/state/applyProfile';
import { signInTexts } from '@/auth/signInTexts';
import { texts } from '@/auth/texts';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations } from '@/core/session';
import { getAccessToken, getRefreshToken, saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { type AlertButton, showAlert } from '@/platform/messages/alert';
import * as device from '@/platform/storage/keyValue';
import { connectHostedAuth } from '@/platform/vendors/hostedAuth';
import { type Asked, fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { unauthorizedSlice } from '@/services/state/unauthorizedSlice';
import { sendOtp, verifyMPinByPhoneNumber } from './mpinRestRequests';
import { useGenerateOTP } from './useGenerateOTP';
import { useVerifyOTP } from './useVerifyOTP';

jest.mock('@/platform/messages/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const store = connectSlices(unauthorizedSlice);
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/** The smallest profile that a sign-in accepts. */
const profile = { fmcg_account_id: '7', fmcg_store_id: '70', fmcg_profile: '{}' };
const tokens = { data: { response: { accessToken: 'access', refreshToken: 'refresh' } } };

const answers = (own: Record<string, object>) =>
  fakeBackEnd(({ name }: Asked) => ({
    body:
      own[name] ??
      { verifyOtp: tokens, verifyMpin: tokens, getBigProfile: { data: { response: profile } } }[name] ??
      {},
  }));

const after = (work: () => unknown) =>
  act(async () => {
    work();
    await whenNoRequestRuns();
  });

beforeEach(() => {
  keyValueStore.clearAll();
  sessionOperations.signOut();
});

test('the right code signs an owner in, with a profile that the rest of the app can read', async () => {
  const requests = answers({});
  const { result } = renderHook(() => useVerifyOTP(), { wrapper });
  await after(() => result.current.callVerifyOTP({ otpCode: '123456', mobileNumber: '09171234567' }));

  expect(requests.map(({ name }) => name)).toEqual(['verifyOtp', 'getBigProfile']);
  expect(requests[1]?.headers.authorization).toBe('Bearer access');
  expect(getSession()).toMatchObject({ isSignout: false, accessToken: 'access' });
  expect(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)).toBe('7');
  expect(keyValueStore.get(storageKeys.CONTACT_NO)).toBe('09171234567');
  expect(applyProfile()).toBe(true);
});

test.each([
  ['never answers', () => new Promise<never>(() => {})],
  [
    'throws',
    () => {
      throw new Error('not ready');
    },
  ],
])('the right code signs an owner in, even if the outside sign-in service %s', async (_, signIn) => {
  jest.useFakeTimers();
  connectHostedAuth({ signIn, signOut: async () => {} });
  answers({});
  const { result } = renderHook(() => useVerifyOTP(), { wrapper });
  await act(async () => {
    result.current.callVerifyOTP({ otpCode: '123456', mobileNumber: '09171234567' });
    await jest.advanceTimersByTimeAsync(10_000);
  });
  jest.useRealTimers();
  connectHostedAuth({ signIn: async () => {}, signOut: async () => {} });
  expect(getSession().isSignout).toBe(false);
});

test.each([
  ['7', 'Rosa'],
  [7, 'Rosa'],
  ['8', undefined],
])('if the profile has no store, the stored name for owner %j becomes %s', async (owner, name) => {
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, owner);
  keyValueStore.set(storageKeys.STORE_PROFILE, '{"name":"Rosa"}');
  answers({});
  const { result } = renderHook(() => useVerifyOTP(), { wrapper });
  await after(() => result.current.callVerifyOTP({ otpCode: '123456', mobileNumber: '09171234567' }));
  expect(keyValueStore.getJSONObject<{ name?: string }>(storageKeys.STORE_PROFILE).name).toBe(name);
});

test('a sign-in removes the data and the open tasks of the account that was there before', async () => {
  keyValueStore.multiSet([
    [storageKeys.FMCG_ACCOUNT_ID, '8'],
    [storageKeys.STORE_NAME, 'Left behind'],
  ]);
  saveTokens({ accessToken: 'old', refreshToken: 'old' });
  sessionOperations.signIn('old');
  sessionOperations.setTokenExpired(true);
  sessionOperations.setIsTovraAccountQRLoginSQ(true);
  const { signIns } = getSession();
  answers({});
  const { result } = renderHook(() => useVerifyOTP(), { wrapper });
  await after(() => result.current.callVerifyOTP({ otpCode: '123456', mobileNumber: '09171234567' }));
  expect(keyValueStore.get(storageKeys.STORE_NAME)).toBe('');
  expect([getAccessToken(), getRefreshToken()]).toEqual(['access', 'refresh']);
  expect(getSession()).toMatchObject({ isSignout: false, isTokenExpired: false, isTovraAccountQRLoginSQ: false });
  expect(getSession().signIns).toBeGreaterThan(signIns);
});

test.each([null, { fmcg_profile: '{}' }])(
  'after the profile %j, the owner can try again or cancel the whole sign-in',
  async (response) => {
    const requests = answers({ getBigProfile: { data: { response } } });
    const { result } = renderHook(() => useVerifyMPIN({ mobileNumber: '9171234567', onFailed: jest.fn() }), {
      wrapper,
    });
    await after(() => result.current.verifyMPIN({ mobileNumber: '09171234567', mpin: '2580' }));
    const choose = (choice: number) => jest.mocked(showAlert).mock.lastCall?.[2]?.[choice]?.onPress?.();
    await after(() => choose(1));
    expect(requests.filter(({ name }) => name === 'getBigProfile')).toHaveLength(2);
    // Closing the question cancels, too.
    act(() => (response ? jest.mocked(showAlert).mock.lastCall?.[3]?.() : choose(0)));
    expect([getSession().isSignout, getAccessToken(), keyValueStore.get(storageKeys.PROFILE)]).toEqual([true, '', '']);
  },
);

test.each([envConfig.ACCCESS_TOKEN, storageKeys.PROFILE])(
  'if the phone has no room for %s, the sign-in stops and tells why',
  async (key) => {
    answers({});
    const { writeValue } = device;
    const write = jest.spyOn(device, 'writeValue').mockImplementation((name, value) => {
      if (name === key && value !== '{}') throw new Error('full');
      writeValue(name, value);
    });
    const { result } = renderHook(() => useVerifyOTP(), { wrapper });
    await after(() => result.current.callVerifyOTP({ otpCode: '123456', mobileNumber: '09171234567' }));
    write.mockRestore();
    const [title, , [ok]] = jest.mocked(showAlert).mock.lastCall as [string, string, [AlertButton]];
    act(() => ok.onPress?.());
    expect([title, getSession().isSignout, getAccessToken()]).toEqual([signInTexts.PHONE_IS_FULL, true, '']);
  },
);

test('a wrong code gives its reason, and the owner may try again', async () => {
  const data = { code: 'MS-OTP-004', remaining_verification_attempts: 2 };
  answers({ verifyOtp: { errors: [{ message: 'Incorrect OTP', code: 'OTHER', data }] } });
  const onFailed = jest.fn();
  const { result } = renderHook(() => useVerifyOTP(undefined, onFailed), { wrapper });
  await after(() => result.current.callVerifyOTP({ otpCode: '1', mobileNumber: '09171234567' }));
  expect(onFailed.mock.calls).toEqual([[{ message: 'Incorrect OTP', code: 'MS-OTP-004', data, isRefusal: true }]]);
  expect(result.current.loading).toBe(false);
});

test.each([
  ['Invalid OTP', false],
  ['invalid otp', true],
])('a signed-in owner whose code is refused with "%s" is signed out: %s', async (message, isSignout) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  answers({ verifyOtp: { errors: [{ message }] } });
  saveTokens({ accessToken: 'access', refreshToken: 'refresh' });
  sessionOperations.signIn('access');
  const onErrorText = jest.fn();
  const { result } = renderHook(() => usePrivateVerifyOTP(onErrorText), { wrapper });
  await act(async () => void (await result.current.callPrivateVerifyOTP({ otpCode: '1' })));
  expect([onErrorText.mock.calls, getSession().isSignout]).toEqual([[[message]], false]);
  act(() => jest.advanceTimersByTime(1000));
  expect(getSession().isSignout).toBe(isSignout);
  jest.useRealTimers();
});

test.each([
  ['that has lost its connection', false, undefined],
  ['that is refused', true, { body: { errors: [{ message: 'No' }] } }],
])('a request for a new code %s signs its owner out: %s', async (_, isSignout, answer) => {
  fakeBackEnd(() => answer);
  sessionOperations.signIn('access');
  const { result } = renderHook(() => usePrivateGenerateOTP(jest.fn()), { wrapper });
  await after(() => result.current.callPrivateGenerateOTP({ mobileNumber: '09171234567' }));
  expect(getSession().isSignout).toBe(isSignout);
});

test('after the right code, a signed-in owner gets a new session, even if the screen has closed', async () => {
  const store = { referral_code: 'R', referral_msg: 'M' };
  const renewed = { ...profile, fmcg_store_id: '8', fmcg_profile: JSON.stringify({ account: { store } }) };
  answers({ getBigProfile: { data: { response: renewed } } });
  saveTokens({ accessToken: 'old', refreshToken: 'old' });
  sessionOperations.signIn('old');
  const { result, unmount } = renderHook(() => usePrivateVerifyOTP(jest.fn(), undefined, () => unmount()), { wrapper });
  await after(() => result.current.callPrivateVerifyOTP({ otpCode: '1' }));
  expect([getAccessToken(), getSession().isSignout]).toEqual(['access', false]);
  expect(keyValueStore.get(storageKeys.FMCG_STORE_ID)).toBe('8');
});

test('a second tap sends no second code while the first is on its way', async () => {
  const requests = answers({ generateOtp: { data: { response: { uuid: '1' } } } });
  const { result } = renderHook(() => useGenerateOTP(), { wrapper });
  const send = () => result.current.callGenerateOTP({ mobileNumber: '09171234567' });
  await after(() => [send(), send()]);
  await after(send);
  expect(requests).toHaveLength(2);
});

test('an empty answer proves no MPIN, but nobody reads the answer to a new one', async () => {
  const nothing = { data: { response: null } };
  answers({ verifyMpin: nothing, setMpin: nothing });
  const [onCompleted, onFailed] = [jest.fn(), jest.fn()];
  const source = MPIN_SOURCES.MPIN_RESET;
  const check = renderHook(() => useVerifyMPIN({ source, onCompleted, onFailed }), { wrapper });
  await after(() => check.result.current.verifyMPIN({ mobileNumber: '09171234567', mpin: '2580' }));
  const { result } = renderHook(() => useSetMPIN({ onCompleted, onFailed }), { wrapper });
  await after(() => result.current.setMpin({ mpin: '2580' }));
  expect([onCompleted.mock.calls.length, onFailed.mock.calls.length]).toEqual([1, 1]);
});

test('a proof of a payment is accepted or refused only if the answer says so', async () => {
  const verified = [null, false, true];
  fakeBackEnd(() => ({ body: { data: { transaction_verify_otp: { verified: verified.shift() } } } }));
  const heard: string[] = [];
  const callbacks = {
    onCompleted: () => heard.push('proved'),
    onFailed: (code?: string | number) => heard.push(`refused: ${code}`),
    onProofUnchecked: () => heard.push('not judged'),
  };
  const { result } = renderHook(() => useTransactionVerifyOTP(callbacks), { wrapper });
  for (let n = 0; n < 3; n++) await after(() => result.current.verifyOTP());
  expect(heard).toEqual(['not judged', 'refused: MS-OTP-004', 'proved']);
});

const number = '09171234567';
const useSenders = (onFailed: () => void) => {
  const { callGenerateOTP } = useGenerateOTP(undefined, undefined, onFailed);
  const { callVerifyOTP } = useVerifyOTP(undefined, onFailed);
  const { setMpin } = useSetMPIN({ onFailed });
  const { resetMPINViaMobileNumber } = useResetMPINViaMobileNumber({ onFailed });
  return {
    'request for a code': () => callGenerateOTP({ mobileNumber: number }),
    code: () => callVerifyOTP({ mobileNumber: number, otpCode: '123456' }),
    'new MPIN': () => setMpin({ mobileNumber: number, mpin: '1357' }),
    'request for a call': () => resetMPINViaMobileNumber(number),
  };
};

test.each(['request for a code', 'code', 'new MPIN', 'request for a call'] as const)(
  'a signed-in store sends no %s if the services do not tell its number',
  async (name) => {
    saveTokens({ accessToken: 'access' });
    const requests = fakeBackEnd(() => ({ status: 503 }));
    const onFailed = jest.fn();
    const { result } = renderHook(() => useSenders(onFailed), { wrapper });
    await after(result.current[name]);
    expect(requests.map((request) => request.name)).toEqual(['getBigProfile']);
    expect(onFailed).toHaveBeenCalledWith(expect.objectContaining({ message: texts.CHECK_NETWORK_CONNECTION }));
  },
);

test('each request sends the number in the same form, whatever form the profile has', async () => {
  const fmcg_profile = JSON.stringify({ account: { store: { contact_no: '+63 917 123 4567' } } });
  const requests = answers({ getBigProfile: { data: { response: { ...profile, fmcg_profile } } } });
  saveTokens({ accessToken: 'access' });
  const { result } = renderHook(() => useSenders(jest.fn()), { wrapper });
  for (const send of Object.values(result.current)) await after(send);
  const sent = requests
    .filter(({ name }) => name !== 'getBigProfile')
    .map(({ body }) => JSON.parse(String(body)).variables);
  expect(sent.map(({ mobileNumber, mobile_number }) => mobileNumber ?? mobile_number)).toEqual(Array(4).fill(number));
});

test('the sign-up service gets escaped fields and no sign-in, and a refusal is reported once', async () => {
  saveTokens({ accessToken: 'access' });
  const refusals = [
    { status: 400, body: { message: 'No' } },
    { status: 200, body: { success: false, message: 'No' } },
  ];
  const requests = fakeBackEnd(({ name }) => (name.startsWith('auth') ? { body: {} } : refusals.shift()));
  const [onCompleted, onFailed] = [jest.fn(), jest.fn()];
  await verifyMPinByPhoneNumber({ mpin: '2&80', mobileNumber: '9171234567', onCompleted, onFailed });
  expect(requests[0]).toMatchObject({ body: 'mpin=2%2680&mobile=09171234567&force_login=false' });
  for (const _ of [...refusals]) await sendOtp({ input_number: '9171234567', onCompleted, onFailed });
  expect(requests.map(({ headers }) => headers.authorization)).toEqual([undefined, undefined, undefined]);
  expect(onCompleted).toHaveBeenCalledTimes(1);
  expect(onFailed.mock.calls).toMatchObject([[{ message: 'No' }], [{ message: 'No' }]]);
});

test('a code for a new number counts as sent, even if the sign-up service is slow', async () => {
  jest.useFakeTimers();
  fakeBackEnd(() => new Promise((answer) => setTimeout(answer, 20_000, { body: { success: true } })));
  const onCompleted = jest.fn();
  sendOtp({ input_number: '9171234567', onCompleted });
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  expect(onCompleted).toHaveBeenCalledTimes(1);
});
