import { askForLocation, isLocationGranted } from './location';
import type { PermissionName, PermissionResult } from './permissionNames';

const askForCamera = async () => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true });
  for (const track of stream.getTracks()) track.stop();
  return true;
};

const isCameraGranted = async () =>
  (await navigator.permissions.query({ name: 'camera' as PermissionDescriptor['name'] })).state === 'granted';

/**
 * The permissions that a browser knows. Photos and contacts need none, because the user picks or saves them by hand.
 */
const kinds: Partial<Record<PermissionName, { ask: () => Promise<boolean>; isGranted: () => Promise<boolean> }>> = {
  CAMERA: { ask: askForCamera, isGranted: isCameraGranted },
  ACCESS_FINE_LOCATION: { ask: askForLocation, isGranted: isLocationGranted },
};

const ask = async (name: PermissionName): Promise<PermissionResult> => {
  const isGranted = await (kinds[name]?.ask() ?? true);
  return isGranted ? 'granted' : 'denied';
};

export const askPermissions = async (names: readonly PermissionName[]): Promise<Record<string, PermissionResult>> => {
  const results: Record<string, PermissionResult> = {};
  for (const name of names) results[name] = await ask(name).catch(() => 'denied' as const);
  return results;
};

export const isPermissionGranted = async (name: PermissionName): Promise<boolean> => kinds[name]?.isGranted() ?? true;
