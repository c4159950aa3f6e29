import type { Service } from '../service';
import { inboxOf } from '../world/inbox';
import { localTime } from '../world/time';

export default {
  rest: {
    MESSAGES_HISTORY_BASE_URL: {
      'GET history': ({ world, store, query }) => ({
        list: inboxOf(world, store).filter(({ updated_at }) => updated_at > (query.last_updated_at ?? '')),
        last_updated_at: localTime(world.now()),
      }),
    },
  },
} satisfies Service;
