import type { RechargeType, TopUpCategory, TopUpOption } from '@/contract/records/topUp';
import {
  CALCULATE_ON,
  PLAIN_RECHARGE_TYPE,
  SERVICE_FEE_TYPES,
  TOPUP_CATEGORIES,
  TOPUP_OPTIONS,
  TOPUP_RECHARGE_TYPE,
} from '@/contract/topUps';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../catalog/slug';
import { downToCentavo } from '../money';
import { atNewPrice } from '../newPrices';
import type { World } from '../world';

const { EWALLETS, BANK_ACCOUNT_ONLINE, OVER_THE_COUNTER, ONE_TIME_PAYMENT, CASH_PAYMENT_KAY_SHIPPER, INSTRUCTIONS } =
  TOPUP_CATEGORIES;

type Told = 'title' | 'subheading' | 'popup_message' | 'instructions1' | 'instructions2' | 'boldInstructions';
type Option = Omit<TopUpOption, 'category_id' | Told> & { readonly [T in Told]?: Words };

const always = (service_fee: number, service_fee_type: number = SERVICE_FEE_TYPES.FIXED) => ({
  service_fee,
  service_fee_type,
  calculate_on: CALCULATE_ON.ALWAYS,
});

const atOnce = { min_amount: 100, max_amount: 50_000, calculate_on: CALCULATE_ON.NEVER } as const;

/** A way to top up: the owner pays into a bank account and sends the receipt. The coins come some time later. */
const deposit = (heading: string, title: Words, instructions1: Words): Option => ({
  heading,
  title,
  instructions1,
  instructions2: [
    'Bayaran, at kunan ng litrato ang resibo.||Ipadala sa amin ang litrato dito.',
    'Pay, and take a photo of the receipt.||Send us the photo here.',
  ],
  subheading: ['Mag-deposit, saka ipadala ang resibo', 'Deposit, then send the receipt'],
  submit_proof: true,
});

const otherBanks = deposit(
  TOPUP_OPTIONS.OTHER_BANKS,
  ['Bayad mula sa ibang bangko', 'Pay from another bank'],
  [
    'Buksan ang app ng bangko mo.||Ipadala ang halaga sa account na ito.',
    "Open your bank's app.||Send the amount to this account.",
  ],
);
const atBranch: Words = [
  'Humingi ng deposit slip sa kahit aling branch.||Isulat dito ang account na ito.',
  'Ask for a deposit slip at any branch.||Write this account on it.',
];

const groups: readonly (Omit<TopUpCategory, 'category_title' | 'category_subheading' | 'options'> & {
  title: Words;
  subheading: Words;
  options: readonly Option[];
})[] = [
  {
    category_id: EWALLETS,
    title: ['E-wallet', 'E-wallet'],
    subheading: ['Pumapasok agad', 'Right away'],
    options: [
      {
        heading: TOPUP_OPTIONS.GCASH,
        subheading: ['₱100 hanggang ₱50,000', '₱100 to ₱50,000'],
        ...atOnce,
        ...always(1.5, SERVICE_FEE_TYPES.PERCENTAGE),
      },
      {
        heading: 'Pitaka',
        subheading: ['Walang fee mula ₱500', 'No fee from ₱500 on'],
        ...atOnce,
        ...always(10),
        calculate_on: CALCULATE_ON.LT_MIN,
        min_amount_for_fee: 500,
      },
      {
        heading: 'Kaban',
        is_enabled: false,
        popup_message: ['Balik ka bukas: inaayos pa ito.', 'Come back tomorrow: this is being repaired.'],
        ...atOnce,
      },
    ],
  },
  {
    category_id: BANK_ACCOUNT_ONLINE,
    title: ['Bangko', 'Bank'],
    subheading: ['Mula sa account mo', 'From your account'],
    subheading_image: ['tanglaw-bank', 'silangan-savings', 'china-bank'].join(),
    options: [
      deposit(
        TOPUP_OPTIONS.USE_BDO_APP,
        ['Bayad gamit ang BDO app', 'Pay with the BDO app'],
        [
          'Buksan ang BDO app at piliin ang Pay Bills.||Ilagay ang mga detalyeng ito.',
          'Open the BDO app and choose Pay Bills.||Enter these details.',
        ],
      ),
      deposit(TOPUP_OPTIONS.DEPOSIT_BDO_BRANCH, ['Deposit sa BDO branch', 'Deposit at a BDO branch'], atBranch),
    ],
  },
  {
    category_id: ONE_TIME_PAYMENT,
    title: ['Online banking', 'Online banking'],
    subheading: ['Walang i-li-link na account', 'Without linking an account'],
    is_visible: false,
    options: [
      { heading: 'BDO Online', subheading: ['May ₱15 na fee', '₱15 fee'], ...atOnce, ...always(15) },
      { heading: 'Tanglaw Online', ...atOnce },
    ],
  },
  {
    category_id: CASH_PAYMENT_KAY_SHIPPER,
    title: ['Cash sa rider', 'Cash to the rider'],
    subheading: ['Kasabay ng delivery mo', 'With your delivery'],
    options: [],
  },
  {
    category_id: INSTRUCTIONS,
    title: ['Sa QR code mo', 'By your QR code'],
    subheading: ['I-save ito at bayaran sa ibang app', 'Save it, and pay it in another app'],
    options: [],
  },
  {
    category_id: OVER_THE_COUNTER,
    title: ['Sa counter', 'Over the counter'],
    subheading: ['Sa loob ng isang oras', 'Within an hour'],
    options: [
      ...[TOPUP_OPTIONS.M_LHUILLIER, TOPUP_OPTIONS.CEBUANA_LHUILLIER].map(
        (heading): Option => ({
          heading,
          subheading: ['Sa kahit aling branch', 'At any branch'],
          ...atOnce,
          ...always(20),
        }),
      ),
      otherBanks,
      {
        ...deposit('Top Up sa BDO branch', ['Deposit na may reference', 'Deposit with a reference'], atBranch),
        boldInstructions: ['Isulat din =>  ang reference number.', 'Write => the reference number, too.'],
      },
    ],
  },
];

/** The path has no ".svg" at the end. With ".svg", the app would draw the logo as an icon, in the app's colours. */
const logo = (origin: string, name: string) => `${origin}/pictures/initials/${slug(name)}`;

/** Makes an id for a way to top up that has no payment provider. The other ways have the id of their provider. */
const idOf = (category: number, index: number) => category * 10 + index + 1;

export const topUpCategories = (world: World, origin = ''): TopUpCategory[] => {
  const say = (words?: Words) => words && inLanguage(world, words);
  return groups.map(({ title, subheading, options, subheading_image, ...group }, place) => ({
    category_is_enabled: true,
    is_visible: true,
    display_order: place + 1,
    icon_color: '#FFEBDF',
    ...group,
    image_source: '',
    category_title: say(title),
    category_subheading: say(subheading),
    subheading_image: (subheading_image?.split(',') ?? []).map((name) => logo(origin, name)).join(),
    options: options.map((option, index) => ({
      category_id: group.category_id,
      is_visible: true,
      is_enabled: true,
      submit_proof: false,
      display_order: index + 1,
      provider_source_id: idOf(group.category_id, index),
      provider_id: idOf(group.category_id, index),
      icon_color: '#FFEBDF',
      image_source: option.submit_proof ? '' : logo(origin, option.heading),
      ...atNewPrice(world, `topUp-${slug(option.heading)}`, option),
      title: say(option.title),
      subheading: say(option.subheading),
      popup_message: say(option.popup_message),
      instructions1: say(option.instructions1),
      instructions2: say(option.instructions2),
      boldInstructions: say(option.boldInstructions),
    })),
  }));
};

/** Returns the top-up option with this id. Ignores the options for which the owner has to send a receipt. */
export const topUpOption = (world: World, id: unknown) =>
  topUpCategories(world)
    .flatMap(({ options }) => options)
    .find((option) => option.provider_source_id === Number(id) && !option.submit_proof);

type Terms = Pick<
  TopUpOption,
  'calculate_on' | 'min_amount_for_fee' | 'service_fee' | 'service_fee_type' | 'min_amount' | 'max_amount'
>;

const holds: Readonly<Record<string, (amount: number, least: number) => boolean>> = {
  [CALCULATE_ON.ALWAYS]: () => true,
  [CALCULATE_ON.LT_MIN]: (amount, least) => amount < least,
  [CALCULATE_ON.LTE_MIN]: (amount, least) => amount <= least,
  [CALCULATE_ON.GT_MIN]: (amount, least) => amount > least,
  [CALCULATE_ON.GTE_MIN]: (amount, least) => amount >= least,
};

export const feeOf = (terms: Terms, amount: number) => {
  const { calculate_on = '', min_amount_for_fee = 0, service_fee = 0, service_fee_type } = terms;
  if (!holds[calculate_on]?.(amount, min_amount_for_fee)) return 0;
  return downToCentavo(service_fee_type === SERVICE_FEE_TYPES.PERCENTAGE ? (amount * service_fee) / 100 : service_fee);
};

export const rechargeTypes = Object.entries({ PLAIN: PLAIN_RECHARGE_TYPE, ...TOPUP_RECHARGE_TYPE }).map(
  ([name, id]): RechargeType => ({
    id,
    name,
    description: '',
    is_active: true,
    min_limit: 100,
    max_limit: 50_000,
    processing_fee: 0,
    updated_at: '2026-01-01 00:00:00',
  }),
);
