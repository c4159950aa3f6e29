import { DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { RemittanceFieldView, RemittanceGroup, StorePartnerEntry } from '@/contract/records/remittance';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../catalog/slug';
import { toCentavo } from '../money';
import { atNewPrice } from '../newPrices';
import { perWorld, type World } from '../world';
import { type Field, formOf } from './billers';

type Flow = 'send' | 'receive';

/** A part of a partner's form. The app shows each part on its own screen. */
interface Part {
  key: string;
  title: Words;
  fields: readonly (Field & Pick<RemittanceFieldView, 'dependent_value'>)[];
}

/** A part of the form, or several parts under one title. */
type Group = Part | (Omit<Part, 'fields'> & { parts: readonly Part[] });

interface Partner extends Record<Flow, readonly Group[]> {
  id: number;
  name: string;
  shortName: string;
  isEnabled?: false;
  /** Pesos that the store pays for the text message to the receiver. */
  smsCharge: number;
  /** Pesos that the store gets back for each remittance. */
  rebate: number;
  regions: readonly { id: number; name: string; fee: number }[];
}

const { Text, Number: Digits, Phone, Spinner, Checkbox, Image } = DynamicViewType;
const { AMOUNT, SENDER_MOBILE_NUMBER, RECEIVER_MOBILE_NUMBER } = FormFieldType;

const field = (key: string, title: Words, more: Partial<Part['fields'][number]> = {}) => ({
  key,
  title,
  type: Text,
  required: true,
  ...more,
});

export const leastSent = 100;
export const mostSent = 20_000;

const amount = field(AMOUNT, ['Halaga', 'Amount'], {
  type: Digits,
  regex: '^([1-9]\\d{2,3}|1\\d{4}|20000)(\\.\\d{1,2})?$',
  message: ['₱100 hanggang ₱20,000 lang.', 'Only ₱100 to ₱20,000.'],
});
const region = field('region_id', ['Rehiyon', 'Region'], { type: Spinner });
const mobile = (key: string) => field(key, ['Mobile number', 'Mobile number'], { type: Phone });
const nameOf = (who: string) => field(`${who}_name`, ['Buong pangalan', 'Full name']);
const birthDate = field('sender_birthdate', ['Kaarawan', 'Date of birth'], {
  pattern: '9999-99-99',
  regex: '^(19|20)\\d{2}-\\d{2}-\\d{2}$',
  message: ['Taon-buwan-araw, gaya ng 1990-06-12.', 'Year-month-day, as 1990-06-12.'],
});
const addressOf = (who: string, source?: string) => [
  field(`${who}_address`, ['Bahay at kalye', 'House and street'], {
    dependent_value: source && `${source}_address`,
  }),
  field(`${who}_city`, ['Bayan o lungsod', 'Town or city'], { dependent_value: source && `${source}_city` }),
];

const sender: Words = ['Nagpapadala', 'Sender'];
const receiver: Words = ['Tatanggap', 'Receiver'];
const sum: Words = ['Halaga', 'Amount'];
const details: Words = ['Pangalan at number', 'Name and number'];
const address: Words = ['Address', 'Address'];

const signature = (key: string): Group => {
  const title: Words = ['Pirma', 'Signature'];
  return { key, title, parts: [{ key, title, fields: [field('signature_field', title)] }] };
};
const id = (key: string, who: string): Group => {
  const title: Words = ['Valid ID', 'Valid ID'];
  const fields = [
    field(`${who}_id_number`, ['ID number', 'ID number']),
    field(`${who}_id_image1`, ['Harap ng ID', 'Front of the ID'], { type: Image }),
    field(`${who}_id_image2`, ['Likod ng ID', 'Back of the ID'], { type: Image }),
  ];
  return { key, title, parts: [{ key, title, fields }] };
};

const plainSend: readonly Group[] = [
  { key: 'sender', title: sender, fields: [nameOf('sender'), mobile(SENDER_MOBILE_NUMBER)] },
  { key: 'receiver', title: receiver, fields: [nameOf('receiver'), mobile(RECEIVER_MOBILE_NUMBER)] },
  { key: 'transfer', title: sum, fields: [amount] },
];
const plainReceive: readonly Group[] = [
  { key: 'r_receiver', title: receiver, fields: [nameOf('receiver'), mobile(RECEIVER_MOBILE_NUMBER)] },
  { key: 'r_transfer', title: sum, fields: [amount] },
];

const partners: readonly Partner[] = [
  {
    id: 1,
    name: 'Padala Agad',
    shortName: 'Padala',
    smsCharge: 1,
    rebate: 0,
    regions: [],
    send: plainSend,
    receive: plainReceive,
  },
  {
    id: 2,
    name: 'Sulong Remittance Center',
    shortName: 'Sulong',
    smsCharge: 1,
    rebate: 0,
    regions: [
      { id: 1, name: 'Luzon', fee: 0 },
      { id: 2, name: 'Visayas', fee: 20 },
      { id: 3, name: 'Mindanao', fee: 35 },
    ],
    send: [
      {
        key: 'sender',
        title: sender,
        parts: [
          { key: 'details', title: details, fields: [nameOf('sender'), mobile(SENDER_MOBILE_NUMBER), birthDate] },
          { key: 'address', title: address, fields: addressOf('sender') },
        ],
      },
      {
        key: 'receiver',
        title: receiver,
        parts: [
          { key: 'details', title: details, fields: [nameOf('receiver'), mobile(RECEIVER_MOBILE_NUMBER)] },
          {
            key: 'address',
            title: address,
            fields: [
              field('same_address', ['Kapareho ng nagpapadala', 'Same as the sender'], {
                type: Checkbox,
                required: false,
              }),
              ...addressOf('receiver', 'sender'),
              region,
            ],
          },
        ],
      },
      { key: 'transfer', title: sum, fields: [amount] },
      signature('signature'),
      id('user_id', 'sender'),
    ],
    receive: [...plainReceive, signature('r_signature'), id('r_user_id', 'receiver')],
  },
  {
    id: 3,
    name: 'Hinto Padala',
    shortName: 'Hinto',
    smsCharge: 0,
    rebate: 0,
    regions: [],
    isEnabled: false,
    send: plainSend,
    receive: plainReceive,
  },
  {
    // The receiver gets a text message when the money has arrived. The store pays nothing for this message.
    id: 6,
    name: 'Tawid Padala',
    shortName: 'Tawid',
    smsCharge: 0,
    rebate: 5,
    regions: [],
    send: plainSend,
    receive: plainReceive,
  },
];

/** All fields of a partner's form to send or to receive money. Each field has the key of its group. */
const viewsOf = (partner: Partner, flow: Flow) =>
  partner[flow].flatMap((group) => {
    const place = { group_key: group.key, [`is_${flow}`]: true };
    return 'fields' in group
      ? group.fields.map((one) => ({ ...one, ...place }))
      : group.parts.flatMap(({ key, fields }) => fields.map((one) => ({ ...one, ...place, subgroup_key: key })));
  });

export const fieldsOf = (world: World, partner: Partner, flow: Flow): readonly RemittanceFieldView[] =>
  JSON.parse(formOf(world, { form: viewsOf(partner, flow) })).views;

const groupsOf = (world: World, partner: Partner, flow: Flow): RemittanceGroup[] =>
  partner[flow].map((group) => ({
    key: group.key,
    group: group.key,
    title: inLanguage(world, group.title),
    subgroup: 'parts' in group ? group.parts.map(({ key, title }) => ({ key, name: inLanguage(world, title) })) : [],
  }));

const nowOf = (world: World, partner: Partner) => atNewPrice(world, `remittance-${partner.id}`, partner);

export const remittancePartnersOf = (world: World): StorePartnerEntry[] =>
  partners
    .map((partner) => nowOf(world, partner))
    .map((partner, index) => ({
      id: 101 + index,
      partner_id: partner.id,
      is_enabled: partner.isEnabled !== false,
      partner: {
        id: partner.id,
        long_name: partner.name,
        short_name: partner.shortName,
        logo_url: `/pictures/providers/${slug(partner.name)}.svg`,
        form_fields: formOf(world, { form: [...viewsOf(partner, 'send'), ...viewsOf(partner, 'receive')] }),
        group_fields: JSON.stringify({
          send: groupsOf(world, partner, 'send'),
          receive: groupsOf(world, partner, 'receive'),
        }),
        regions: partner.regions.map(({ id, name }) => ({ id, name })),
        sms_charges: partner.smsCharge,
      },
    }));

export const remittancePartner = (world: World, partnerId: unknown) => {
  const known = partners.find(({ id, isEnabled }) => String(id) === String(partnerId) && isEnabled !== false);
  return known && nowOf(world, known);
};

/** The partner's fee to send this amount to that region. */
export const remittanceFee = ({ regions }: Partner, amount: number, regionId: unknown) =>
  toCentavo(Math.max(15, amount * 0.015) + (regions.find(({ id }) => String(id) === String(regionId))?.fee ?? 0));

/** Money that was sent to a customer. The customer collects the money with `code`. */
interface Transfer {
  code: string;
  partnerId: number;
  amount: number;
  isPaid?: true;
}

const transfersOf = perWorld((): Transfer[] => [
  { code: 'CXK-1001-2027', partnerId: 1, amount: 1500 },
  { code: 'CXK-1002-2027', partnerId: 1, amount: 800, isPaid: true },
  { code: 'CXK-1003-2027', partnerId: 1, amount: 6000 },
  { code: 'SLG-2001-2027', partnerId: 2, amount: 2500 },
]);

/** Ignores blanks and dashes in a code, because people write them in different ways. */
const plain = (code: unknown) =>
  String(code ?? '')
    .replace(/[^a-z\d]/gi, '')
    .toUpperCase();

export const transferOf = (world: World, code: unknown) =>
  transfersOf(world).find((transfer) => plain(transfer.code) === plain(code));
