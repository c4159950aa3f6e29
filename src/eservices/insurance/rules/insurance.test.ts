import { insuranceStatusOf } from './insuranceStatus';
import { hasTenDigits, isInsurableAge } from './registrationAnswers';

const period = { id: 12, start_at: '2026-03-01 00:00:00', end_at: '2026-04-01T00:00:00Z' };
const [before, during, after] = ['2026-02-28T23:59:59Z', '2026-03-01T00:00:00Z', '2026-04-01T00:00:00Z'].map(
  Date.parse,
);
const silver = { earnedPoints: 5, targetPoints: 5, tier: { code: 'SILVER' } };
const gold = { earnedPoints: 4, targetPoints: 5, tier: { code: 'GOLD' } };

test.each([
  ['covered, whatever its tier', { status: 'ACTIVE' }, {}, after, 'COVERED'],
  ['registered in this period', { status: 'PENDING', registration_period_id: '12' }, {}, during, 'REGISTERED'],
  ['registered in an earlier period', { status: 'PENDING', registration_period_id: 11 }, gold, during, 'ELIGIBLE'],
  ['with all points before the period', {}, silver, before, 'ELIGIBLE'],
  ['one point short before the period', {}, gold, before, 'NOT_ELIGIBLE'],
  ['gold during the period', {}, gold, during, 'ELIGIBLE'],
  ['silver during the period', {}, silver, during, 'NOT_ELIGIBLE'],
  ['gold after the period', {}, gold, after, 'NOT_ELIGIBLE'],
  ['without a loyalty status', {}, {}, before, 'NOT_ELIGIBLE'],
])('a store %s', (_, registration, loyalty, now, status) => {
  expect(insuranceStatusOf({ registration_period: period, ...registration }, loyalty, now)).toBe(status);
});

test.each([
  ['2008-03-15', true],
  ['2008-03-16', false],
  ['1962-03-16', true],
  ['1962-03-15', false],
])('on 15 March 2026, an owner born on %s can be insured: %s', (birthday, isInsurable) => {
  expect(isInsurableAge(birthday, new Date(2026, 2, 15, 9))).toBe(isInsurable);
});

test('a mobile number has ten digits, however it is written', () => {
  const right = ['(917) 123 4567', '+639171234567', '09171234567'];
  const wrong = ['', '(917) 123 456', '0171234567', '(917) 123 45678'];
  expect([...right, ...wrong].map(hasTenDigits)).toEqual([...right.map(() => true), ...wrong.map(() => false)]);
});
