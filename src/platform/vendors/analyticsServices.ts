import { runtimeSettings } from '@/platform/host/runtimeSettings';

/**
 * The outside services for marketing, analytics, session recording and crash reports. Without the maker's keys
 * none of them can be reached, so what is handed over stays on the device, in a short list that tests, browser
 * flows and the developer read.
 */
interface HandedOver {
  operation: string;
  values: readonly unknown[];
}

const limit = 500;
const list: HandedOver[] = [];

/** What the services were given, oldest first. */
export const handedOver = (): readonly HandedOver[] => list;

/** The same, and the list starts anew. */
export const takeHandedOver = () => list.splice(0);

const keep =
  <Values extends unknown[]>(operation: string) =>
  (...values: Values) => {
    list.push({ operation, values });
    if (list.length > limit) list.shift();
  };

type Texts = Readonly<Record<string, string>>;
/** What the owner has pressed in a campaign. */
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
    /** Whoever tries the app in a browser presses a campaign with `dispatchEvent(new CustomEvent(…, { detail }))`. */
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
