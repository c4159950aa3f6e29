import type { CreditService } from '@/contract/records/credit';
import { getWalletCredit } from './walletCredit';

const line = (type_id: number, available_limit: string): CreditService => ({
  type: 'SERVICE_GROUP',
  credit_service_key: 'fmcg',
  max_limit: '1000',
  is_enabled: 1,
  type_id,
  available_limit,
});
const good = {
  is_kyc_done: 1,
  max_credit_limit: 5000,
  isLedraActive: true,
  creditServices: [line(1, '900.50'), line(2, '300')],
  screen: 'ExpressHomeScreenActivity',
};

test.each([
  [
    'both lines',
    good,
    [
      { key: 'vudarur', limit: 900.5 },
      { key: 'duridu', limit: 300 },
    ],
  ],
  ['a line switched off', { ...good, creditServices: [line(2, '300')] }, [{ key: 'duridu', limit: 300 }]],
  ['neither line', { ...good, creditServices: [] }, []],
  [
    'a screen that names no limits',
    { ...good, creditServices: [], screen: 'OrderDashBoardActivity' },
    [{ key: 'ledra' }],
  ],
  ['an identity not checked yet', { ...good, is_kyc_done: 0 }, []],
  ['no limit', { ...good, max_credit_limit: 0 }, []],
  ['a blocked service', { ...good, isLedraActive: false }, []],
])('the bar has %s', (_, standing, lines) => {
  expect(getWalletCredit(standing)).toEqual(lines);
});
