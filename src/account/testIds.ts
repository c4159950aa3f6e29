export const testIds = {
  LOCATION_CONFIRMATION: {
    FIND_BUTTON: 'location-find-btn',
    ALLOW_BUTTON: 'location-allow-btn',
    SKIP_BUTTON: 'location-skip-btn',
  },
  EDIT_MAP_PIN: { MAP: 'map-pin-map', MY_LOCATION: 'map-pin-my-location-btn', SAVE_BUTTON: 'map-pin-save-btn' },
  CAPTURE_IMAGE: { PHOTO: 'capture-image-photo', BUTTON: 'capture-image-btn' },
  CAMERA_ACCESS: {
    CHECK_LOCATION_BUTTON: 'store-photo-open-camera-btn',
    SIGN_UP_ALLOW_CAMERA_ACCESS_BTN: 'store-photo-allow-btn',
    SIGN_UP_CANCLE_CAMERA_ACCESS_BTN: 'store-photo-cancel-btn',
  },
} as const;
