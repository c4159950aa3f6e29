import { amountFault, enterAmount } from './amountEntry';

test.each([
  ['12.5', '.', undefined, '12.5'],
  ['12.55', '7', undefined, '12.55'],
  ['9999999', '9', undefined, '9999999'],
  ['45', '0', 400, '400'],
  ['40', '0', 400, '400'],
  ['45', '0', 0, '450'],
])('%s and the key %s, at most %s: %s', (entry, character, most, expected) => {
  expect(enterAmount(entry, { character }, most)).toBe(expected);
});

const texts = { inputLabel: '', btnText: '', pointsArg: 500, messageInsufficient: 'short', minimumAmountText: 'least' };

test.each([
  ['', 100, true, ''],
  ['0', 100, true, 'least'],
  ['50', 0, true, ''],
  ['500.01', 0, true, 'short'],
  ['500.01', 0, false, ''],
])('%p with a least of %p, way to pay chosen: %p', (entry, minAmount, hasMode, expected) => {
  expect(amountFault({ entry, texts, minAmount, hasMode })).toBe(expected);
});
