import { act, renderHook } from '@testing-library/react-native';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations } from '@/core/session';
import { getAccessToken, getRefreshToken, saveTokens } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { type AlertButton, showAlert } from '@/platform/messages/alert';
import { showToast } from '@/platform/messages/toast';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useQrLogin } from './useQrLogin';
import { useVerifyUserLogin } from './useVerifyUserLogin';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/messages/alert', () => ({ showAlert: jest.fn() }));

const tokens = { accessToken: 'access', refreshToken: 'refresh' };
const account = { store: { contact_no: '09171234502' } };
const profile = { fmcg_account_id: '7', fmcg_store_id: '8', fmcg_profile: JSON.stringify({ account }) };

/** Answers each operation with its entry in `answers`. An operation without an entry fails as if offline. */
const backEnd = (answers: Record<string, object>) =>
  fakeBackEnd(({ name }) => (answers[name] ? { body: answers[name] } : undefined));

const after = (work: () => unknown) =>
  act(async () => {
    work();
    await whenNoRequestRuns();
  });

const logIn = async () => {
  const onError = jest.fn();
  const { result } = renderHook(() => useVerifyUserLogin(onError));
  await after(() => result.current.callVerifyUserLogin({ username: 'rosa', password: 'secret' }));
  return { onError, isLoading: () => result.current.loading };
};

beforeEach(() => {
  keyValueStore.clearAll();
  sessionOperations.signOut();
});

test.each([
  ['the server says why', { errors: [{ message: 'Locked' }] }, 'Locked'],
  ['the server says why outside of its errors', { success: false, message: 'Locked' }, 'Hindi ito natuloy. Locked'],
  ['the server says nothing', { errors: [{ message: '' }] }, 'Hindi natuloy. Mag-log in ulit.'],
  ['the answer has no tokens', { data: { response: { accessToken: 'access' } } }, 'Hindi natuloy. Mag-log in ulit.'],
])('a login by password that fails keeps nothing: %s', async (_, verifyUserLogin, reason) => {
  saveTokens({ accessToken: '', refreshToken: 'of an earlier owner' });
  backEnd({ verifyUserLogin });
  const { onError, isLoading } = await logIn();
  expect([onError.mock.calls, isLoading(), getAccessToken()]).toEqual([[[reason]], false, '']);
});

test.each([
  [false, undefined],
  [true, true],
])('a login by password keeps a lock, but not the MPIN that was entered: %s', async (wasHeld, isHeld) => {
  keyValueStore.multiSet([
    [storageKeys.CONTACT_NO, '09170000001'],
    [storageKeys.MPIN_HELD, wasHeld],
  ]);
  backEnd({ verifyUserLogin: { data: { response: tokens } }, getBigProfile: { data: { response: profile } } });
  await logIn();
  expect(keyValueStore.getBoolean(storageKeys.MPIN_HELD)).toBe(isHeld);
});

test('if the profile could not be loaded, only its load is repeated, or the sign-in is dropped', async () => {
  const answers: Record<string, object> = { verifyUserLogin: { data: { response: tokens } } };
  const requests = backEnd(answers);
  const { isLoading } = await logIn();
  const [cancel, tryAgain] = jest.mocked(showAlert).mock.lastCall![2] as [AlertButton, AlertButton];
  expect(getSession().isSignout).toBe(true);

  await after(() => cancel.onPress?.());
  expect([isLoading(), getAccessToken(), getRefreshToken()]).toEqual([false, '', '']);

  saveTokens(tokens);
  answers.getBigProfile = { data: { response: profile } };
  await after(() => tryAgain.onPress?.());
  expect(getSession().isSignout).toBe(false);
  expect(requests.map(({ name }) => name)).toEqual(['verifyUserLogin', 'getBigProfile', 'getBigProfile']);
});

test('an owner reads why the service refuses the profile', async () => {
  backEnd({ verifyUserLogin: { data: { response: tokens } }, getBigProfile: { success: false, message: 'Closed' } });
  await logIn();
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe('Closed');
});

test('if the new tokens are refused at once, the owner stops waiting and is told', async () => {
  const refused = { errors: [{ message: 'Expired', extensions: { code: 'UNAUTHENTICATED' } }] };
  backEnd({ verifyUserLogin: { data: { response: tokens } }, getBigProfile: refused, refreshToken: refused });
  const { isLoading } = await logIn();
  expect([isLoading(), getAccessToken(), getSession().isSignout]).toEqual([false, '', true]);
  expect(showToast).toHaveBeenCalledWith('Hindi natuloy. Mag-log in ulit.', expect.anything());
});

describe('by an agent’s QR code', () => {
  const scan = async (loginQrTovraAccount: object | null, response: object | null = profile) => {
    backEnd({ LoginQrTovraAccount: { data: { loginQrTovraAccount } }, getBigProfile: { data: { response } } });
    const callbacks = { onSignedIn: jest.fn(), onFailed: jest.fn() };
    const { result } = renderHook(() => useQrLogin({ mobileNumber: '09171234502', ...callbacks }));
    await after(() => result.current('AGENT', 'agent.tomas'));
    return callbacks;
  };

  test('a store replaces the account that was there before, and goes on with its security questions', async () => {
    keyValueStore.set(envConfig.MERCHANTS, 'of an earlier owner');
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, 'of an earlier owner');
    const { onSignedIn } = await scan(tokens);
    expect(onSignedIn).toHaveBeenCalledTimes(1);
    expect(getSession()).toMatchObject({ isSignout: false, accessToken: 'access', isTovraAccountQRLoginSQ: true });
    const keys = [storageKeys.CONTACT_NO, envConfig.REFRESH_TOKEN, envConfig.IS_TERMS_ACCEPTED, envConfig.MERCHANTS];
    expect(keys.map(keyValueStore.get)).toEqual(['09171234502', 'refresh', 'FALSE', '']);
  });

  test('a sign-in that the owner gives up leaves an expired session as it was', async () => {
    keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
    sessionOperations.signIn('old');
    sessionOperations.setTokenExpired(true);
    const { onFailed } = await scan(tokens, null);
    await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.());
    expect(onFailed).toHaveBeenCalledTimes(1);
    expect(getSession()).toMatchObject({ isTokenExpired: true, isTovraAccountQRLoginSQ: false });
    expect([getAccessToken(), keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID)]).toEqual(['', '7']);
  });

  test.each([null, { accessToken: 'access' }])('an answer without both tokens signs nobody in: %j', async (answer) => {
    saveTokens({ accessToken: '', refreshToken: 'of an earlier owner' });
    const { onSignedIn, onFailed } = await scan(answer);
    expect([onSignedIn.mock.calls.length, onFailed.mock.calls.length, getSession().isSignout]).toEqual([0, 1, true]);
  });
});
