import type { TopUpBank } from '@/contract/records/topUp';
import { CALCULATE_ON } from '@/contract/topUps';
import { judgeAmount, namesOf, withCurrentTerms } from './topUpForm';

const bank: TopUpBank = { channel_code: 'BA_1', bank: { name: 'Tanglaw Bank' } };
const fee = { service_fee: 15, calculate_on: CALCULATE_ON.ALWAYS };

test.each([
  ['beside its record', { ...bank, ...fee }],
  ['in its record', { ...bank, bank: { ...bank.bank, ...fee } }],
])("a top-up from an account costs the bank's current fee %s, even if that is nothing", (_, bankInfo) => {
  const way = { bankInfo };
  const now = withCurrentTerms(way, { topUpList: [], banks: [{ ...bank, bank: {} }] });
  expect([way, now].map((one) => judgeAmount(one, '500').fee)).toEqual([15, 0]);
  expect(namesOf(now).name).toBe('Tanglaw Bank');
});
