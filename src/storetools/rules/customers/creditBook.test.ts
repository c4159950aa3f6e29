import type { SukiRecord, SukiTransaction } from '@/contract/records/customer';
import { checkField } from './fieldRules';
import { corrected, dayOf, newEntry, toForm } from './ledgerEntries';
import { toCustomerEntries } from './phoneContacts';
import {
  balanceOf,
  canBeInCreditBook,
  customersWithSameName,
  entriesByNumber,
  newestFirst,
  totalOwed,
  withEntries,
} from './sukiCreditTotals';

const suki = (first_name: string, phone_number = '09171234567') =>
  ({ id: first_name, first_name, last_name: '', phone_number }) as SukiRecord;
const entry = (amount: number, fields: Partial<SukiTransaction> = {}) =>
  ({
    documentId: `${amount}`,
    phone_number: '09171234567',
    remarks: '',
    due_date: '2027-01-20',
    debit: Math.max(0, amount),
    credit: Math.max(0, -amount),
    created_at: '2027-01-04 23:30:00',
    ...fields,
  }) as SukiTransaction;

test.each([
  ['what is left to pay', [500, -200], 300],
  ['nothing, to the centavo', [1.1, 2.2, -3.3], 0],
  ['less than nothing after too large a payment', [200, -250], -50],
  ['nothing without entries', [], 0],
])('a customer owes %s', (_, amounts, balance) =>
  expect(
    balanceOf(
      withEntries(
        suki('Ana'),
        amounts.map((amount) => entry(amount)),
      ),
    ),
  ).toBe(balance),
);

test('if one customer has paid too much, the debt of the others stays the same', () => {
  const contacts = [
    [100, -150],
    [200, -50],
  ].map((amounts) =>
    withEntries(
      suki('Ana'),
      amounts.map((amount) => entry(amount)),
    ),
  );
  expect(totalOwed(contacts)).toBe(150);
});

test('entries belong to the customer with the same number, and a customer without a number has no debt', () => {
  const ledger = [entry(10), entry(20, { phone_number: '+639171234567' })];
  expect(entriesByNumber(ledger).get(suki('Ana').phone_number)).toEqual([ledger[0]]);
  expect([suki('Ana'), suki('Ana', '0'), suki('')].map(canBeInCreditBook)).toEqual([true, false, false]);
});

test('customers with the same name are recognised', () => {
  const sukis = [suki('Ana'), suki('Ben'), { ...suki('ana'), id: '3' }, { ...suki('Ana'), id: '4', last_name: 'Cruz' }];
  expect([...customersWithSameName(sukis)]).toEqual(['Ana', '3']);
});

test('a history starts with the entry that was added or corrected last', () => {
  const entries = [entry(1, { updated_at: '2027-01-09 00:00:00' }), entry(2), entry(3)];
  expect(newestFirst(entries).map(({ debit }) => debit)).toEqual([1, 3, 2]);
});

test.each([
  ['2027-01-04T23:00:00Z', 'Jan 5, 2027', '2027-01-05'],
  ['2027-01-05T01:00:00Z', 'Jan 15, 2027', '2027-01-15'],
])('an entry written at %s keeps the day that its form shows', (now, date, due_date) => {
  jest.useFakeTimers({ now: new Date(now) });
  const form = { amount: '250.5', date, otherDetails: 'Bigas' };
  const lent = newEntry({ form, phone_number: '0917', isAvailCredit: true, outstandingDue: 100 });
  expect(lent).toMatchObject({ debit: 250.5, credit: 0, due_date, remarks: 'Bigas', outstandingDue: 350.5 });
  expect(lent.created_at).toBe(now.slice(0, 19).replace('T', ' '));
  const paid = newEntry({ form, phone_number: '0917', isAvailCredit: false, outstandingDue: 100 });
  expect(paid).toMatchObject({ debit: 0, credit: 250.5, outstandingDue: -150.5 });
});

test('a correction changes the fields of the form, but not the day of a payment', () => {
  // For the store it is half past seven in the morning of January 5. In UTC it is still January 4.
  const payment = entry(-100, { outstandingDue: 40 });
  expect(dayOf(payment)).toBe('2027-01-05');
  expect(corrected(payment, { ...toForm(payment), amount: '150' })).toMatchObject({
    debit: 0,
    credit: 150,
    due_date: '2027-01-05',
    created_at: payment.created_at,
    outstandingDue: 40,
  });
  const credit = entry(100, { remarks: 'Load' });
  expect(corrected(credit, toForm(credit))).toMatchObject({ debit: 100, due_date: '2027-01-20', remarks: 'Load' });
});

test.each([
  ['amount', ['1', '1.5', '1.25', '01'], ['0', '0.00', '0.5', '1.255', '1.', '.5', '1,000', '-5', '1e3', '']],
  ['mobileNumber', ['09171234567', '+639171234567'], ['9171234567', '639171234567', '0917123456', '08171234567', '']],
  ['otherDetails', ['Load'], ['', ' ']],
])('the field %s accepts some texts, and shows an error for others', (name, right, wrong) => {
  const check = (text: string) => checkField({ name, label: 'Halaga', required: true }, text);
  expect(right.map(check).filter(Boolean)).toEqual([]);
  expect(wrong.map(check).filter((error) => !error)).toEqual([]);
  expect(check('')).toBe('Kailangan ng Halaga');
});

test('each number of a contact becomes one possible customer, in the form of customers’ numbers', () => {
  const phones = (...numbers: string[]) => numbers.map((number) => ({ number }));
  expect(
    toCustomerEntries([
      { givenName: 'boy', familyName: 'boy', phones: phones('+63 917 123 4567', '0917-123-4567', '8-555') },
      { givenName: 'Ana', familyName: 'Cruz', phones: phones('(0998) 123 4567') },
      { givenName: 'Mila', phones: [] },
    ]),
  ).toEqual([
    { first_name: 'Ana', last_name: 'Cruz', phone_number: '09981234567' },
    { first_name: 'boy', last_name: '', phone_number: '09171234567' },
  ]);
});
