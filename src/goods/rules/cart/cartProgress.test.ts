import { cartProgress } from './cartProgress';

const merchant = { id: '1', shipping_fee: 50, minimum_order: 1500, allowed_checkout_amount: 500 };

test.each([
  ['nothing in it names its least order', merchant, 0, 0, 'Minimum order: ₱500.00', 0],
  ['too little names what is missing', merchant, 400, 0, 'Magdagdag ng ₱100.00 para maka-checkout', 0.8],
  ['enough names the next goal', merchant, 750, 0, 'Libre ang delivery sa ₱1,500.00 minimum order', 0.5],
  ['the discounts of cart rules still counts towards free delivery', merchant, 1450, 50, 'LIBRE na ang delivery', 1],
  [
    'a fee that holds for every order has nothing more to reach',
    { ...merchant, shipping_fee_always_on: true },
    2000,
    0,
    'Naabot mo na ang minimum order',
    1,
  ],
  [
    'another order for the same day needs no minimum',
    { ...merchant, with_existing_order: true },
    150,
    0,
    'Libre ang delivery sa ₱1,500.00 minimum order',
    0.1,
  ],
  ['neither minimum nor fee says so', { id: '1' }, 10, 0, 'Walang minimum, libre ang delivery', undefined],
  [
    'a fee without any minimum promises nothing',
    { id: '1', shipping_fee: 50, shipping_fee_always_on: true },
    10,
    0,
    '',
    undefined,
  ],
])('a cart with %s', (_, supplier, amountNoShippingFee, crpDiscount, text, progress) => {
  const shown = cartProgress(supplier, { amountNoShippingFee, crpDiscount });
  expect([(shown.mainText ?? '') + (shown.subText ?? ''), shown.progress]).toEqual([text, progress]);
});
