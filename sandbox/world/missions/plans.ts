import { MISSION_METRICS, type MissionRewardTypes, SPIN_THE_WHEEL, SPIN_TRIGGERS } from '@/contract/missions';
import type { Words } from '../../settings';
import { linkTo } from '../catalog/tools/tool';
import type { Store } from '../store';
import { perWorld } from '../world';

/** What a store wins with a mission or on a prize wheel. */
export interface Prize {
  type: keyof typeof MissionRewardTypes;
  name: Words | string;
  text: Words;
  picture: 'coins' | 'ticket' | 'gift' | 'star';
  /** Pesos that the store gets as coins, or that a voucher takes off an order. */
  amount?: number;
}

export interface MissionPlan {
  id: string;
  slug: string;
  name: Words;
  text: Words;
  metric: string;
  target: number;
  /** The start and the end, in days from the start of the world. */
  from: number;
  until: number;
  reward: Prize;
  link?: string;
  /** The mission is over, because other stores have won all prizes. */
  isClaimed?: true;
  /** The mission gives a point for the next loyalty tier. */
  isForTier?: true;
  /** The mission is on the checklist that the account screen shows. */
  isOnChecklist?: true;
  /**
   * Only for a prize wheel: the event after which it appears, and its title. With `tier`, only stores of that tier get
   * the wheel.
   */
  wheel?: { trigger: (typeof SPIN_TRIGGERS)[keyof typeof SPIN_TRIGGERS]; header: Words; tier?: Store['tier'] };
  /** Only for a prize wheel: what it can give. */
  prizes?: readonly Prize[];
}

/** A mission with this metric counts how many pesos of stock the store has ordered. */
export const ORDER_VALUE = 'GMV';

const coins = (amount: number): Prize => ({
  type: 'REBATE',
  name: [`₱${amount} sa Wallet`, `₱${amount} in Wallet`],
  text: [`Mapupunta sa Wallet mo ang ₱${amount}.`, `₱${amount} goes to your Wallet.`],
  picture: 'coins',
  amount,
});

const voucher = (amount: number): Prize => ({
  type: 'FMCG_PROMO',
  name: [`₱${amount} voucher`, `₱${amount} voucher`],
  text: [`₱${amount} off sa order na ₱500 pataas`, `₱${amount} off an order of ₱500 and up`],
  picture: 'ticket',
  amount,
});

const freebie = (...text: Words): Prize => ({ type: 'PHYSICAL_ITEM', name: 'Freebie', text, picture: 'gift' });

const words = (name: Words, text: Words): Prize => ({ type: 'TEXT', name, text, picture: 'star' });

const prizes = [
  coins(5),
  voucher(50),
  words(['Sa susunod', 'Next time'], ['May susunod pa.', 'There will be another one.']),
  coins(20),
  freebie('Isang apron ng Storeline', 'A Storeline apron'),
  coins(10),
];

const wheel = {
  metric: SPIN_THE_WHEEL,
  target: 1,
  reward: { ...coins(20), name: ['Premyo', 'Prize'] },
  prizes,
} as const;

export const missionPlansOf = perWorld((): MissionPlan[] => [
  {
    id: '1',
    slug: 'load-5',
    name: ['Magbenta ng load nang 5 beses', 'Sell load 5 times'],
    text: ['₱30 off sa susunod mong order', '₱30 off your next order'],
    metric: MISSION_METRICS.TELCO_COUNT,
    target: 5,
    from: -10,
    until: 5,
    reward: voucher(30),
    link: linkTo('services-telco'),
    isForTier: true,
  },
  {
    id: '2',
    slug: 'order-12k',
    name: ['Umorder ng ₱12,000', 'Order ₱12,000'],
    text: ['Lahat ng stock na inorder mo ngayong buwan', 'All the stock that you order this month'],
    metric: ORDER_VALUE,
    target: 12_000,
    from: -25,
    until: 6,
    reward: coins(100),
    link: linkTo('merchant?id=1'),
    isForTier: true,
  },
  {
    id: '3',
    slug: 'bills-10',
    name: ['Tumanggap ng 10 bayad sa bill', 'Take 10 bill payments'],
    text: ['Kuryente, tubig, internet at iba pa', 'Electricity, water, internet and more'],
    metric: MISSION_METRICS.BILLS_COUNT,
    target: 10,
    from: 2,
    until: 16,
    reward: coins(20),
    link: linkTo('services-bill-payments'),
    isForTier: true,
  },
  {
    id: '4',
    slug: 'first-load',
    name: ['Magbenta ng load ngayon', 'Sell load today'],
    text: ['Isang load lang sa isang customer', 'Just one load to one customer'],
    metric: MISSION_METRICS.TELCO_COUNT,
    target: 1,
    from: 0,
    until: 3,
    reward: freebie('Mga poster ng load para sa tindahan mo', 'Load posters for your store'),
    link: linkTo('services-telco'),
    isOnChecklist: true,
  },
  {
    id: '5',
    slug: 'first-bill',
    name: ['Tumanggap ng bayad sa bill', 'Take a bill payment'],
    text: ['Kahit anong bill', 'Any bill'],
    metric: MISSION_METRICS.BILLS_COUNT,
    target: 1,
    from: 0,
    until: 3,
    reward: words(['Bituin', 'A star'], ['Isang bituin para sa tindahan mo', 'A star for your store']),
    link: linkTo('services-bill-payments'),
    isOnChecklist: true,
  },
  {
    id: '6',
    slug: 'cash-in-5k',
    name: ['Mag-cash in ng ₱5,000', 'Cash in ₱5,000'],
    text: ['Sa e-wallet ng mga customer mo', 'To your customers’ e-wallets'],
    metric: MISSION_METRICS.WALLETS_GMV,
    target: 5_000,
    from: 0,
    until: 6,
    reward: coins(50),
    link: linkTo('services-wallet'),
    isOnChecklist: true,
  },
  {
    id: '9',
    slug: 'first-order',
    name: ['Umorder ng stock', 'Order stock'],
    text: ['Kahit anong supplier', 'From any supplier'],
    metric: MISSION_METRICS.OA_ORDER_COUNT,
    target: 1,
    from: 0,
    until: 3,
    reward: freebie('Isang Storeline na ballpen', 'A Storeline pen'),
    link: linkTo('merchant?id=1'),
    isOnChecklist: true,
  },
  {
    ...wheel,
    id: '7',
    slug: 'spin-order',
    name: ['Paikutin ang roleta', 'Spin the wheel'],
    text: ['Isang ikot pagkatapos ng order mo', 'One spin after your order'],
    from: 0,
    until: 6,
    wheel: { trigger: SPIN_TRIGGERS.PLACE_ORDER, header: ['Salamat sa order mo!', 'Thank you for your order!'] },
  },
  {
    ...wheel,
    id: '8',
    slug: 'spin-gold',
    name: ['Roleta para sa Gold', 'The Gold wheel'],
    text: ['Isang ikot bawat linggo', 'One spin each week'],
    from: 0,
    until: 6,
    wheel: { trigger: SPIN_TRIGGERS.OPEN, header: ['Para sa mga Gold na tindahan', 'For Gold stores'], tier: 'GOLD' },
  },
]);
