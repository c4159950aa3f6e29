import { isOlderVersion } from '@/account/rules/isOlderVersion';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { appVersion, packageId } from '@/platform/device/appVersion';
import { initiateAPI } from '@/services/requests/sending/initiateAPI';

/** Here, a token is the part of `text` between the markers `start` and `end`. HTML tags are left out. */
export const getTokenValue = (start: string, end: string, text: string) =>
  (text.split(start)[1] ?? '')
    .split(end)[0]!
    .replace(/<[^>]*>/g, '')
    .trim();

/** Reads the newest version of this app from its page in the app store. */
const checkStoreLiveVersion = async () => {
  const { data } = await initiateAPI<string>({
    baseURL: envConfig.PLAY_STORE_ZT_BASE_URL,
    path: restPaths.PLAY_STORE.APP_DETAILS,
    params: { id: packageId, gl: 'ph' },
    isSignedIn: false,
  });
  return getTokenValue('[[["', '"]]', String(data.data ?? '')) || appVersion;
};

/**
 * Despite its name, this function returns nothing. It saves whether the app store has a newer version than the
 * installed one. If the check fails, the saved value doesn't change.
 */
export const getReleasedAppVersion = async () => {
  const released = await checkStoreLiveVersion().catch(() => '');
  if (released) keyValueStore.set(storageKeys.SHOULD_APP_UPDATE, String(isOlderVersion(appVersion, released)));
};
