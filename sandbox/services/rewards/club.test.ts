import { couponsOf, leftForCustomer, lookUp, redeemCoupons } from '../../world/rewards/club';
import { redeemCode } from '../../world/rewards/promoCodes';
import { day } from '../../world/time';
import { World } from '../../world/world';

const mobile = '09185550100';

const open = () => {
  const world = new World('club');
  const [store, other] = world.stores as [World['stores'][0], World['stores'][0]];
  const couponsFor = (one = store) => couponsOf(world, one, String(lookUp(world, one, mobile)?.id));
  return { world, store, other, couponsFor };
};

test('a coupon needs a customer who was looked up, and can be used once, by one store', () => {
  const { world, store, other, couponsFor } = open();
  const [first, second, third] = couponsFor().map(({ id }) => id);
  const redeem = (one: typeof store, id = '') => redeemCoupons(world, one, mobile, [id]);
  expect(() => redeem(other, first)).toThrow(/can’t be used/);
  const before = store.coins;
  const result = redeem(store, first);
  expect(redeem(store, first)).toBe(result);
  expect(store.coins).toBe(before + 30);

  expect(couponsFor(other).map(({ id }) => id)).toEqual([second, third]);
  expect(() => redeem(other, first)).toThrow(/can’t be used/);
  expect(leftForCustomer(world, store, mobile)).toBe(20);
  expect(() => redeem(store, second)).toThrow(/more than you can give/);
  world.clockAhead += 31 * day;
  expect(leftForCustomer(world, store, mobile)).toBe(50);
  expect(couponsFor()).toEqual([]);
});

test('a promo code gives one store one voucher, within the limit of the store', () => {
  const { world, store, other } = open();
  const result = redeemCode(world, store, ' abcd1234 ');
  expect(redeemCode(world, store, 'ABCD1234')).toBe(result);
  expect(() => redeemCode(world, other, 'ABCD1234')).toThrow('ALREADY_REDEEMED');
  store.promoLimit = 64.99;
  expect(() => redeemCode(world, store, 'KAPE2027')).toThrow('STORE_LIMIT_REACHED');
});
