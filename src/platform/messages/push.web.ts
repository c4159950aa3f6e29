import type { PushMessage } from './pushMessage';

/** Pages have no push service. To try a push message, dispatch it as the `detail` of a `storeline:push` event. */
export const getPushToken = async (): Promise<string | undefined> => undefined;

export const giveUpPushToken = async () => {};

export const onPushToken = (_listener: (token: string) => void) => () => {};

export const onPushMessage = (listener: (message: PushMessage) => void) => {
  const hear = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  addEventListener('storeline:push', hear);
  return () => removeEventListener('storeline:push', hear);
};
