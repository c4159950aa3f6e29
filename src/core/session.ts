import { createContext, createElement, type PropsWithChildren, useSyncExternalStore } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { clearCookies } from '@/platform/storage/cookies';
import { recordError } from '@/platform/vendors/crashReports';
import { keyValueStore } from './keyValueStore';
import { forgetAccount } from './session/forgetAccount';
import { gateOf, type Known } from './session/gate';
import { getLiveAccessToken, resetToken } from './session/tokens';
import { envConfig } from './settings/envConfig';
import { dispatch, signedOut } from './state/store';

export interface Session extends Known {
  /** The number of sign-ins since the start. After each one, the signed-in app is drawn again and loads its data. */
  signIns: number;
  /**
   * The mobile number (ten digits) that the call centre can call about a blocked phone. It is empty if the owner may no
   * longer have that number.
   */
  blockedNumber?: string;
  accessToken: string | null;
  isTermsAccepted: boolean;
  showSecurityQuestions: boolean;
  /** True if `mpin` is "proved". */
  mPinVerified: boolean;
  deviceIntelligence: Record<string, unknown> | null;
  mpinSetupStatus: boolean;
  mpinEnabled: boolean;
  firstApp: string | boolean | null;
  isStoreExists: boolean;
  isActivated: boolean;
}

const initialSession: Session = {
  isPaying: false,
  mustUpdate: false,
  isBlocked: false,
  mpin: 'asking',
  signIns: 0,
  isLoading: true,
  isSignout: false,
  accessToken: null,
  isTermsAccepted: false,
  showSecurityQuestions: false,
  showEducationalScreens: false,
  mPinVerified: false,
  isTovraAccountQRLoginSQ: false,
  isTovraAccountQRLoginES: false,
  deviceIntelligence: null,
  mpinSetupStatus: false,
  mpinEnabled: false,
  firstApp: null,
  isStoreExists: false,
  isActivated: false,
  isTokenExpired: false,
};

const signIn = (accessToken: string) => {
  const isAnew = current.isSignout || current.isTokenExpired;
  if (isAnew) discardPhoneAnswers();
  const anew = isAnew && { mpin: 'asking' as const, signIns: current.signIns + 1 };
  change({ accessToken, isSignout: false, isLoading: false, isTokenExpired: false, ...anew });
};

/** Signs the owner out. This also removes the account's data from the device and from the app's state. */
const signOut = () => {
  for (const drop of [forgetAccount, clearCookies, () => dispatch(signedOut()), ...signOutListeners]) {
    try {
      drop();
    } catch (error) {
      recordError(error);
    }
  }
  ended++;
  discardPhoneAnswers();
  const { isTermsAccepted, mustUpdate, isBlocked, signIns } = current;
  change({ ...initialSession, isTermsAccepted, mustUpdate, isBlocked, signIns, isLoading: false, isSignout: true });
};

/** Continues the session of the last run, if there is one. */
const bootAppCheckToken = () => {
  const accessToken = getLiveAccessToken() || null;
  const isTermsAccepted = keyValueStore.get(envConfig.IS_TERMS_ACCEPTED) === 'TRUE';
  const isTovraAccountQRLoginSQ = keyValueStore.getBoolean(storageKeys.SECURITY_QUESTIONS_DUE) ?? false;
  const isTovraAccountQRLoginES = keyValueStore.getBoolean(storageKeys.INTRODUCTION_DUE) ?? false;
  // If there is no token, but the phone still has data of an account, its owner has to sign in again.
  const isTokenExpired = !accessToken && Boolean(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID));
  const isSignout = !accessToken && !isTokenExpired;
  const owed = { isTovraAccountQRLoginSQ, isTovraAccountQRLoginES };
  change({ accessToken, isTermsAccepted, ...owed, isSignout, isTokenExpired, isLoading: false });
};

/** The functions that change the session. Code outside React can call them, too. */
export const sessionOperations = {
  signIn,
  signOut,
  bootAppCheckToken,
  setTokenExpired: (isTokenExpired: boolean) => {
    // Clear the refresh token, so that the next start knows that the sign-in has ended.
    if (isTokenExpired) resetToken(envConfig.REFRESH_TOKEN);
    change({ isTokenExpired });
  },
  setMPINVerified: (isVerified: boolean) => {
    if (isVerified) discardPhoneAnswers();
    change({ mpin: isVerified ? 'proved' : 'held' });
  },
  /** Stores new facts about this build, this phone, its MPIN, or a payment. */
  learn: (known: Partial<Pick<Session, 'mustUpdate' | 'isBlocked' | 'blockedNumber' | 'mpin' | 'isPaying'>>) =>
    change(known),
  setMpinSetupStatus: (mpinSetupStatus: boolean) => change({ mpinSetupStatus }),
  termsAccepted: () => change({ isTermsAccepted: true }),
  storeIsDeviceExistsDetails: (firstApp: Session['firstApp'], isStoreExists: boolean, isActivated: boolean) =>
    change({ firstApp, isStoreExists, isActivated }),
  /**
   * `_marks` has no effect. For a sign-in by an agent's QR code, use `setIsTovraAccountQRLoginSQ` and
   * `setIsTovraAccountQRLoginES`.
   */
  setShowSecurityQuestions: (showSecurityQuestions: boolean, ..._marks: boolean[]) => change({ showSecurityQuestions }),
  /** If set to true, the app asks the security questions at each start until the owner has saved the answers. */
  setIsTovraAccountQRLoginSQ: (isTovraAccountQRLoginSQ: boolean) => {
    keyValueStore.set(storageKeys.SECURITY_QUESTIONS_DUE, isTovraAccountQRLoginSQ);
    change({ isTovraAccountQRLoginSQ });
  },
  setShowEducationalScreens: (showEducationalScreens: boolean) => change({ showEducationalScreens }),
  /** If set to true, the app shows the introduction at each start until the owner has reached its last page. */
  setIsTovraAccountQRLoginES: (isTovraAccountQRLoginES: boolean) => {
    keyValueStore.set(storageKeys.INTRODUCTION_DUE, isTovraAccountQRLoginES);
    change({ isTovraAccountQRLoginES });
  },
};

type SessionContext = Session & typeof sessionOperations;

let current: SessionContext = { ...initialSession, ...sessionOperations };
const listeners = new Set<() => void>();
const signOutListeners = new Set<() => void>();
let ended = 0;
let standings = 0;

const change = (fields: Partial<Session>) => {
  const names = Object.keys(fields) as (keyof Session)[];
  if (names.every((name) => current[name] === fields[name])) return;
  current = { ...current, ...fields };
  current.mPinVerified = current.mpin === 'proved';
  for (const listener of [...listeners]) listener();
};

/** The current session, for code outside React. */
export const getSession = () => current;

/**
 * The number of sessions that have ended in this run. If it changes during a request, the answer belongs to an old
 * session.
 */
export const endedSessions = () => ended;

/**
 * Call it when the phone was blocked, its MPIN was entered correctly or the account has changed. The app then ignores
 * the answers to all earlier requests for the status of this phone.
 */
export const discardPhoneAnswers = () => {
  standings++;
};
export const phoneChangeCount = () => standings;

const subscribeSession = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Calls `listener` at each sign-out, before the signed-out screens show, so that it can remove the account's data. */
export const onSignedOut = (listener: () => void) => {
  signOutListeners.add(listener);
  return () => void signOutListeners.delete(listener);
};

/** The gate that the owner sees now, or "open" if the owner can use the app (see `gateOf`). */
export const gateNow = () => gateOf(current, envConfig.IS_MPIN_ALLOWED);

/**
 * Calls `tell` once the same owner has signed in again and is back in the app. It is never called for another account.
 */
export const afterSignInAgain = (tell: () => void) => {
  const { signIns } = current;
  const session = ended;
  const unsubscribe = subscribeSession(() => {
    const isBackIn = current.signIns > signIns && gateNow() === 'open';
    if (isBackIn || session !== ended) unsubscribe();
    if (isBackIn && session === ended) tell();
  });
};

export const useGate = () => useSyncExternalStore(subscribeSession, gateNow, gateNow);

const signInsNow = () => current.signIns;
export const useSignIns = () => useSyncExternalStore(subscribeSession, signInsNow, signInsNow);

export const useAuthContext = () => useSyncExternalStore(subscribeSession, getSession, getSession);

export const AuthContext = createContext(current);

export const AuthContextProvider = ({ children }: PropsWithChildren) =>
  createElement(AuthContext.Provider, { value: useAuthContext() }, children);
