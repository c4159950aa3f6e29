import { CALCULATE_ON, FEE_TYPES, SERVICE_FEE_TYPES } from '@/contract/topUps';
import { getTotalAmount } from './topUpAmounts';
import { getCollectionFee, getErrorMessages, getServiceFeeBasedOnChargingType } from './topUpFees';

const { LT_MIN, GTE_MIN, LTE_MIN, GT_MIN, ALWAYS, NEVER } = CALCULATE_ON;
const { FIXED, PERCENTAGE } = SERVICE_FEE_TYPES;

test.each([
  [LT_MIN, '999.99', 15],
  [LT_MIN, '1,000', 0],
  [GTE_MIN, '1,000', 15],
  [GTE_MIN, '999.99', 0],
  [LTE_MIN, '1,000', 15],
  [LTE_MIN, '1,000.01', 0],
  [GT_MIN, '1,000', 0],
  [GT_MIN, '1,000.01', 15],
  [ALWAYS, '0.01', 15],
  [ALWAYS, '', 0],
  [NEVER, '500', 0],
  [undefined, '500', 0],
])('by the rule %s, a top-up of %s costs a fee of %s', (calculate_on, amount, fee) => {
  const option = { calculate_on, minAmountForFee: 1000, serviceFee: 15, serviceFeeType: FIXED };
  expect(getServiceFeeBasedOnChargingType({ ...option, amount })).toBe(fee);
});

test('a fee in percent is cut to the centavo, for online top-ups and for riders', () => {
  const online = { calculate_on: ALWAYS, serviceFee: 1.5, serviceFeeType: PERCENTAGE };
  expect(getServiceFeeBasedOnChargingType({ ...online, amount: '83.99' })).toBe(1.25);
  expect(getCollectionFee({ fee: 1.5, feeType: FEE_TYPES.PERCENTAGE, amount: '83.99' })).toBe(1.25);
  expect(getCollectionFee({ fee: 20, feeType: FEE_TYPES.FREE })).toBe(0);
});

test.each([
  [1000, 15.004, false, '₱ 1,015.01'],
  [1000, 15.004, true, '₱ 1,015.00'],
  [1000, 1.1, false, '₱ 1,001.10'],
  [1000, 8.2, false, '₱ 1,008.20'],
  [100.5, 0, false, '₱ 100.50'],
  ['much', 0, false, '₱ 0.00'],
])('%s with a fee of %s (rounded down: %s) costs %s', (amount, fee, roundDown, total) => {
  expect(getTotalAmount(amount, fee, roundDown)).toBe(total);
});

test.each([
  [ALWAYS, '', false, 'Mula ₱50 hanggang ₱5,000'],
  [LT_MIN, '50', false, 'Walang service fee sa top-up na ₱1,000 pataas'],
  [LT_MIN, '49.99', true, 'Minimum ₱50'],
  [undefined, '5,000', false, 'Minimum ₱50'],
  [undefined, '5,000.01', true, 'Maximum ₱5,000'],
])('the line under an amount with the rule %s and %p typed', (calculate_on, amount, error, message) => {
  expect(getErrorMessages({ minAmount: 50, maxAmount: 5000, minFee: 1000, amount, calculate_on })).toEqual({
    error,
    message,
  });
});

test.each([
  [{ minAmount: 50 }, 'Minimum ₱50'],
  [{ maxAmount: 5000 }, 'Maximum ₱5,000'],
  [{ maxAmount: '0.00' as never }, ''],
  [{}, ''],
])('the line under an amount names only the limits that the service has sent: %j', (limits, message) => {
  for (const calculate_on of [ALWAYS, NEVER, LT_MIN, GT_MIN, LTE_MIN, GTE_MIN]) {
    expect(getErrorMessages({ ...limits, amount: '500', calculate_on })).toEqual({ error: false, message });
  }
});
