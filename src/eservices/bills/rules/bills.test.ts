import type { ReceiptOption } from '@/contract/records/biller';
import type { FormField } from '@/contract/records/form';
import { entryRows, fieldsLeftBlank, fillFromCode } from './billEntry';
import { billSums } from './billSums';
import { chosenReceipts, openOptions } from './receiptOptions';

const fields: FormField[] = [
  { key: 'referenceNumber', type: 'text', label: 'account', value: '204011' },
  { key: 'amount', type: 'number', label: 'Amount', value: '1250.50' },
  { key: 'branch', type: 'spinner', label: 'Branch', value: 'M', options: [{ label: 'Marilao', value: 'M' }] },
  { key: 'picture', type: 'image', value: 'a.png' },
];

test.each([
  [{ pass_on_cost: '10.00' }, 10, 1261.5],
  [{ pass_on_cost: '2', pass_on_cost_type: 'PERCENTAGE' }, 25.01, 1276.51],
  [{ pass_on_cost: '2', pass_on_cost_type: 'percentage' }, 25.01, 1276.51],
  [{}, 0, 1251.5],
])('a bill with the cost %j', (biller, fee, due) => {
  expect(billSums(biller, fields, 1)).toEqual({ bill: 1250.5, fee, smsFee: 1, due });
});

test('a scanned code fills the fields that it names, and no other', () => {
  const filled = fillFromCode(fields, '{"amount":"80","other":"1"}');
  expect(filled.map(({ value }) => value)).toEqual(['204011', '80', 'M', 'a.png']);
  expect(fillFromCode(fields, 'BILL|2|80')).toEqual(fields);
});

test('the owner reads the entries back to the customer with their labels', () => {
  expect(entryRows(fields, { short_name: 'Isla' }).map(({ label, value }) => `${label}: ${value}`)).toEqual([
    'Isla account: 204011',
    'Branch: Marilao',
  ]);
  expect(fieldsLeftBlank([{ key: 'a', type: 'text', label: 'A' }, ...fields.slice(0, 1)])).toBe('A|');
});

const option = {
  id: 1,
  comms_type: 'SMS',
  name: '',
  description: '',
  format: '',
  is_enabled: 1,
  default: 1,
  cost: '1.00',
};
const mail = { ...option, id: 2, comms_type: 'EMAIL', default: 0, cost: '0.00' };

test.each<[string, Partial<ReceiptOption>[], boolean, number]>([
  ['the customer’s number', [{ value: '9180000000' }], true, 1],
  ['the customer’s number with its 0', [{ value: '0918 000 0000' }], true, 1],
  ['a message that costs nothing', [{ value: '9180000000', sms_exempt: 1 }], true, 0],
  ['nine digits', [{ value: '918000000' }], false, 0],
  ['nothing ticked', [{ default: 0 }], false, 0],
  ['an address without its end', [{ default: 0 }, { ...mail, default: 1, value: 'nena@mail' }], false, 0],
  ['an address', [{ default: 0 }, { ...mail, default: 1, value: 'nena@mail.ph' }], true, 0],
  ['no way to send it', [], true, 0],
])('a receipt with %s', (_, options, isComplete, smsFee) => {
  const opened = openOptions(options.map((differences) => ({ ...option, ...differences })));
  expect(chosenReceipts(opened)).toMatchObject({ isComplete, smsFee });
});
