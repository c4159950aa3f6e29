import { getModifiedDeeplinkPath } from '@/contract/names/linkCommands';
import { parseAddress } from '@/core/values/addresses';
import { isEmpty } from '@/core/values/isEmpty';
import type { PushMessage } from '@/platform/messages/pushMessage';
import { recordError } from '@/platform/vendors/crashReports';

/** The text of a message that comes while the app is open, or nothing if the message is empty. */
export const contentOf = ({ data, notification }: PushMessage) => {
  const source = [data, notification].find((part) => !isEmpty(part)) as Record<string, string> | undefined;
  return source && { title: source.title ?? '', body: source.message ?? source.body ?? '', data: source };
};

/** Reads the parts of a notification's URL that say what to open. If a part is missing, its value is an empty text. */
export const parseURLParamsNotificationData = (url: unknown) => {
  const address = parseAddress(url);
  if (url && !address) recordError(new Error('The link of a notification is no valid URL'));
  const parameter = (name: string) => address?.searchParams.get(name) ?? '';
  return {
    id: parameter('id'),
    query: parameter('query'),
    merchant_id: parameter('merchant_id'),
    pathName: address ? getModifiedDeeplinkPath(address.pathname) : '',
  };
};
