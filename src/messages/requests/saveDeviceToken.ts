import { runOperation } from '@/services/requests/runOperation';

export const SAVE_DEVICE_TOKEN = `
  mutation saveDeviceToken($device_token: String) {
    response: save_device_token(device_token: $device_token) { message }
  }
`;

/** Has the services reach this phone. A failure is recorded already, and the next start tries again. */
export const saveDeviceToken = (device_token: string) =>
  runOperation({ query: SAVE_DEVICE_TOKEN, location: 'SAVE_DEVICE_TOKEN', variables: { device_token } }).catch(
    () => {},
  );
