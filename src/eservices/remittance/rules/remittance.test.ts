import type { RemittanceFieldView, RemittanceGroup } from '@/contract/records/remittance';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { isIDComplete, openFields, updateCopiedValues, withCheckbox, withPhotos } from './entries';
import { feeDataOf, feeQuestion } from './fee';
import {
  fieldsLeftBlank,
  isGroupFilled,
  openGroup,
  openSubGroup,
  type Remittance,
  screenOf,
  withEntries,
} from './groups';
import { formatInputData } from './summaries';

jest.mock('@/platform/storage/files', () => ({}));

const { SEND_MONEY, RECEIVE_MONEY } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES;

const view = (group_key: string, subgroup_key: string | undefined, key: string, more = {}): RemittanceFieldView => ({
  key,
  group_key,
  subgroup_key,
  type: 'text',
  title: `The ${key}`,
  required: true,
  is_send: true,
  ...more,
});
const city = view('receiver', 'address', 'receiver_city', { dependent_value: 'sender_city' });
const street = view('receiver', 'address', 'receiver_street', { dependent_value: 'sender_street' });
const box = view('receiver', 'address', 'same', { type: 'checkbox', required: false });
const region = view('receiver', 'address', 'region_id', { type: 'spinner' });
const amount = view('transfer', undefined, 'amount', { type: 'number', regex: '^\\d{3,}$' });
const views = [
  view('sender', undefined, 'sender_city'),
  box,
  city,
  street,
  region,
  view('receiver', 'note', 'note', { required: false }),
  amount,
  view('signature', 'signature', 'signature_field'),
];
const part = (key: string) => ({ key, name: `Part ${key}` });
const group = (key: string, ...subgroup: string[]): RemittanceGroup => ({
  key,
  group: key,
  title: `Group ${key}`,
  subgroup: subgroup.map(part),
});
const groups = {
  sender: group('sender'),
  receiver: group('receiver', 'address', 'note'),
  transfer: group('transfer'),
  signature: group('signature', 'signature'),
};

const empty: Remittance = {
  flow: SEND_MONEY.label,
  partner: {
    id: 2,
    long_name: 'Sulong',
    short_name: 'Sulong',
    sms_charges: 1,
    regions: [{ id: 7, name: 'Visayas' }],
    form_fields: JSON.stringify({ views }),
    group_fields: JSON.stringify({ send: Object.values(groups), receive: [] }),
  },
};
/** Fills in a group, or one part of it, as its form does. */
const fill = (remittance: Remittance, of: RemittanceGroup, values: object, subgroup?: string) => {
  const opened = openGroup(remittance, of);
  const open = subgroup ? openSubGroup(opened, part(subgroup)) : opened;
  const fields = openFields(open).map((field) => ({ ...field, value: Object(values)[field.key] ?? field.value }));
  return updateCopiedValues(withEntries(open, fields));
};
const withSender = fill(empty, groups.sender, { sender_city: 'Marilao' });
const withAmount = fill(withSender, groups.transfer, { amount: '1000' });
const withRegion = fill(withAmount, groups.receiver, { region_id: '7' }, 'address');

test.each([
  ['a group that nobody has opened', empty, groups.sender, false],
  ['a group with a form of its own', withSender, groups.sender, true],
  ['a group whose needed part is saved', withRegion, groups.receiver, true],
  [
    'a group in which only the optional part is saved',
    fill(empty, groups.receiver, {}, 'note'),
    groups.receiver,
    false,
  ],
  ['a signature', fill(empty, groups.signature, { signature_field: 'x' }, 'signature'), groups.signature, true],
])('whether this counts as filled in: %s', (_, remittance, of, isFilled) => {
  expect(isGroupFilled(remittance, of)).toBe(isFilled);
});

test('a group without parts opens its own form, even after a group with parts', () => {
  expect(screenOf(openSubGroup(openGroup(empty, groups.signature), part('signature')))).toBe(
    'RemittanceSignatureScreen',
  );
  expect(screenOf(openGroup(withRegion, groups.receiver))).toBe('SubDetailsGrouping');
  const opened = openGroup(withRegion, groups.transfer);
  expect([screenOf(opened), opened.subgroup_key]).toEqual(['PartnerFormFields', undefined]);
});

test.each([
  ['no amount', withSender, undefined],
  ['an amount that the partner doesn’t accept', fill(empty, groups.transfer, { amount: '50' }), undefined],
  ['an amount alone', withAmount, { partner_id: 2, amount: '1000' }],
  ['amount and region in two forms', withRegion, { partner_id: 2, amount: '1000', region_id: '7' }],
  ['money that is received', { ...withRegion, flow: RECEIVE_MONEY.label }, undefined],
])('the question for the fee, with %s', (_, remittance, question) => {
  expect(feeQuestion(remittance)).toEqual(question);
});

test('the total of a remittance includes the fee and the SMS', () => {
  const { processingFee, total } = feeDataOf({ partner_id: 2, amount: '1000.10' }, 15.005, empty.partner);
  expect([processingFee, total]).toEqual([15.01, 1016.11]);
});

test('a ticked box copies known values and keeps them up to date, and unticking it removes only these values', () => {
  const form = [box, city, { ...street, value: '12 Rizal' }, { ...region, value: '7' }];
  const shown = (fields: readonly RemittanceFieldView[]) => fields.map(({ value, editable }) => [value, editable]);
  const ticked = withCheckbox(form, 0, true, withSender.inputData);
  expect(shown(ticked)).toEqual([
    [true, undefined],
    ['Marilao', false],
    ['12 Rizal', undefined],
    ['7', undefined],
  ]);
  expect(shown(withCheckbox(ticked, 0, false))).toEqual([
    [false, undefined],
    [undefined, true],
    ['12 Rizal', undefined],
    ['7', undefined],
  ]);

  const open = openSubGroup(openGroup(withSender, groups.receiver), part('address'));
  const moved = fill(withEntries(open, ticked), groups.sender, { sender_city: 'Bocaue' });
  expect(openFields({ ...open, inputData: moved.inputData })[1]).toMatchObject({ value: 'Bocaue', editable: false });
  // A checkbox that was never ticked changes nothing.
  const untouched = withEntries(open, [box, { ...city, value: 'Cebu' }]);
  expect(openFields(untouched)[1]).toMatchObject({ value: 'Cebu' });
});

test('before a remittance is sent, the owner sees all entries with their labels', () => {
  const phone = { ...view('sender', undefined, 'mobile', { type: 'phone' }), value: '9171234567' };
  const remittance = withEntries(openGroup(withRegion, groups.sender), [phone]);
  expect(formatInputData(remittance).map(({ title, description }) => [title, description])).toEqual([
    ['Group sender', 'The mobile: 0917 123 4567'],
    ['Group receiver', 'The region_id: Visayas'],
    ['Group transfer', 'The amount: ₱1,000.00'],
    ['Group signature', ''],
  ]);
  expect(fieldsLeftBlank(withRegion)).toBe(
    'The same,The receiver_city,The receiver_street,The note,The signature_field',
  );
});

test('an ID is complete with its number and the photos that it needs', () => {
  const front = view('user_id', 'user_id', 'sender_id_image1', { type: 'image' });
  const back = view('user_id', 'user_id', 'sender_id_image2', { type: 'image', required: false });
  const number = { ...view('user_id', 'user_id', 'id_number', { required: false }), value: 'N01' };
  const photos = { frontID: 'file:///front.png', backID: undefined };
  const complete = withPhotos([number, front, back], photos, SEND_MONEY.label);
  expect(complete.map(({ value }) => value)).toEqual(['N01', photos.frontID, undefined]);
  expect(isIDComplete(complete, photos)).toBe(true);
  expect(isIDComplete([number, front], {})).toBe(false);
  expect(isIDComplete([{ ...number, value: '' }, front], photos)).toBe(false);
  // A partner has used the sender's keys in its form for receivers.
  expect(isIDComplete(withPhotos([number, front], photos, RECEIVE_MONEY.label), photos)).toBe(true);
});
