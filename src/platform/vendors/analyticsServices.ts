import { runtimeSettings } from '@/platform/host/runtimeSettings';

/**
 * This file replaces the outside services for marketing, analytics, session recording and crash reports, because the
 * app has no keys for them. It only keeps the latest calls on the device, so that tests and developers can read them.
 */
interface HandedOver {
  operation: string;
  values: readonly unknown[];
}

const limit = 500;
const list: HandedOver[] = [];

/** The recorded calls to the analytics services, oldest first. */
export const handedOver = (): readonly HandedOver[] => list;

/** Returns the recorded calls to the analytics services, and empties the list. */
export const takeHandedOver = () => list.splice(0);

const keep =
  <Values extends unknown[]>(operation: string) =>
  (...values: Values) => {
    list.push({ operation, values });
    if (list.length > limit) list.shift();
  };

type Texts = Readonly<Record<string, string>>;
/** The action that the owner has chosen in a campaign, which is a marketing message inside the app. */
export interface CampaignPayload {
  action?: { actionType?: string; navigationType?: string; navigationUrl?: string };
}

type Values = Readonly<Record<string, unknown>>;

export const analyticsServices = {
  moEngage: {
    requestPushPermission: keep<[]>('moEngage.requestPushPermission'),
    initialize: keep<[appId: string]>('moEngage.initialize'),
    registerForPush: keep<[]>('moEngage.registerForPush'),
    trackEvent: keep<[name: string, attributes: Texts]>('moEngage.trackEvent'),
    setUniqueId: keep<[id: string]>('moEngage.setUniqueId'),
    setUserName: keep<[name: string]>('moEngage.setUserName'),
    setUserAttribute: keep<[name: string, value: unknown]>('moEngage.setUserAttribute'),
    logout: keep<[]>('moEngage.logout'),
    passFcmPushToken: keep<[token: string]>('moEngage.passFcmPushToken'),
    showInApp: keep<[]>('moEngage.showInApp'),
    /** To test this in a browser, call `dispatchEvent(new CustomEvent(`storeline:${name}`, { detail: payload }))`. */
    setEventListener: (name: string, listener: (payload: CampaignPayload) => void) =>
      globalThis.addEventListener?.(`storeline:${name}`, (event) => listener((event as CustomEvent).detail)),
  },
  fullStory: {
    event: keep<[name: string, parameters: Values]>('fullStory.event'),
    identify: keep<[id: string, displayName: string]>('fullStory.identify'),
    anonymize: keep<[]>('fullStory.anonymize'),
    setUserVars: keep<[values: Values]>('fullStory.setUserVars'),
    startPage: keep<[name: string]>('fullStory.startPage'),
    restart: keep<[]>('fullStory.restart'),
    shutdown: keep<[]>('fullStory.shutdown'),
  },
  firebase: {
    logEvent: keep<[name: string, parameters: Values]>('firebase.logEvent'),
    setUserId: keep<[id: string | null]>('firebase.setUserId'),
    setUserProperty: keep<[name: string, value: string]>('firebase.setUserProperty'),
  },
  facebook: {
    logEvent: keep<[name: string, parameters: Texts]>('facebook.logEvent'),
  },
  smartech: {
    login: keep<[identity: string]>('smartech.login'),
    logoutAndClearIdentity: keep<[]>('smartech.logoutAndClearIdentity'),
    trackEvent: keep<[name: string, parameters: Values]>('smartech.trackEvent'),
    updateProfile: keep<[attributes: Values]>('smartech.updateProfile'),
  },
  branch: {
    logEvent: keep<[name: string, customData: Texts]>('branch.logEvent'),
  },
  crashes: {
    recordError: keep<[error: Error]>('crashes.recordError'),
    log: keep<[line: string]>('crashes.log'),
    setAttribute: keep<[name: string, value: string]>('crashes.setAttribute'),
  },
};

if (process.env.NODE_ENV !== 'production' || Object.keys(runtimeSettings()).length) {
  Object.assign(globalThis, { storelineAnalytics: { handedOver, takeHandedOver } });
}
