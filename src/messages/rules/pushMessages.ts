import { getModifiedDeeplinkPath } from '@/contract/names/linkCommands';
import type { RedirectionRule } from '@/core/state/inAppLinkSlice';
import { parseAddress } from '@/core/values/addresses';
import { isEmpty } from '@/core/values/isEmpty';
import type { PushMessage } from '@/platform/messages/pushMessage';

type Fields = Readonly<Record<string, unknown>>;

/** What to show of a message that comes while the app is open; nothing when it is empty. */
export const contentOf = ({ data, notification }: PushMessage) => {
  const source = [data, notification].find((part) => !isEmpty(part)) as Record<string, string> | undefined;
  return source && { title: source.title ?? '', body: source.message ?? source.body ?? '', data: source };
};

/** The place that a notification speaks of; nothing when its address names none. */
export const placeOf = ({ url }: Fields): RedirectionRule | undefined => {
  const address = parseAddress(url);
  const title = address && getModifiedDeeplinkPath(address.pathname);
  if (!title) return undefined;
  const parameter = (name: string) => address.searchParams.get(name) ?? '';
  return {
    from: 'pns',
    title,
    id: parameter('id'),
    query: parameter('query'),
    merchant_id: parameter('merchant_id'),
  };
};
