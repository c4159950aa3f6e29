import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { isCredit } from '@/storetools/rules/customers/ledgerEntries';
import { sukiCreditLedger } from './sukiCreditLedger';

test('a payment is not taken for a debt if the sums are texts', async () => {
  keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, '7');
  fakeBackEnd(() => ({ body: { data: [{ debit: '0', credit: '50' }] } }));
  const [entry] = await sukiCreditLedger.getSukiTransactions();
  expect([isCredit(entry!), entry!.credit]).toEqual([false, 50]);
});
