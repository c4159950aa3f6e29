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

/** `blocked`: the system asks no more, only its settings can change it. `unavailable`: there is nothing to ask for. */
export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable';
