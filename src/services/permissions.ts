import { operatingSystem } from '@/platform/device/device';
import type { AndroidPermission, IosPermission, PermissionResult } from '@/platform/device/permissionNames';
import { askPermissions, isPermissionGranted } from '@/platform/device/permissions';
import { recordError } from '@/platform/vendors/crashReports';

interface Permission {
  android: AndroidPermission;
  ios: IosPermission;
}

interface Permissions {
  android: readonly AndroidPermission[];
  ios: readonly IosPermission[];
}

export const isIos = () => operatingSystem === 'ios';

const report = (error: unknown) => recordError(new Error(String((error as Error)?.message ?? error)));

const ask = async (name: AndroidPermission | IosPermission): Promise<PermissionResult> => {
  try {
    return (await askPermissions([name]))[name] ?? 'unavailable';
  } catch (error) {
    report(error);
    return 'unavailable';
  }
};

/** Asks the user for one permission. The app has the permission only if the result is "granted". */
export const requestOnePermission = ({ android, ios }: Permission) => ask(isIos() ? ios : android);

/** Asks for several permissions at once, and gives the result of each by its name. */
export const requestMultiplePermissions = async ({
  android,
  ios,
}: Permissions): Promise<Record<string, PermissionResult>> => {
  try {
    return await askPermissions(isIos() ? ios : android);
  } catch (error) {
    report(error);
    return {};
  }
};

/** True if a permission is already granted. This never asks the user. */
export const checkPermissionsIsGranted = async ({ android, ios }: Permission): Promise<boolean> => {
  try {
    return await isPermissionGranted(isIos() ? ios : android);
  } catch (error) {
    report(error);
    return false;
  }
};

/** Only iOS asks its users whether they may be followed across apps. @public */
export const requestAppTrackingPermission = async (): Promise<PermissionResult> =>
  isIos() ? ask('APP_TRACKING_TRANSPARENCY') : 'granted';
