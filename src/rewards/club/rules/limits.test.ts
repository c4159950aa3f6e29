import type { Numeric } from '@/contract/records/values';
import { exceededLimit } from './limits';

const left = (remainingLimit?: Numeric) => (remainingLimit === undefined ? undefined : { remainingLimit });

test.each([
  [50, 60, undefined],
  [50, 50, undefined],
  [undefined, undefined, undefined],
  [40, 30, 'SUKI'],
  [30, 30, 'SUKI'],
  [30, 60, 'STORE'],
  [60, 30, 'SUKI'],
  [undefined, 0, 'SUKI'],
  ['40.00', '300.00', 'STORE'],
  ['1,000.00', '300.00', undefined],
])('a promo of 50 pesos, if the store has %s left and the customer %s', (store, suki, kind) => {
  expect(exceededLimit(50, left(store), left(suki))?.kind).toBe(kind);
});
