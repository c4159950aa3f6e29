import type { Service } from '../service';
import type { Store } from '../world/stores';
import { day, localTime } from '../world/time';
import type { World } from '../world/world';

const messages = [
  ['7 AM deals bukas', 'Gatasa evaporated milk, 15% off from 7 to 9 in the morning.'],
  ['Your order is on its way', 'The rider arrives today between 9 AM and 12 noon.'],
  ['New: pay your suppliers', 'Pay Kanto Supply and others with your Tokara or store credit.'],
];

const inboxOf = (world: World, store: Store) =>
  (store.orderCount ? messages : [['Welcome!', 'Your first order gets free delivery.']]).map(
    ([subject, text], index) => ({
      id: Number(store.storeId) * 10 + index,
      subject,
      text,
      image: '',
      file: '',
      is_read: index === 2 ? '1' : '0',
      created_at: localTime(world.startedAt - (index + 0.5) * day),
      updated_at: localTime(world.startedAt - (index + 0.5) * day),
      redirect_to: '',
      inbox_params: {},
    }),
  );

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
