import type { TopUpBank } from '@/contract/records/topUp';
import { CALCULATE_ON } from '@/contract/topUps';
import { judgeAmount, namesOf, withCurrentTerms } from './topUpForm';

test("a top-up from an account costs the bank's current fee, even if that is nothing", () => {
  const bank: TopUpBank = { channel_code: 'BA_1', bank: { name: 'Tanglaw Bank' } };
  const way = { bankInfo: { ...bank, service_fee: 15, calculate_on: CALCULATE_ON.ALWAYS } };
  const now = withCurrentTerms(way, { topUpList: [], banks: [{ ...bank, bank: {} }] });
  expect([way, now].map((one) => judgeAmount(one, '500').fee)).toEqual([15, 0]);
  expect(namesOf(now).name).toBe('Tanglaw Bank');
});
