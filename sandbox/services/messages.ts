import type { RestCall, Service } from '../service';
import { inboxOf } from '../world/inbox';
import { withAddresses } from '../world/pictures/withAddresses';
import { day, localTime } from '../world/time';

/**
 * The messages that are new or have changed since the last request. The app keeps messages only for some days, so older
 * ones aren't sent.
 */
const history = ({ world, store, query, origin }: RestCall) => {
  const oldest = localTime(world.now() - Number(query.sent_within_days || 10) * day);
  const since = query.last_updated_at || oldest;
  const list = inboxOf(world, store)
    .filter(({ updated_at }) => updated_at > since && updated_at >= oldest)
    .map((message) => ({ ...message, file: message.file.replace('"/pages/', `"${origin}/pages/`) }));
  return { list: withAddresses(list, origin), last_updated_at: localTime(world.now()) };
};

export default { rest: { MESSAGES_HISTORY_BASE_URL: { 'GET history': history } } } satisfies Service;
