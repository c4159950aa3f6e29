import { createContext, createElement, type PropsWithChildren, useSyncExternalStore } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { recordError } from '@/platform/vendors/crashReports';
import { keyValueStore } from './keyValueStore';
import { forgetAccount } from './session/forgetAccount';
import { gateOf, type Known } from './session/gate';
import { getLiveAccessToken, resetToken } from './session/tokens';
import { envConfig } from './settings/envConfig';
import { dispatch, signedOut } from './state/store';

export interface Session extends Known {
  /** How often an owner has signed in since the start: each time the app begins anew. */
  signIns: number;
  /** Whose wrong tries have blocked this phone just now: ten digits, none where a call wouldn't reach them. */
  blockedNumber?: string;
  accessToken: string | null;
  isTermsAccepted: boolean;
  showSecurityQuestions: boolean;
  /** Follows from `mpin`. */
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
  if (isAnew) outdateAnswers();
  const anew = isAnew && { mpin: 'asking' as const, signIns: current.signIns + 1 };
  change({ accessToken, isSignout: false, isLoading: false, isTokenExpired: false, ...anew });
};

/** Leaves the account: what the device and the app's state hold of the account goes with it. */
const signOut = () => {
  for (const drop of [forgetAccount, () => dispatch(signedOut()), ...signOutListeners]) {
    try {
      drop();
    } catch (error) {
      recordError(error);
    }
  }
  ended++;
  outdateAnswers();
  const { isTermsAccepted, mustUpdate, isBlocked, signIns } = current;
  change({ ...initialSession, isTermsAccepted, mustUpdate, isBlocked, signIns, isLoading: false, isSignout: true });
};

/** Takes up the session that an earlier run has left, if there is one. */
const bootAppCheckToken = () => {
  const accessToken = getLiveAccessToken() || null;
  const isTermsAccepted = keyValueStore.get(envConfig.IS_TERMS_ACCEPTED) === 'TRUE';
  const isTovraAccountQRLoginSQ = keyValueStore.getBoolean(storageKeys.SECURITY_QUESTIONS_DUE) ?? false;
  const isTovraAccountQRLoginES = keyValueStore.getBoolean(storageKeys.INTRODUCTION_DUE) ?? false;
  // What the phone still holds of an account waits for its owner.
  const isTokenExpired = !accessToken && Boolean(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID));
  const isSignout = !accessToken && !isTokenExpired;
  const owed = { isTovraAccountQRLoginSQ, isTovraAccountQRLoginES };
  change({ accessToken, isTermsAccepted, ...owed, isSignout, isTokenExpired, isLoading: false });
};

/** The same functions for the life of the app: outside React they are called as they stand. */
export const sessionOperations = {
  signIn,
  signOut,
  bootAppCheckToken,
  setTokenExpired: (isTokenExpired: boolean) => {
    // The next start knows it by this, also without a connection.
    if (isTokenExpired) resetToken(envConfig.REFRESH_TOKEN);
    change({ isTokenExpired });
  },
  setMPINVerified: (isVerified: boolean) => {
    if (isVerified) outdateAnswers();
    change({ mpin: isVerified ? 'proved' : 'held' });
  },
  /** What has become known of this build, this phone, the MPIN on it, and a payment. */
  learn: (known: Partial<Pick<Session, 'mustUpdate' | 'isBlocked' | 'blockedNumber' | 'mpin' | 'isPaying'>>) =>
    change(known),
  setMpinSetupStatus: (mpinSetupStatus: boolean) => change({ mpinSetupStatus }),
  termsAccepted: () => change({ isTermsAccepted: true }),
  storeIsDeviceExistsDetails: (firstApp: Session['firstApp'], isStoreExists: boolean, isActivated: boolean) =>
    change({ firstApp, isStoreExists, isActivated }),
  /** Callers also tell the two marks of a login by agent QR code, which have setters of their own. */
  setShowSecurityQuestions: (showSecurityQuestions: boolean, ..._marks: boolean[]) => change({ showSecurityQuestions }),
  /** Security questions are due until their answers are saved, also after the app was closed. */
  setIsTovraAccountQRLoginSQ: (isTovraAccountQRLoginSQ: boolean) => {
    keyValueStore.set(storageKeys.SECURITY_QUESTIONS_DUE, isTovraAccountQRLoginSQ);
    change({ isTovraAccountQRLoginSQ });
  },
  setShowEducationalScreens: (showEducationalScreens: boolean) => change({ showEducationalScreens }),
  /** So is the introduction, until its last page. */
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

/** The session as it stands, for code outside React. */
export const getSession = () => current;

/** How many sessions have ended in this run: tells whether an answer still belongs to whoever asked. */
export const endedSessions = () => ended;

/**
 * The phone was blocked, its MPIN proved, or the owner is another: what the services were asked of this phone before
 * says nothing any more.
 */
export const outdateAnswers = () => {
  standings++;
};
export const standingChanges = () => standings;

const subscribeSession = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Calls `listener` at each sign-out, before the signed-out screens show, to drop what belonged to the account. */
export const onSignedOut = (listener: () => void) => {
  signOutListeners.add(listener);
  return () => void signOutListeners.delete(listener);
};

/** What the owner has in front of them now. */
export const gateNow = () => gateOf(current, envConfig.IS_MPIN_ALLOWED);

/** Calls it once the owner has signed in anew and is in the app again. For another account it is never called. */
export const onceBackIn = (tell: () => void) => {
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
