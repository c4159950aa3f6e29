import type { HostEvent } from './hostEvent';

/**
 * A browser has no host app. To try a message of a host app, dispatch it as the `detail` of a `storeline:host` event.
 */
export const onHostEvent = (listener: (event: HostEvent) => void) => {
  const hear = (event: Event) => {
    const { code, data } = (event as CustomEvent<Partial<HostEvent>>).detail;
    listener({ code: Number(code), data: data ?? {} });
  };
  addEventListener('storeline:host', hear);
  return () => removeEventListener('storeline:host', hear);
};

export const callHost = (_operation: string, ..._values: unknown[]) => false;
