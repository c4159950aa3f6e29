import type { CreditLimit } from '@/contract/records/credit';
import { creditServicesSlice, updateCreditLimit, updateUnifiedDataCreditServices } from './creditServicesSlice';

const limit = (type: string, type_id: number | undefined, total_balance: number): CreditLimit => ({
  type,
  type_id,
  total_balance,
  max_limit: '5000',
});
const lines = ({ creditServices }: { creditServices: readonly CreditLimit[] }) =>
  creditServices.map(({ type, type_id, total_balance }) => [type, type_id, total_balance]);

test('each option is joined with its limits, and a refresh keeps only the options that still have a limit', () => {
  const loaded = creditServicesSlice.reducer(
    { creditServices: [], fetchingLimits: true, areLinesKnown: false },
    updateUnifiedDataCreditServices({
      creditServices: [{ id: 1, credit_service_key: 'load' }, { id: 2 }],
      creditLimits: [
        limit('SERVICE_GROUP', 1, 0),
        limit('OVERALL', undefined, 9),
        limit('SERVICE', 1, 1500),
        limit('SERVICE_GROUP', 3, 1),
      ],
    }),
  );
  expect(loaded.fetchingLimits).toBe(false);
  expect(lines(loaded)).toEqual([
    ['OVERALL', undefined, 9],
    ['SERVICE_GROUP', 1, ''],
    ['SERVICE', 1, '1500'],
  ]);

  const creditLimits = [limit('OVERALL', undefined, 8), limit('SERVICE', 1, 1600)];
  const refreshed = creditServicesSlice.reducer(loaded, updateCreditLimit({ creditLimits }));
  expect(lines(refreshed)).toEqual([
    ['OVERALL', undefined, 8],
    ['SERVICE', 1, '1600'],
  ]);
  expect(refreshed.creditServices[1]).toMatchObject({ credit_service_key: 'load' });
});
