import { freeDeliveryNote } from './freeDeliveryNote';

const order = { fee: 49, minOrderAmount: 1500 };

test.each([
  ['a small order', { cartAmount: 1400 }, '₱49.00', /₱100\.00\.$/],
  ['a small order on the supplier’s own screen', { cartAmount: 1400, source: 'cart' }, '₱49.00', /^$/],
  ['a fee that every order has', { cartAmount: 1400, isFeeAlwaysOn: true }, '₱49.00', /^$/],
  ['no fee', { cartAmount: 1600, fee: 0 }, 'Libre', /^$/],
  ['a fee for small orders', { cartAmount: 2499, hasSmallOrderFee: true, minOrderAmount: 2500 }, '₱49.00', /₱1\.00\.$/],
  ['none for a large one', { cartAmount: 2500, hasSmallOrderFee: true }, 'Libre', /^$/],
  ['a mission', { cartAmount: 1499, isSingleMission: true }, '₱40', /₱1\.00\.$/],
  ['a mission that is done', { cartAmount: 1500, isSingleMission: true }, '₱0', /^$/],
  ['a least order', { cartAmount: 1500, allowedCheckoutAmount: 3000 }, '₱49.00', /^[^\n]*₱3,000\.00[^\n]*$/],
])('%s', (_, cart, value, nudge) => {
  const note = freeDeliveryNote({ ...order, ...cart });
  expect(note.value).toBe(value);
  expect(note.nudge).toMatch(nudge);
});
