import { clearCookies } from '@/platform/storage/cookies';
import { keyValueStore } from './keyValueStore';
import { gateNow, getSession, onSignedOut, sessionOperations } from './session';
import { getBearerAccessToken, saveTokens } from './session/tokens';
import { envConfig } from './settings/envConfig';

const { signIn, signOut, bootAppCheckToken, setMPINVerified } = sessionOperations;

test('signing out removes all data of the account, and keeps the data that belongs to the phone', () => {
  const kept = [
    ...['CONTACT_NO', 'DEVICE_ID', 'IS_DEVICE_BLOCKED', 'DEVICE_STATUS_TIMESTAMP', 'USER_THEME'],
    ...[envConfig.IS_TERMS_ACCEPTED, 'IS_CASH_MANAGER_INTRO_SHOWN', 'DELIVERY_PRIORITY_FEE'],
  ].sort();
  const gone = [
    ...['ACCESS_TOKEN_RESET_MPIN', 'PROFILE', 'STORE_PROFILE', 'FMCG_ACCOUNT_ID', 'FMCG_JWT_TOKEN', 'COOKIE'],
    ...['MPIN_STATUS', 'MPIN_TIMESTAMP', 'X_RISK_ID', 'X_RISK_StATE', 'USER_NAME', 'STORE_CREDIT_DETAILS'],
    ...['SUKIBOOK_LAST_UPDATED', 'MESSAGES_LAST_UPDATED_AT_APP', 'ORDERING_COUPONS', 'LOYALTY_STATUS'],
    ...['wallet_12_terms', envConfig.IS_NEW_SELF_SIGNUP],
    ...[envConfig.MERCHANTS, envConfig.PRODUCT_CATALOG, envConfig.PROFILE_DETAILS],
  ];
  keyValueStore.multiSet([...kept, ...gone].map((key) => [key, 'TRUE']));
  saveTokens({ accessToken: 'access', refreshToken: 'refresh' });
  signIn('access');
  setMPINVerified(true);
  const dropOwn = jest.fn(() => expect(getSession().isSignout).toBe(false));
  onSignedOut(dropOwn);

  signOut();
  const left = keyValueStore.multiGet([...kept, ...gone, envConfig.ACCCESS_TOKEN, envConfig.REFRESH_TOKEN]);
  expect(left.flatMap(([key, value]) => (value ? [key] : [])).sort()).toEqual(kept);
  expect(dropOwn).toHaveBeenCalledTimes(1);
  expect(clearCookies).toHaveBeenCalledTimes(1);
  expect(getSession()).toMatchObject({ isSignout: true, isLoading: false, accessToken: null, mPinVerified: false });
});

test('the app starts with the session of its last run', () => {
  bootAppCheckToken();
  expect(getSession()).toMatchObject({ isSignout: true, isLoading: false });
  saveTokens({ accessToken: 'access', refreshToken: 'refresh' });
  saveTokens({ accessToken: 'newer' });
  saveTokens({});
  bootAppCheckToken();
  expect(getSession()).toMatchObject({ isSignout: false, accessToken: 'newer' });
  expect(getBearerAccessToken()).toBe('Bearer newer');
});

test('after a sign-in has ended, the data on the phone waits for its owner', () => {
  keyValueStore.set('FMCG_ACCOUNT_ID', '7');
  keyValueStore.multiRemove([envConfig.ACCCESS_TOKEN, envConfig.REFRESH_TOKEN]);
  bootAppCheckToken();
  expect(gateNow()).toBe('expired');
  signOut();
  bootAppCheckToken();
  expect(gateNow()).toBe('signedOut');
});

test('security questions stay due after the app was closed, until they are saved or the account is left', () => {
  const restart = () => {
    jest.isolateModules(() => {
      const { sessionOperations: fresh, getSession: now } = require('./session');
      fresh.bootAppCheckToken();
      due = now().isTovraAccountQRLoginSQ;
    });
    return due;
  };
  let due: boolean | undefined;
  sessionOperations.setIsTovraAccountQRLoginSQ(true);
  expect(restart()).toBe(true);
  sessionOperations.setIsTovraAccountQRLoginSQ(false);
  expect(restart()).toBe(false);
});
