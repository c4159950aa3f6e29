import type { FormField } from '@/contract/records/form';
import {
  checkAndEnableCheckoutButton,
  entryError,
  fillFromSuggestion,
  filterBillsAutoSuggestionData,
  isBillsTransactionOnSuggestionList,
  isTextInput,
  readForm,
  withValue,
} from './billForm';

const own = '9171234567';
const phone = { key: 'phone', type: 'Phone', required: true };

test.each<[string, Partial<FormField>, boolean]>([
  ['an empty required field', { required: true, value: ' ' }, false],
  ['an empty optional field', {}, true],
  ['an optional entry that breaks its pattern', { value: 'ab', regex: '^\\d+$' }, false],
  ['a number of ten digits', { ...phone, value: '9180000000' }, true],
  ['a landline, which has ten digits, too', { ...phone, value: '0281234567' }, false],
  ['a number of nine digits', { ...phone, value: '918000000' }, false],
  ['the owner’s number, if the field refuses it', { ...phone, value: own, for_same_number_validation: true }, false],
  [
    'a short number, if the field refuses the owner’s number',
    { ...phone, value: '918', for_same_number_validation: true },
    false,
  ],
  ['no amount', { key: 'amount', required: true, value: '0' }, false],
  ['a negative amount', { key: 'amount', required: true, value: '-100' }, false],
  ['an amount', { key: 'amount', required: true, value: '0.50' }, true],
])('a form with %s', (_, field, isComplete) => {
  expect(checkAndEnableCheckoutButton([{ key: 'a', type: 'text', ...field }], own)).toBe(isComplete);
});

test('a wrong entry shows its error', () => {
  const account = { key: 'a', type: 'text', label: 'Account', required: true, regex: '^\\d+$', message: 'Digits only' };
  expect(entryError({ ...account, value: '' }, own)?.text).toContain('Account');
  expect(entryError({ ...account, value: 'x' }, own)?.text).toBe('Digits only');
  expect(entryError({ ...phone, value: own, for_same_number_validation: true }, own)?.isOwnNumber).toBe(true);
  expect(entryError({ ...account, value: '1' }, own)).toBeUndefined();
});

test('an earlier bill fills the form, except for values that it lacks', () => {
  const entry = (key: string, value?: string) => ({ key, fields: value ? [{ field: 'old', value }] : [] });
  const [suggestion, ...others] = filterBillsAutoSuggestionData({
    suggestionList: [
      {
        key: 'A',
        fields: [
          { field: 'old', value: '204011' },
          { field: 'name', value: '' },
          { field: 'isLate', value: 'false' },
          { field: 'phone', value: '09180000000' },
        ],
        suki: { id: '5' },
      },
      entry('A', '999999'),
      entry('B'),
    ],
    uniqueIdentifierField: 'account',
  });
  expect([suggestion?.key, suggestion?.searchitemId, others]).toEqual(['204011', '5', []]);
  const fields = [
    { key: 'account', type: 'text', autoSuggestData: suggestion && [suggestion] },
    { key: 'name', type: 'text', value: 'Nena' },
    { key: 'isLate', type: 'checkbox', value: true },
    phone,
  ];
  const filled = fillFromSuggestion(fields, suggestion);
  expect(filled.map(({ value }: FormField) => value)).toEqual(['204011', 'Nena', false, '9180000000']);
  expect(isBillsTransactionOnSuggestionList(filled, 'account')).toBe(true);
  expect(isBillsTransactionOnSuggestionList(fields, 'account')).toBe(false);
});

test.each([undefined, 'no form', '{"views":1}'])('a form that can’t be read is empty: %s', (form) =>
  expect(readForm(form)).toEqual([]),
);

test.each([
  [{}, false],
  [{ default_value: true }, true],
  [{ default_value: true, value: false }, false],
  [{ default_value: 'false' }, false],
])('a box that nobody has touched has a value: %j', (box, value) =>
  expect(readForm({ views: [{ key: 'isLate', type: 'checkbox', ...box }] })[0]).toHaveProperty('value', value),
);

test.each([{ label: 'Number' }, { title: 'Number' }])('a field needs only one of its two names: %j', (named) =>
  expect(readForm({ views: [{ key: 'a', type: 'text', ...named }] })[0]).toMatchObject({
    label: 'Number',
    title: 'Number',
  }),
);

test('a blank after a scanned number isn’t part of it', () => {
  const account = { key: 'account', type: 'text', regex: '^\\d+$', required: true };
  expect(checkAndEnableCheckoutButton([withValue(account, '204011 ')])).toBe(true);
});

test('a field without a type takes a text', () => {
  const [field] = readForm('{"views":[{"key":"amount","type":null,"required":true}]}');
  expect(field && isTextInput(field)).toBe(true);
});

test('a partner may write types in capitals', () =>
  expect(readForm('{"views":[{"key":"isSame","type":"CHECKBOX"}]}')[0]).toMatchObject({ type: 'checkbox' }));

test('a form can be sent without a field whose flag says in another form that it is optional', () =>
  expect(checkAndEnableCheckoutButton(readForm('{"views":[{"key":"isSame","required":"0"}]}'))).toBe(true));
