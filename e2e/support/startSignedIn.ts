import type { Page } from '@playwright/test';
import { deviceKeys, storageKeys } from '../../src/contract/names/storageKeys';
import { sessionKeys } from '../../src/contract/settings';
import type { Sandbox } from './sandbox';

/**
 * Signs in the owner with the given username on a phone that hasn't opened the app yet. `stored` holds further values
 * for the phone's storage.
 */
export const rememberSignIn = async (
  page: Page,
  sandbox: Sandbox,
  username = 'rosa.sarisari',
  stored: Readonly<Record<string, string>> = {},
) => {
  const { access_token, refresh_token, profile } = await sandbox.openSession(username);
  const { mobile, name } = await sandbox.store(username);
  const values = {
    [sessionKeys.ACCCESS_TOKEN]: access_token,
    [sessionKeys.REFRESH_TOKEN]: refresh_token,
    [storageKeys.CONTACT_NO]: mobile,
    [storageKeys.USER_NAME]: username,
    [storageKeys.STORE_NAME]: name,
    [storageKeys.ADDRESS]: profile.store.store_profile.address,
    [storageKeys.PROFILE]: JSON.stringify(profile),
    [storageKeys.STORE_PROFILE]: JSON.stringify(profile.store.store_profile),
    [storageKeys.FMCG_ACCOUNT_ID]: profile.fmcg_account_id,
    [storageKeys.FMCG_STORE_ID]: profile.fmcg_store_id,
    [storageKeys.FMCG_JWT_TOKEN]: profile.fmcg_token,
    // The owner has already seen the introduction to the services.
    [storageKeys.E_KALYO_CAROUSEL]: 'true',
    ...stored,
  };
  const entries = Object.entries(values).map(([key, value]) => [key, value, deviceKeys.includes(key)] as const);
  // Stores the values only before the first page opens. Otherwise a reload would overwrite what the app has stored
  // since then.
  await page.addInitScript((items) => {
    if (sessionStorage.getItem('flow')) return;
    sessionStorage.setItem('flow', 'started');
    for (const [key, value, isLasting] of items) {
      (isLasting ? localStorage : sessionStorage).setItem(`storeline:${key}`, `s${value}`);
    }
  }, entries);
};

/**
 * Signs in an owner as `rememberSignIn` does, and opens the home screen. A flow that opens another screen first calls
 * `rememberSignIn` itself, because each opening of the page takes seconds.
 */
export const startSignedIn = async (
  page: Page,
  sandbox: Sandbox,
  username?: string,
  stored?: Readonly<Record<string, string>>,
) => {
  await rememberSignIn(page, sandbox, username, stored);
  await page.goto('/');
};
