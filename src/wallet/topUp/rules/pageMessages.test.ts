import { addPageMessage } from './pageMessages';

const said = (field: string, value: unknown) => JSON.stringify({ field, value });

test.each([
  ['a mobile number', said('mobile_number', '917 123 4567'), { mobileNumber: '9171234567' }],
  ['a longer number', said('mobile_number', '0917 123 4567'), {}],
  ['a reference, where there is one', said('reference_number', 'B'), {}],
  ['anything else', said('password', 'x'), {}],
  ['no JSON', 'ready', {}],
])('what a page says of %s', (_, text, change) => {
  const known = { mobileNumber: '', referenceNumber: 'A' };
  expect(addPageMessage(known, text)).toEqual({ ...known, ...change });
});

test('a page can give a payment its reference if there is none yet', () => {
  const known = { mobileNumber: '', referenceNumber: 0 };
  expect(addPageMessage(known, said('reference_number', 'B')).referenceNumber).toBe('B');
});
