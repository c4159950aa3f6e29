import { pagePaths } from '@/contract/paths/pages';
import { linkDomain } from '@/contract/settings';
import { inLanguage, type Words } from '../settings';
import { takeReturnedProducts } from './catalog/reminders';
import { slug } from './catalog/slug';
import { linkTo } from './catalog/tools/tool';
import { inPesos } from './money';
import type { Store } from './store';
import { day, localTime } from './time';
import { topUpsOf } from './wallet/topUps';
import { perStore, type World } from './world';

/** A message as the app gets it. Its times are in the owner's time zone. */
export interface InboxMessage {
  id: number;
  subject: string;
  text: string;
  image: string;
  file: string;
  is_read: '0' | '1';
  created_at: string;
  updated_at: string;
  /** The screen or URL that a press on the message opens. */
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

/** A message that a new world already has. `age` is its age in days when the world starts. */
interface Written extends Partial<Omit<InboxMessage, 'subject' | 'text'>> {
  age: number;
  subject?: Words;
  text: Words;
}

const welcome: Written = {
  age: 0.5,
  subject: ['Welcome!', 'Welcome!'],
  text: ['Makikita mo rito ang balita at deals para sa tindahan mo.', 'News and deals for your store appear here.'],
};

const pageFile = (type: 'html' | 'video', url: string) => JSON.stringify({ type, url });

const usual: Written[] = [
  {
    age: 0.04,
    subject: ['7 AM deals: hanggang 15% off sa gatas at biskwit', '7 AM deals: up to 15% off milk and biscuits'],
    text: [
      'Gatasa, Putix at Patako sa pinakamababang presyo, 7 hanggang 9 ng umaga.',
      'Gatasa, Putix and Patako at their lowest price, from 7 to 9 in the morning.',
    ],
    image: '/pictures/messages/morning-deals.svg',
    redirect_to: linkTo('seven_am_deals'),
  },
  {
    age: 0.06,
    subject: ['Kumusta ang huli mong order?', 'How was your last order?'],
    text: [`I-rate ang delivery: https://${linkDomain}/order`, `Rate the delivery: https://${linkDomain}/order`],
  },
  {
    age: 1.5,
    subject: ['May bago na sa Kapehan', 'News from Kapehan'],
    text: ['Dumating na ang mga bagong kape.', 'The new coffees are here.'],
    image: '/pictures/messages/coffee.svg',
    redirect_to: linkTo('search?query=Kapehan'),
    is_read: '1',
  },
  {
    age: 2.5,
    subject: ['Bago: magbayad sa suppliers', 'New: pay your suppliers'],
    text: [
      `Gamitin ang Wallet o Ledra mo: https://${linkDomain}/pay_suppliers`,
      `Use your Wallet or store credit: https://${linkDomain}/pay_suppliers`,
    ],
    is_read: '1',
  },
  {
    age: 3.5,
    subject: ['Raffle: LIVE', 'Raffle: LIVE'],
    text: ['Bawat order na lampas ₱1,000 ay may entry.', 'Each order above ₱1,000 brings an entry.'],
    inbox_params: {
      text_to_be_replaced: 'LIVE',
      replacement_text: 'ENDED',
      text_to_be_replaced_duration: 2 * day,
    },
    is_read: '1',
  },
  {
    age: 4.5,
    subject: ['Istanteng mabenta', 'Shelves that sell'],
    text: ['Tatlong paraan para mas mabenta ang paninda mo.', 'Three ways to sell more of what you have.'],
    file: pageFile('html', pagePaths.MERCHANDISING_URL),
    is_read: '1',
  },
  {
    age: 5.5,
    text: [
      `May tanong tungkol sa order mo? Basahin ito: https://${linkDomain}/contact_us`,
      `Questions about an order? Read this: https://${linkDomain}/contact_us`,
    ],
    is_read: '1',
  },
];

/** The message about cash that a rider will collect. There is none if the store hasn't asked for a rider. */
const aboutRider = (world: World, store: Store): Written[] => {
  const request = topUpsOf(world, store).find(({ by, status }) => by === 'rider' && status === 'PENDING');
  if (!request) return [];
  const pesos = inPesos(request.amount);
  return [
    {
      age: 0.7,
      subject: ['Mag-top up sa rider', 'Top up with the rider'],
      text: [
        `Ihanda ang ${pesos} para sa rider. Pindutin ang litrato para baguhin o kanselahin ito.`,
        `Please prepare ${pesos} for your rider. Tap the picture to change or cancel this.`,
      ],
      image: '/pictures/messages/rider.svg',
      redirect_to: linkTo('tokara-top-up?id=1'),
      inbox_params: { show_modal: true, pimora_request_id: request.id },
    },
  ];
};

const keptMessages = perStore((world, store): InboxMessage[] =>
  (store.orderCount ? [...aboutRider(world, store), ...usual] : [welcome])
    .sort((one, other) => one.age - other.age)
    .map(({ age, subject, text, ...fields }) =>
      message(world, world.startedAt - age * day, {
        subject: subject ? inLanguage(world, subject) : '',
        text: inLanguage(world, text),
        ...fields,
      }),
    ),
);

/**
 * The messages of a store, the newest first. If a product that the store waits for is back in stock, this adds a
 * message about it.
 */
export const inboxOf = (world: World, store: Store): InboxMessage[] => {
  const kept = keptMessages(world, store);
  for (const product of takeReturnedProducts(world, store)) {
    const { product_template_id, merchant_id, brand_name, display_name: name } = product;
    kept.unshift(
      message(world, world.now(), {
        subject: inLanguage(world, ['May stock na ulit', 'Back in stock']),
        text: inLanguage(world, [`Puwede mo nang orderin ang ${name}.`, `You can order ${name} again.`]),
        image: `/pictures/messages/${slug(brand_name ?? '')}.svg`,
        redirect_to: linkTo(`product?id=${product_template_id}&merchant_id=${merchant_id}`),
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
