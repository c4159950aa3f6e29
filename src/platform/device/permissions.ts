// biome-ignore lint/correctness/useReactNativePlatformComponents: the browser has permissions.web.ts
import { PermissionsAndroid } from 'react-native';
import { askInTurn } from './askInTurn';
import type { PermissionName, PermissionResult } from './permissionNames';

type Known = keyof typeof PermissionsAndroid.PERMISSIONS;

const known = (name: PermissionName) => PermissionsAndroid.PERMISSIONS[name as Known];
const results = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

/** Asks the user for all missing permissions at once. */
export const askPermissions = async (names: readonly PermissionName[]): Promise<Record<string, PermissionResult>> => {
  const answers = await askInTurn(() => PermissionsAndroid.requestMultiple(names.map(known).filter(Boolean)));
  return Object.fromEntries(names.map((name) => [name, results[answers[known(name)]] ?? 'unavailable']));
};

/** Checks a permission without asking the user for it. */
export const isPermissionGranted = (name: PermissionName): Promise<boolean> => PermissionsAndroid.check(known(name));
