import { inLanguage, type Words } from '../settings';
import { takeDueReminders } from './reminders';
import type { Store } from './stores';
import { day, localTime } from './time';
import { perStore, type World } from './world';

/** A message as the app reads it; times by the owner's clock. */
export interface InboxMessage {
  id: number;
  subject: string;
  text: string;
  image: string;
  file: string;
  is_read: '0' | '1';
  created_at: string;
  updated_at: string;
  /** A place in the app, or an address. */
  redirect_to: string;
  inbox_params: Record<string, unknown>;
}

type NewMessage = Partial<InboxMessage> & Pick<InboxMessage, 'subject' | 'text'>;

const message = (world: World, moment: number, fields: NewMessage): InboxMessage => ({
  id: Number(world.newId()),
  image: '',
  file: '',
  is_read: '0',
  created_at: localTime(moment),
  updated_at: localTime(moment),
  redirect_to: '',
  inbox_params: {},
  ...fields,
});

const welcome: [Words, Words][] = [
  [
    ['Welcome!', 'Welcome!'],
    ['Libre ang delivery ng una mong order.', 'Your first order gets free delivery.'],
  ],
];

const usual: [Words, Words][] = [
  [
    ['7 AM deals bukas', '7 AM deals tomorrow'],
    [
      '15% off sa Gatasa evaporated milk, 7 hanggang 9 ng umaga.',
      'Gatasa evaporated milk, 15% off from 7 to 9 in the morning.',
    ],
  ],
  [
    ['Parating na ang order mo', 'Your order is on its way'],
    ['Darating ang rider ngayon, 9 AM hanggang 12 NN.', 'The rider arrives today between 9 AM and 12 noon.'],
  ],
  [
    ['Bago: magbayad sa suppliers', 'New: pay your suppliers'],
    [
      'Bayaran ang Kanto Supply at iba pa gamit ang Wallet o Ledra mo.',
      'Pay Kanto Supply and others with your Wallet or store credit.',
    ],
  ],
];

const keptMessages = perStore((world, store): InboxMessage[] =>
  (store.orderCount ? usual : welcome).map(([subject, text], index) =>
    message(world, world.startedAt - (index + 0.5) * day, {
      subject: inLanguage(world, subject),
      text: inLanguage(world, text),
      is_read: index === 2 ? '1' : '0',
    }),
  ),
);

/** The messages of each store, the newest first. Products that have come in again report themselves. */
export const inboxOf = (world: World, store: Store): InboxMessage[] => {
  const kept = keptMessages(world, store);
  for (const { name } of takeDueReminders(world, store)) {
    kept.unshift(
      message(world, world.now(), {
        subject: inLanguage(world, ['May stock na ulit', 'Back in stock']),
        text: inLanguage(world, [`Puwede mo nang orderin ang ${name}.`, `You can order ${name} again.`]),
      }),
    );
  }
  return kept;
};

export const sendMessage = (world: World, store: Store, fields: NewMessage) => {
  const sent = message(world, world.now(), fields);
  inboxOf(world, store).unshift(sent);
  return sent;
};
