import { BILLER_TYPE_BRIVO, DynamicViewType, FormFieldType, receiptChannels } from '@/contract/eServices';
import { isPercentage } from '@/contract/payments';
import type { Biller, BillerCategory, ReceiptOption } from '@/contract/records/biller';
import type { FormField } from '@/contract/records/form';
import { eServiceTypes } from '@/contract/settings';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../catalog/slug';
import { toCentavo } from '../money';
import { atNewPrice } from '../newPrices';
import type { Store } from '../store';
import type { World } from '../world';

const logo = (name: string) => `/pictures/providers/${slug(name)}.svg`;

const categories: readonly Words[] = [
  ['Kuryente', 'Electricity'],
  ['Tubig', 'Water'],
  ['Internet', 'Internet'],
  ['Pautang', 'Loans'],
  ['Gobyerno', 'Government'],
  [eServiceTypes.VOUCHERS, eServiceTypes.VOUCHERS],
];

/** The app adds a category whose id is the number of the others. So the categories of the sandbox have higher ids. */
const firstCategory = 101;

export const billerCategoriesOf = (world: World): BillerCategory[] =>
  categories.map((words, index) => ({
    id: firstCategory + index,
    name: inLanguage(world, words),
    image: logo(words[1]),
    order: index + 1,
    priority: index + 1,
  }));

/**
 * A field of a form, with its words in both languages. Forms for remittances have the label in `title`. All other forms
 * have it in `label`.
 */
export type Field = Omit<FormField, 'label' | 'title' | 'message' | 'options'> & {
  label?: Words;
  title?: Words;
  message?: Words;
  options?: readonly { label: Words; value: string }[];
};

const { AMOUNT, REFERENCE_NUMBER, END_CONSUMER_PHONE_NUMBER } = FormFieldType;

const account: Field = {
  key: REFERENCE_NUMBER,
  type: DynamicViewType.Text,
  label: ['Account number', 'Account number'],
  required: true,
  regex: '^[0-9]{6,12}$',
  maxLength: 12,
  message: ['6 hanggang 12 numero ang account number.', 'An account number has 6 to 12 digits.'],
  save_to_suki: true,
};
const amount: Field = { key: AMOUNT, type: DynamicViewType.Number, label: ['Halaga', 'Amount'], required: true };
const mobile: Field = {
  key: END_CONSUMER_PHONE_NUMBER,
  type: DynamicViewType.Phone,
  label: ['Mobile number ng customer', 'Customer’s mobile number'],
  required: true,
  save_to_suki: true,
};

const usualForm = [account, amount];
const scannedForm = [{ ...account, is_scannable: true, scan_api: true }, amount];

/** The form to pay back a loan. It has almost every kind of field, so that all of them can be tried in the app. */
const loanForm: Field[] = [
  { key: 'notice', type: DynamicViewType.Image, label: ['', ''], value: logo('Hulugan Finance'), height: 64 },
  account,
  { key: 'borrower', type: DynamicViewType.Text, label: ['Pangalan ng umutang', 'Borrower’s name'], required: true },
  { ...mobile, for_same_number_validation: true },
  {
    key: 'payment_kind',
    type: DynamicViewType.Radio,
    label: ['Ano ang binabayaran?', 'What is being paid?'],
    options: [
      { label: ['Hulog', 'Instalment'], value: 'INSTALMENT' },
      { label: ['Buong utang', 'The whole loan'], value: 'WHOLE' },
    ],
  },
  {
    key: 'branch',
    type: DynamicViewType.Spinner,
    label: ['Branch', 'Branch'],
    required: true,
    options: ['Marilao', 'Meycauayan', 'Bocaue'].map((name) => ({ label: [name, name], value: name.toUpperCase() })),
  },
  { key: 'due_date', type: DynamicViewType.Calendar, label: ['Due date', 'Due date'] },
  amount,
  { key: 'is_late', type: DynamicViewType.Checkbox, label: ['Lampas na sa due date', 'It is past its due date'] },
];

interface Seed extends Omit<Biller, 'form_fields'> {
  form: readonly Field[];
}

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
  biller_type: 'BILLS',
  pass_on_cost: '10.00',
  pass_on_cost_type: 'AMOUNT',
  form: usualForm,
};

const seeds: [name: string, short_name: string, category: number, differences?: Partial<Seed>][] = [
  ['Liwanag Electric', 'Liwanag', 0, { form: [{ ...account, is_scannable: true }, amount, mobile] }],
  ['Isla Power', 'Isla', 0, { form: scannedForm }],
  ['Tubig Central', 'Tubig', 1, { pre_paid_validation: 1, form: scannedForm }],
  ['Konekta Fiber', 'Konekta', 2, { pass_on_cost: '2.00', pass_on_cost_type: 'PERCENTAGE' }],
  ['Bilis Internet', 'Bilis', 2, { status: 0 }],
  ['Hulugan Finance', 'Hulugan', 3, { form: loanForm }],
  ['Sosyal Fund', 'Sosyal', 4],
  ['Kalusugan Fund', 'Kalusugan', 4, { is_blocked: 1 }],
  ['Pabahay Fund', 'Pabahay', 4, { account_enabled: undefined }],
  [
    'Regalo Vouchers',
    'Regalo',
    5,
    { form: [mobile, amount], pass_on_cost: '0.00', unique_identifier_field: END_CONSUMER_PHONE_NUMBER },
  ],
];

const billers: Seed[] = seeds.map(([name, short_name, category, differences], index) => ({
  ...usualBiller,
  id: index + 1,
  name,
  short_name,
  image: logo(name),
  biller_category_id: firstCategory + category,
  biller_category_name: categories[category]?.[1],
  ...differences,
}));

/** Suppliers whom a store pays in the same way as a bill. */
export const suppliers: Seed[] = ['Kanto Supply', 'Tala Beverages'].map((name, index) => ({
  ...usualBiller,
  id: 101 + index,
  name,
  short_name: name,
  image: logo(name),
  biller_type: BILLER_TYPE_BRIVO,
  pass_on_cost: '0.00',
  form: [account, mobile, amount],
}));

const cooperatives: Seed[] = Array.from({ length: 290 }, (_, index) => ({
  ...usualBiller,
  id: 1001 + index,
  name: `Kooperatiba ng Kuryente ${index + 1}`,
  short_name: `Kooperatiba ${index + 1}`,
  image: logo('Kooperatiba'),
  biller_category_id: firstCategory,
  biller_category_name: categories[0]?.[1],
}));

/** The billers that a store can pay. Stores with many customers can pay more billers. */
export const billersOf = (world: World, { customerCount }: Store): readonly Seed[] =>
  (customerCount < 100 ? billers : [...billers, ...cooperatives]).map((biller) =>
    atNewPrice(world, `biller-${biller.id}`, biller),
  );

export const billerOf = (world: World, store: Store, id: unknown) =>
  [...billersOf(world, store), ...suppliers].find((biller) => String(biller.id) === String(id));

/** The form of a biller as JSON text, in the language of the app. */
export const formOf = (world: World, { form }: { form: readonly Field[] }) => {
  const say = (words?: Words) => words && inLanguage(world, words);
  const views = form.map(({ label, title, message, options, ...field }) => ({
    ...field,
    label: say(label),
    title: say(title),
    message: say(message),
    options: options?.map((option) => ({ ...option, label: say(option.label) })),
  }));
  return JSON.stringify({ views });
};

/** The price of a receipt that the customer gets as a text message. */
export const smsCostOf = (world: World) => atNewPrice(world, 'sms', { cost: 1 }).cost;

export const receiptOptionsOf = (world: World): ReceiptOption[] => [
  {
    id: 1,
    comms_type: receiptChannels.SMS,
    name: 'SMS',
    description: inLanguage(world, ['Mobile number ng customer', 'Customer’s mobile number']),
    format: 'mobile',
    data_type: 'phone',
    is_enabled: 1,
    is_mandatory: 0,
    default: 1,
    cost: smsCostOf(world).toFixed(2),
    sms_exempt: 0,
  },
  {
    id: 2,
    comms_type: receiptChannels.EMAIL,
    name: 'email',
    description: inLanguage(world, ['Email ng customer', 'Customer’s email address']),
    format: 'email',
    data_type: 'text',
    is_enabled: 1,
    is_mandatory: 0,
    default: 0,
    cost: '0.00',
  },
];

/** What the customer pays to the biller on top of the bill. */
export const feeOf = ({ pass_on_cost, pass_on_cost_type }: Seed, bill: number) => {
  const cost = Number(pass_on_cost);
  return toCentavo(isPercentage(pass_on_cost_type) ? (bill * cost) / 100 : cost);
};
