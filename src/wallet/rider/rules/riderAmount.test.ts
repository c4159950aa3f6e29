import { CHARGING_TYPES, FEE_TYPES } from '@/contract/topUps';
import { currentTerms, judgeRiderAmount, readRiderCode } from './riderAmount';

const { FREE, FREE_EQUAL_GT_MIN, WITHFEE_NO_MIN, WITHFEE_LT_MIN, WITHFEE_EQUAL_GT_MIN } = CHARGING_TYPES;
const limits = { minimum_amount: 500, maximum_amount: 50_000, fee_value: 20, fee_type: FEE_TYPES.FIXED };

test.each<[string | undefined, string, string, boolean, number]>([
  [FREE, '499', 'Maximum ₱50,000', false, 0],
  [FREE, '60,000', 'Maximum ₱50,000', true, 0],
  [FREE_EQUAL_GT_MIN, '499', 'Mula ₱500 hanggang ₱50,000', true, 0],
  [FREE_EQUAL_GT_MIN, '500', 'Mula ₱500 hanggang ₱50,000', false, 0],
  [WITHFEE_NO_MIN, '1', 'Maximum ₱50,000', false, 20],
  [WITHFEE_LT_MIN, '', 'Walang convenience fee sa top-up na ₱500 pataas', false, 0],
  [WITHFEE_LT_MIN, '499.99', 'Walang convenience fee sa top-up na ₱500 pataas', false, 20],
  [WITHFEE_LT_MIN, '500', 'Walang convenience fee sa top-up na ₱500 pataas', false, 0],
  [WITHFEE_EQUAL_GT_MIN, '499', 'Mula ₱500 hanggang ₱50,000', true, 20],
  [WITHFEE_EQUAL_GT_MIN, '50,000', 'Mula ₱500 hanggang ₱50,000', false, 20],
  [undefined, '50,000', 'Maximum ₱50,000', false, 0],
])('%s: %s pesos', (charge_type, amount, message, error, fee) => {
  expect(judgeRiderAmount(amount, { ...limits, charge_type })).toMatchObject({ message, error, fee });
});

test.each([FREE, FREE_EQUAL_GT_MIN, WITHFEE_NO_MIN, WITHFEE_LT_MIN, WITHFEE_EQUAL_GT_MIN])(
  'no limit is named if the service has sent none: %s',
  (charge_type) => {
    expect(judgeRiderAmount('', { charge_type }).message).toBe('');
    const none = { charge_type, maximum_amount: '0.00' as never };
    expect(judgeRiderAmount('500', none)).toMatchObject({ message: '', error: false });
    expect(judgeRiderAmount('', { charge_type, maximum_amount: 5000 }).message).toBe('Maximum ₱5,000');
  },
);

test('a day without a fee of its own has the usual fee', () => {
  const type = { min_limit: 500, max_limit: 50_000, processing_fee: 20, fee_type: FEE_TYPES.FIXED };
  const terms = currentTerms(type, WITHFEE_NO_MIN, { minimum_amount: 1000, fee_value: 0 });
  expect(terms).toEqual({ ...limits, minimum_amount: 1000, charge_type: WITHFEE_NO_MIN });
});

test('a fee in percent is cut to the centavo', () => {
  const terms = { ...limits, fee_type: FEE_TYPES.PERCENTAGE, fee_value: 1.5, charge_type: WITHFEE_NO_MIN };
  expect(judgeRiderAmount('333.33', terms).fee).toBe(4.99);
});

test.each([
  [
    '{"rider_id":"R7","processing_fee":10,"store_username":"thief","amount":9}',
    false,
    10,
    { rider_id: 'R7', processing_fee: 10 },
  ],
  ['{"store_username":""}', true, 0, {}],
  ['hello', false, 0, {}],
])('the code %s', (data, isIncomplete, fee, extraInfo) => {
  expect(readRiderCode(data)).toEqual({ isIncomplete, fee, extraInfo });
});
