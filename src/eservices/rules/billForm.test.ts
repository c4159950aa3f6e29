import type { FormField } from '@/contract/records/form';
import {
  checkAndEnableCheckoutButton,
  entryError,
  fillFromSuggestion,
  filterBillsAutoSuggestionData,
  isBillsTransactionOnSuggestionList,
  isTextInput,
  readForm,
} from './billForm';

const own = '9171234567';
const phone = { key: 'phone', type: 'Phone', required: true };

test.each<[string, Partial<FormField>, boolean]>([
  ['nothing, where something is required', { required: true, value: ' ' }, false],
  ['nothing, where nothing is', {}, true],
  ['an optional entry that breaks its pattern', { value: 'ab', regex: '^\\d+$' }, false],
  ['a number of ten digits', { ...phone, value: '9180000000' }, true],
  ['a landline, which has ten digits, too', { ...phone, value: '0281234567' }, false],
  ['a number of nine digits', { ...phone, value: '918000000' }, false],
  ['the own number, where it is refused', { ...phone, value: own, for_same_number_validation: true }, false],
  [
    'another short number, where the own one is refused',
    { ...phone, value: '918', for_same_number_validation: true },
    false,
  ],
  ['no amount', { key: 'amount', required: true, value: '0' }, false],
  ['less than nothing', { key: 'amount', required: true, value: '-100' }, false],
  ['an amount', { key: 'amount', required: true, value: '0.50' }, true],
])('a form with %s', (_, field, isComplete) => {
  expect(checkAndEnableCheckoutButton([{ key: 'a', type: 'text', ...field }], own)).toBe(isComplete);
});

test('an entry is told what is wrong with it', () => {
  const account = { key: 'a', type: 'text', label: 'Account', required: true, regex: '^\\d+$', message: 'Digits only' };
  expect(entryError({ ...account, value: '' }, own)?.text).toContain('Account');
  expect(entryError({ ...account, value: 'x' }, own)?.text).toBe('Digits only');
  expect(entryError({ ...phone, value: own, for_same_number_validation: true }, own)?.isOwnNumber).toBe(true);
  expect(entryError({ ...account, value: '1' }, own)).toBeUndefined();
});

test('an earlier bill fills the form, but for what it lacks', () => {
  const entry = (key: string, value?: string) => ({ key, fields: value ? [{ field: 'old', value }] : [] });
  const [suggestion, ...others] = filterBillsAutoSuggestionData({
    suggestionList: [
      {
        key: 'A',
        fields: [
          { field: 'old', value: '204011' },
          { field: 'name', value: '' },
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
  ];
  const filled = fillFromSuggestion(fields, suggestion);
  expect(filled.map(({ value }: FormField) => value)).toEqual(['204011', 'Nena']);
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
])('a box that nobody has touched says how it stands: %j', (box, value) =>
  expect(readForm({ views: [{ key: 'isLate', type: 'checkbox', ...box }] })[0]).toHaveProperty('value', value),
);

test('a field that does not say what it takes, takes a text', () => {
  const [field] = readForm('{"views":[{"key":"amount","type":null,"required":true}]}');
  expect(field && isTextInput(field)).toBe(true);
});
