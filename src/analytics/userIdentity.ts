import { useEffect } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { onSignedOut } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { operatingSystem } from '@/platform/device/device';
import { analyticsServices } from '@/platform/vendors/analyticsServices';
import { attempt } from './attempt';
import { setUserProperties } from './destinations/firebaseAnalytics';
import { toMoEngage } from './destinations/moEngage';
import { hanselPutAttribute, smartechClearUserIdentity, smartechLogin } from './destinations/smartech';
import { withoutSecrets } from './parameters';

const { moEngage, fullStory, firebase } = analyticsServices;

/**
 * Reports to the analytics services which account the next events belong to. If one of these services fails, the next
 * call of `setUserAttributes` tries again.
 */
const handOverIdentity = (accountId: string) => {
  const isDone = [
    toMoEngage(() => moEngage.setUniqueId(accountId)),
    attempt(() => firebase.setUserId(accountId)),
    smartechLogin(),
  ].every(Boolean);
  if (isDone) keyValueStore.set(storageKeys.MOENGAGE_LOGGED_IN, 'true');
};

/** Makes the analytics services forget the account, because another owner may sign in on this phone next. */
export const forgetIdentity = () => {
  keyValueStore.deleteItem(storageKeys.MOENGAGE_LOGGED_IN);
  toMoEngage(() => moEngage.logout());
  attempt(() => fullStory.anonymize());
  attempt(() => firebase.setUserId(null));
  smartechClearUserIdentity();
};

/** Sends data about the signed-in store to the analytics services. A field that is null or undefined is left out. */
export const setUserAttributes = ({ attributes = {} }: { attributes?: object }) => {
  toMoEngage(() => moEngage.setUserAttribute('app_name', envConfig.MOENGAGE_APP_NAME));
  const fields = Object.entries(withoutSecrets(attributes)).filter(([, value]) => value != null);
  const accountId = String(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID));
  if (!fields.length || !accountId) return;

  if (!keyValueStore.get(storageKeys.MOENGAGE_LOGGED_IN)) handOverIdentity(accountId);
  const given = Object.fromEntries(fields);
  const name = String(given.name ?? '');
  toMoEngage(() => {
    if (name) moEngage.setUserName(name);
    for (const [field, value] of fields) moEngage.setUserAttribute(field, value);
  });
  attempt(() => {
    if (name) fullStory.identify(accountId, name);
    fullStory.setUserVars(given);
  });
  attempt(() => setUserProperties(given));
  attempt(() => hanselPutAttribute(given));
};

/**
 * Starts the marketing service MoEngage when the app starts. After a sign-out, this hook makes all analytics services
 * forget the owner.
 */
export const useMoEngage = () => {
  useEffect(() => {
    toMoEngage(() => {
      if (operatingSystem === 'android') moEngage.requestPushPermission();
      moEngage.initialize(envConfig.MOENGAGE_APP_ID);
      if (operatingSystem === 'ios') moEngage.registerForPush();
    });
    return onSignedOut(forgetIdentity);
  }, []);
};
