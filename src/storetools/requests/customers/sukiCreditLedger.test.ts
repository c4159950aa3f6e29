import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { isCredit } from '@/storetools/rules/customers/ledgerEntries';
import { entriesByNumber } from '@/storetools/rules/customers/sukiCreditTotals';
import { toLocalSuki } from '@/storetools/rules/customers/sukiList';
import { sukiCreditLedger } from './sukiCreditLedger';

beforeEach(() => keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7'));

test('a payment is not taken for a debt if the sums are texts', async () => {
  fakeBackEnd(() => ({ body: { data: [{ debit: '0', credit: '50' }] } }));
  const [entry] = await sukiCreditLedger.getSukiTransactions();
  expect([isCredit(entry!), entry!.credit]).toEqual([false, 50]);
});

test('a debt belongs to its customer, however the service writes the number', async () => {
  const numbers = ['09171234567', '+639171234567', '639171234567'];
  const sent = numbers.map((phone_number) => ({ id: phone_number, phone_number, debit: 10 }));
  fakeBackEnd(() => ({ body: { data: sent } }));
  const entries = entriesByNumber(await sukiCreditLedger.getSukiTransactions());
  expect(sent.map((suki) => entries.get(toLocalSuki(suki).phone_number)?.length)).toEqual([3, 3, 3]);
});

test.each([
  ['7', 7],
  ['store-7', 'store-7'],
  ['12345678901234567890', '12345678901234567890'],
  ['12e4', '12e4'],
])('a debt is booked for the account %s', async (stored, account_id) => {
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, stored);
  const requests = fakeBackEnd(() => ({ body: { data: null } }));
  await sukiCreditLedger.addSukiTransaction({ documentId: 'a', transaction: { debit: 10 } as never });
  expect(JSON.parse(String(requests[0]?.body))).toEqual({ account_id, debit: 10 });
});

test('a debt can be corrected, even if the service leaves out whose it is', async () => {
  fakeBackEnd(() => ({ body: { data: [{ documentId: 'a', debit: 10 }] } }));
  const [entry] = await sukiCreditLedger.getSukiTransactions();
  expect(await sukiCreditLedger.updateSukiTransaction({ transaction: entry! })).toEqual({ documentId: 'a' });
});
