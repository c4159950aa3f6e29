import { SUKI_SERVICES } from '@/contract/customers';
import type { SukiRecord } from '@/contract/records/customer';
import { formatContactNumber, isValidMobileNumber } from './contactNumbers';
import { getSukiContactNumberInFormFields, sukiTransactionsMapToKeyValues } from './formFields';
import { getSukiByContactNumberAndServiceType, mergeSukis } from './sukiList';

const suki = (id: string, first_name?: string | null, last_name?: string | null) =>
  ({ id, first_name, last_name, phone_number: '09171234567' }) as SukiRecord;

test('customers are sorted by name, and each id appears once with its latest data', () => {
  const merged = mergeSukis(
    [suki('a', 'ana'), suki('b', 'Ben'), suki('c', 'Carla')],
    [suki('x', 'Ana'), suki('c', 'Aida'), suki('z', 'Ana', 'B'), suki('n', null)],
  );
  expect(merged.map(({ id }) => id)).toEqual(['n', 'c', 'a', 'x', 'z', 'b']);
  expect(merged[0]).toMatchObject({ first_name: '', last_name: '' });
});

test('only a customer of the load book is found by the number', () => {
  const of = (active_services: string) => [{ ...suki('a'), active_services }];
  const { SUKI_BOOK, TELCO_BOOK } = SUKI_SERVICES;
  expect(getSukiByContactNumberAndServiceType(of(`${SUKI_BOOK},${TELCO_BOOK}`), '09171234567')?.id).toBe('a');
  expect(getSukiByContactNumberAndServiceType(of('TELCO_BOOK'), '09171234567')?.id).toBe('a');
  expect(getSukiByContactNumberAndServiceType(of(SUKI_BOOK), '09171234567')).toBeUndefined();
  expect(getSukiByContactNumberAndServiceType(undefined, '09171234567')).toBeUndefined();
});

test.each([
  ['9', 0, true],
  ['(917) 123 4567', 10, true],
  ['917123456', 10, false],
  ['91712345678', 0, false],
  ['0917', 0, false],
  ['', 0, false],
])('%j is a number of length %i: %s', (text, length, isValid) =>
  expect(isValidMobileNumber(text, length)).toBe(isValid),
);

test('a number is shown in groups once it has more than three digits, and never longer than ten', () => {
  expect(['917', '9171', '91712345678'].map((number) => formatContactNumber(number))).toEqual([
    '917',
    '(917) 1',
    '(917) 1234567',
  ]);
});

test('the book stores only the marked fields of a form, the identifier first, and finds the customer’s number', () => {
  const formFields = [
    { key: 'a', value: '1', save_to_suki: true },
    { key: 'end_consumer_phone_number', value: '0917' },
    { key: 'b', value: null, save_to_suki: true },
    { key: 'c', value: '3' },
  ];
  expect(sukiTransactionsMapToKeyValues({ formFields, allowedFormFields: ['c'], uniqueIdentifierKey: 'c' })).toEqual([
    { field: 'c', value: '3' },
    { field: 'a', value: '1' },
    { field: 'b', value: '' },
  ]);
  expect(getSukiContactNumberInFormFields(formFields)).toBe('0917');
  expect(getSukiContactNumberInFormFields([])).toBeNull();
});
