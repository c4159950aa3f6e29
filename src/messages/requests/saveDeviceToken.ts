import { runOperation } from '@/services/requests/runOperation';

export const SAVE_DEVICE_TOKEN = `
  mutation saveDeviceToken($device_token: String) {
    response: save_device_token(device_token: $device_token) { __typename }
  }
`;

/**
 * Registers this phone for push messages. If this fails, `runOperation` records the error, and the app tries again at
 * its next start.
 */
export const saveDeviceToken = (device_token: string) =>
  runOperation({ query: SAVE_DEVICE_TOKEN, location: 'SAVE_DEVICE_TOKEN', variables: { device_token } }).catch(
    () => {},
  );
