import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { HostEvent } from './hostEvent';

/** The module that connects this app with the host app around it. A build without a host app has none. */
const host: Readonly<Record<string, ((...values: unknown[]) => void) | undefined>> | undefined =
  NativeModules.StorelineHost;

export const onHostEvent = (listener: (event: HostEvent) => void) => {
  const subscription = DeviceEventEmitter.addListener('StorelineHostEvent', ({ code, data }: Partial<HostEvent>) =>
    listener({ code: Number(code), data: data ?? {} }),
  );
  return () => subscription.remove();
};

/** Calls an operation of the host app. False if the host app doesn't have it. */
export const callHost = (operation: string, ...values: unknown[]) => {
  host?.[operation]?.(...values);
  return Boolean(host?.[operation]);
};
