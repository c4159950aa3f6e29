import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { HostEvent } from './hostEvent';

/** The module through which a host app serves this one. A build that stands alone has none. */
const host: Readonly<Record<string, ((...values: unknown[]) => void) | undefined>> | undefined =
  NativeModules.StorelineHost;

export const onHostEvent = (listener: (event: HostEvent) => void) => {
  const subscription = DeviceEventEmitter.addListener('StorelineHostEvent', ({ code, data }: Partial<HostEvent>) =>
    listener({ code: Number(code), data: data ?? {} }),
  );
  return () => subscription.remove();
};

/** Hands a call to the host app; false when there is none to take it. */
export const callHost = (operation: string, ...values: unknown[]) => {
  host?.[operation]?.(...values);
  return Boolean(host?.[operation]);
};
