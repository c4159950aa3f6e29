import { createContext, createElement, type PropsWithChildren, useSyncExternalStore } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { recordError } from '@/platform/vendors/crashReports';
import { keyValueStore } from './keyValueStore';
import { forgetAccount } from './session/forgetAccount';
import { getAccessToken } from './session/tokens';
import { envConfig } from './settings/envConfig';
import { dispatch, signedOut } from './state/store';

export interface Session {
  /** The session is still being restored. */
  isLoading: boolean;
  isSignout: boolean;
  accessToken: string | null;
  isTermsAccepted: boolean;
  showSecurityQuestions: boolean;
  showEducationalScreens: boolean;
  mPinVerified: boolean;
  isTovraAccountQRLoginSQ: boolean;
  isTovraAccountQRLoginES: boolean;
  deviceIntelligence: Record<string, unknown> | null;
  mpinSetupStatus: boolean;
  mpinEnabled: boolean;
  firstApp: string | boolean | null;
  isStoreExists: boolean;
  isActivated: boolean;
  /** The sign-in could not be renewed: the next login clears this and returns to the app. */
  isTokenExpired: boolean;
}

const initialSession: Session = {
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

const signIn = (accessToken: string) => change({ accessToken, isSignout: false, isLoading: false });

/** Ends the session: what the device and the app's state hold of the account goes with it. */
const signOut = () => {
  for (const drop of [forgetAccount, () => dispatch(signedOut()), ...signOutListeners]) {
    try {
      drop();
    } catch (error) {
      recordError(error);
    }
  }
  ended++;
  change({ ...initialSession, isTermsAccepted: current.isTermsAccepted, isLoading: false, isSignout: true });
};

/** Takes up the session that an earlier run has left, if there is one. */
const bootAppCheckToken = () => {
  const accessToken = getAccessToken() || null;
  const isTermsAccepted = keyValueStore.get(envConfig.IS_TERMS_ACCEPTED) === 'TRUE';
  const isTovraAccountQRLoginSQ = keyValueStore.getBoolean(storageKeys.SECURITY_QUESTIONS_DUE) ?? false;
  change({ accessToken, isTermsAccepted, isTovraAccountQRLoginSQ, isSignout: !accessToken, isLoading: false });
};

/** The same functions for the life of the app: outside React they are called as they stand. */
export const sessionOperations = {
  signIn,
  signOut,
  bootAppCheckToken,
  setTokenExpired: (isTokenExpired: boolean) => change({ isTokenExpired }),
  setMPINVerified: (mPinVerified: boolean) => change({ mPinVerified }),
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
  setIsTovraAccountQRLoginES: (isTovraAccountQRLoginES: boolean) => change({ isTovraAccountQRLoginES }),
};

type SessionContext = Session & typeof sessionOperations;

let current: SessionContext = { ...initialSession, ...sessionOperations };
const listeners = new Set<() => void>();
const signOutListeners = new Set<() => void>();
let ended = 0;

const change = (fields: Partial<Session>) => {
  const names = Object.keys(fields) as (keyof Session)[];
  if (names.every((name) => current[name] === fields[name])) return;
  current = { ...current, ...fields };
  for (const listener of [...listeners]) listener();
};

/** The session as it stands, for code outside React. */
export const getSession = () => current;

/** How many sessions have ended in this run: tells whether an answer still belongs to whoever asked. */
export const endedSessions = () => ended;

const subscribeSession = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Calls `listener` at each sign-out, before the signed-out screens show, to drop what belonged to the account. */
export const onSignedOut = (listener: () => void) => {
  signOutListeners.add(listener);
  return () => void signOutListeners.delete(listener);
};

export const useAuthContext = () => useSyncExternalStore(subscribeSession, getSession, getSession);

export const AuthContext = createContext(current);

export const AuthContextProvider = ({ children }: PropsWithChildren) =>
  createElement(AuthContext.Provider, { value: useAuthContext() }, children);
