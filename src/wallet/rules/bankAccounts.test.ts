import type { BankPaymentOption, BankSource } from '@/contract/records/bank';
import { getBankNameWithAccountNumber, getProviderBank } from './bankAccounts';
import { mergeProviderBanks } from './providerBanks';

const bank = (id: number, display_order: number, is_visible = true) =>
  ({ id, source_id: id * 10, display_order, is_visible }) as BankSource;
const option = { provider: { id: 1 }, source: { id: 20, name: 'Salop Bank' }, is_enabled: true } as BankPaymentOption;

test('banks get the details of their payment options, and only the visible banks are listed, in order', () => {
  const banks = mergeProviderBanks([bank(1, 2), bank(2, 1), bank(3, 0, false)], [option]);
  expect(banks.map(({ id, is_enabled, source }) => [id, is_enabled, source.name])).toEqual([
    [2, true, 'Salop Bank'],
    [1, false, undefined],
  ]);
  expect(getProviderBank(banks, '2').provider_id).toBe(1);
  expect(mergeProviderBanks([bank(3, 0, false)], [option])).toHaveLength(1);
});

test.each(['0012345678', '0012-3456 78'])('an account shows only the end of its number (%s)', (account_details) => {
  expect(getBankNameWithAccountNumber('Salop Bank', { account_details })).toBe('Salop Bank ******5678');
});
