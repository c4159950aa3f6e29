/*
 * Builds the records of load, bill payments, wallet cash-ins, WiFi codes and online shops from
 * short tables when the module loads. Most ids come from a row's place in its table, so a new row
 * belongs at the end; inserting or moving one changes the ids after it. Load providers are copied
 * for each world, while the other lists are single objects that all worlds share and so shouldn't
 * be changed at run time.
 */
import { BILLER_TYPE_BRIVO, DynamicViewType, FormFieldType, telcoCategories } from '@/contract/eServices';
import type {
  Biller,
  BillerCategory,
  DigitalProvider,
  FormField,
  LoadProduct,
  LoadProvider,
  OnlineShop,
  WalletProvider,
} from '@/contract/records/eService';
import { slug } from './catalog/slug';
import { perWorld } from './world';

/** What a store sells besides goods. Every name is made up; pictures stand as paths of this server. */

const logo = (name: string) => `/pictures/providers/${slug(name)}.svg`;

/**
 * Every load provider gets all of these plans, games and films included. A name that starts with
 * "Regular" makes the plan type 'REGULAR'; the others become 'PROMO'.
 */
const plans: [name: string, description: string, price: number][] = [
  ['Regular 50', 'Good for 15 days', 50],
  ['Text All 20', 'Unlimited texts to all networks for 1 day', 20],
  ['Data 99', '8 GB for all sites, 7 days', 99],
  ['All-in 149', '12 GB, unlimited calls and texts to all networks for 7 days, with 1 GB a day for videos', 149],
  ['Study 60', '3 GB for school sites, 3 days', 60],
  ['Regular 100', 'Good for 30 days', 100],
  ['Data 299', '24 GB for all sites, 30 days', 299],
  ['Regular 300', 'Good for 60 days', 300],
  ['Regular 500', 'Good for 90 days', 500],
];

/**
 * `number` is the provider's id. Plan 3 of provider 2 gets the id 203 and the code SAGAP1493: key,
 * price, then index. Ids stay distinct while there are no more than 100 plans. The index keeps
 * codes apart when two plans cost the same. The rebates are 3% and 1% of the price, rounded to the
 * centavo, so 2.97 and 0.99 for a price of 99.
 */
const productsOf = (network: string, number: number): LoadProduct[] =>
  plans.map(([display_name, description, face_value], index) => ({
    id: number * 100 + index,
    code: `${network}${face_value}${index}`,
    display_name,
    description,
    face_value,
    status: 1,
    plan_type: display_name.startsWith('Regular') ? 'REGULAR' : 'PROMO',
    rebates: {
      pmora: { rebate_value: Math.round(face_value * 3) / 100 },
      vlora: { rebate_value: Math.round(face_value) / 100 },
    },
  }));

const { TELCO, GAMING, SUBSCRIPTION } = telcoCategories;

/**
 * A row without a sample is sold to a mobile number. A row with one asks for an account id of that
 * form, so leaving the sample out of a game's row would turn it into a phone load.
 */
const loadSellers: [key: string, name: string, category: string, subtext: string, sample?: string][] = [
  ['HUNI', 'Huni', TELCO, 'Load at data'],
  ['SAGAP', 'Sagap', TELCO, 'Load, data at tawag'],
  ['DITSA', 'Ditsa', TELCO, 'Load at data'],
  ['LAROLA', 'Larola Games', GAMING, 'Gaming pins', '1234567890'],
  ['DWELO', 'Dwelo Arena', GAMING, 'Diamonds', 'DW-12345678'],
  ['PANOODIN', 'Panoodin', SUBSCRIPTION, 'Mga pelikula', 'PN123456789'],
  ['BAGAL', 'Bagal Mobile', TELCO, 'Load at data'],
  ['HINTO', 'Hinto Mobile', TELCO, 'Load at data'],
];

/** A network whose load takes its time, and one that is down. */
export const slowNetwork = 'BAGAL';
/**
 * The provider stays in the list with status '0', and its products are still built.
 */
const downNetwork = 'HINTO';

/** Mobile networks, and makers of games and films. */
const loadProviders: LoadProvider[] = loadSellers.map(([key, name, category, subtext, sample], index) => ({
  id: index + 1,
  key,
  name,
  category,
  subtext,
  status: key === downNetwork ? '0' : '1',
  image_url: logo(name),
  is_mobile_number: sample === undefined,
  sample_format: sample,
}));

/** The same in one world, where each can go down. */
export const loadProvidersOf = perWorld(() => structuredClone(loadProviders));

/** By the key of who sells them. */
export const loadProducts = Object.fromEntries(loadProviders.map(({ key, id }) => [key, productsOf(key, id)]));

/** Ids up to their number are left to what the app adds. */
export const billerCategories: BillerCategory[] = ['Electricity', 'Water', 'Internet', 'Loans', 'Government'].map(
  (name, index) => ({ id: 101 + index, name, image: logo(name), order: index + 1, priority: index + 1 }),
);

/**
 * The last number is an index into `billerCategories`, not an id: 3 means Loans, whose id is 104.
 * Reordering the categories would move billers to other ones without an error.
 */
const billerNames: [name: string, short_name: string, category: number][] = [
  ['Liwanag Electric', 'Liwanag', 0],
  ['Isla Power', 'Isla', 0],
  ['Tubig Central', 'Tubig', 1],
  ['Konekta Fiber', 'Konekta', 2],
  ['Bilis Internet', 'Bilis', 2],
  ['Hulugan Finance', 'Hulugan', 3],
  ['Sosyal Fund', 'Sosyal', 4],
  ['Kalusugan Fund', 'Kalusugan', 4],
];

const { AMOUNT, REFERENCE_NUMBER, TO_ACCOUNT_ID } = FormFieldType;
/**
 * Shared by the bill form and the cash-in form, which adds a title to its own copy.
 */
const amount: FormField = { key: AMOUNT, type: DynamicViewType.Number, label: 'Amount', required: true };
/**
 * Forms are kept as JSON text, with the fields in the order given.
 */
const formOf = (views: FormField[]) => JSON.stringify({ views });

/**
 * The pattern covers the whole input: 6 to 12 digits, without spaces or dashes, so 12345 doesn't
 * match.
 */
export const billForm = formOf([
  {
    key: REFERENCE_NUMBER,
    type: DynamicViewType.Text,
    label: 'Account number',
    required: true,
    regex: '^[0-9]{6,12}$',
  },
  amount,
]);

/**
 * What billers and suppliers have in common. `unique_identifier_field` has to be the key of a
 * field in `billForm`, since it tells which input identifies the account.
 */
const usualBiller = {
  status: 1,
  is_enabled: 1,
  is_blocked: 0,
  is_default: 0,
  is_deleted: 0,
  account_enabled: 1,
  account_blocked: 0,
  pre_paid_validation: 0,
  unique_identifier_field: REFERENCE_NUMBER,
};

/**
 * Ids count from 1 and those of `suppliers` from 101, so the two lists don't clash up to 100
 * billers. The cost passed on is text with two decimals, here a fixed sum.
 */
export const billers: Biller[] = billerNames.map(([name, short_name, category], index) => ({
  ...usualBiller,
  id: index + 1,
  name,
  short_name,
  image: logo(name),
  biller_category_id: billerCategories[category]?.id,
  biller_category_name: billerCategories[category]?.name,
  biller_type: 'BILLS',
  pass_on_cost: '10.00',
  pass_on_cost_type: 'AMOUNT',
}));

/** Suppliers that take payments as billers do. */
export const suppliers: Biller[] = ['Kanto Supply', 'Tala Beverages'].map((name, index) => ({
  ...usualBiller,
  id: 101 + index,
  name,
  short_name: name,
  image: logo(name),
  biller_type: BILLER_TYPE_BRIVO,
  pass_on_cost: '0.00',
}));

/**
 * Takes a phone number where `billForm` takes an account number, and sets no limits on the amount.
 * Those stand on each wallet as `min_amount` and `max_amount`.
 */
const cashInForm = formOf([
  { key: TO_ACCOUNT_ID, type: DynamicViewType.Phone, label: 'Mobile number', title: 'Mobile number', required: true },
  { ...amount, title: 'Amount' },
]);

/**
 * These ids are text, unlike the numeric ids of the other providers.
 */
export const wallets: WalletProvider[] = ['Pitaka', 'Kaban'].map((name, index) => ({
  wallet_id: String(index + 1),
  name,
  header: `${name} cash-in`,
  description: 'Dumarating agad',
  provider_priority: index + 1,
  is_active: true,
  is_enabled: true,
  is_blocked: false,
  min_amount: 50,
  max_amount: 10_000,
  image_url: logo(name),
  form_fields: cashInForm,
}));

/**
 * The id becomes part of each WiFi code's `sku`: the code of 100 pesos from provider 2 is D2-100.
 * Two codes of one provider therefore can't have the same price.
 */
export const digitalProviders: (DigitalProvider & { status: string })[] = ['Konekta WiFi', 'Bilis WiFi'].map(
  (name, index) => ({
    id: index + 1,
    name,
    status: '1',
    image_url: logo(name),
    isActive: true,
    isBlocked: false,
  }),
);

/** Codes for WiFi, by provider. */
export const digitalProducts = digitalProviders.flatMap(({ id: providerId }) =>
  [50, 100, 300].map((price) => ({ sku: `D${providerId}-${price}`, providerId, name: `₱${price}`, price })),
);

/**
 * `name` is the lower-case form and `simple_name` keeps the capitals. The link ends in the shop's
 * id, so the order of the names also decides where each shop leads.
 */
export const onlineShops: OnlineShop[] = ['Bilihan', 'Tindahan Online'].map((name, index) => ({
  id: index + 1,
  name: name.toLowerCase(),
  simple_name: name,
  title: 'Mamili at kumita ng rebate',
  is_enabled: true,
  is_blocked: false,
  is_active: true,
  show_banner: true,
  show_orders: false,
  redirect_type: 'LINK',
  user_link: `https://shops.storeline.example/${index + 1}`,
  logo_url: logo(name),
}));
