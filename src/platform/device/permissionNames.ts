export type AndroidPermission =
  'READ_CONTACTS' | 'CAMERA' | 'WRITE_EXTERNAL_STORAGE' | 'READ_EXTERNAL_STORAGE' | 'ACCESS_FINE_LOCATION';

export type IosPermission =
  | 'CONTACTS'
  | 'CAMERA'
  | 'PHOTO_LIBRARY_ADD_ONLY'
  | 'PHOTO_LIBRARY'
  | 'MEDIA_LIBRARY'
  | 'LOCATION_WHEN_IN_USE'
  | 'APP_TRACKING_TRANSPARENCY';

export type PermissionName = AndroidPermission | IosPermission;

/**
 * `blocked` means that the system doesn't ask again, so the owner has to open its settings. `unavailable` means that
 * this device has no such permission.
 */
export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable';
