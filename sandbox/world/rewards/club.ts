import { coinGroups } from '@/contract/coins';
import type { CouponRedeemed } from '@/contract/records/club';
import { Refusal } from '../../service';
import type { Words } from '../../settings';
import { type Product, packsOf, productsOf } from '../catalog/products';
import { sum } from '../money';
import type { Store } from '../store';
import { day, utcTime } from '../time';
import { addCoins } from '../wallet/coins';
import { localNumber, perStore, perWorld, type World } from '../world';
import { leftThisMonth } from './monthlyLimit';

/** With a coupon, a customer pays less for a product. The store gets the difference in coins. */
export interface Coupon {
  id: string;
  product: Product;
  pesos: number;
  endsAt: number;
  redeemed?: { by: string; at: number; result: CouponRedeemed };
}

/** A customer who has joined the club. */
interface Customer {
  id: string;
  mobile: string;
  coupons: Coupon[];
}

type Offers = Readonly<Record<string, number>>;

/** The first pack of this brand that costs at least four times as much as the coupon is worth. */
const packFor = (world: World, brand: string, pesos: number) =>
  productsOf(world)
    .filter(({ brand_name }) => brand_name === brand)
    .flatMap(packsOf)
    .find(({ price }) => price >= 4 * pesos) as Product;

const couponsFor = (world: World, offers: Offers): Coupon[] =>
  Object.entries(offers).map(([brand, pesos], index) => ({
    id: world.newId('coupon-'),
    product: packFor(world, brand, pesos),
    pesos,
    endsAt: world.startedAt + (15 + 7 * index) * day,
  }));

const newCustomer = (world: World, mobile: string, offers: Offers): Customer => ({
  id: world.newId('suki-'),
  mobile,
  coupons: couponsFor(world, offers),
});

const customersOf = perWorld((world) => [
  newCustomer(world, '09185550100', { Kapehan: 30, Gatasa: 25, Krispoy: 8 }),
  // This customer can't use the coupon, because it is worth more than a store may give one customer in a month.
  newCustomer(world, '09185550101', { Buhokay: 60 }),
  newCustomer(world, '09185550102', {}),
  newCustomer(world, '09185550103', { Sabawan: 12, Putix: 6 }),
]);

const customerBy = (world: World, mobile: string) =>
  customersOf(world).find((one) => one.mobile === localNumber(mobile));

/** Sets of coupons for new customers. The store chooses one set when it invites a customer. */
const sets: readonly { id: string; name: Words; offers: Offers }[] = [
  { id: 'set-1', name: ['Almusal', 'Breakfast'], offers: { Kapehan: 10, Gatasa: 5 } },
  { id: 'set-2', name: ['Merienda', 'Snacks'], offers: { Krispoy: 8, Sodali: 5, Biskota: 4 } },
  { id: 'set-3', name: ['Panglaba', 'Laundry'], offers: { Putix: 10, Bulabok: 6 } },
];

export const couponSetsOf = perWorld((world) =>
  sets.map(({ offers, ...set }) => ({ ...set, offers, coupons: couponsFor(world, offers) })),
);

/**
 * `hasJoined` is true if the store has joined the club. `lookedUp` has the ids of the customers whose numbers the store
 * has entered. The store can see the coupons of these customers only.
 */
export const clubOf = perStore((_, store) => ({ hasJoined: store.orderCount > 0, lookedUp: new Set<string>() }));

export const lookUp = (world: World, store: Store, mobile: string) => {
  const customer = customerBy(world, mobile);
  if (customer) clubOf(world, store).lookedUp.add(customer.id);
  return customer;
};

const isOpen = (world: World, { redeemed, endsAt }: Coupon) => !redeemed && endsAt > world.now();

export const couponsOf = (world: World, store: Store, id: string) => {
  const customer = customersOf(world).find((one) => one.id === id && clubOf(world, store).lookedUp.has(id));
  if (!customer) throw new Refusal(['Ilagay muna ang number ng suki.', 'Enter your customer’s number first.']);
  return customer.coupons.filter((coupon) => isOpen(world, coupon));
};

/** How many pesos a store may give one customer in a month. */
const customerLimit = 50;

export const leftForStore = (world: World, store: Store) =>
  leftThisMonth(
    world,
    store,
    store.promoLimit,
    customersOf(world).flatMap(({ coupons }) => coupons),
  );

export const leftForCustomer = (world: World, store: Store, mobile: string) =>
  leftThisMonth(world, store, customerLimit, customerBy(world, mobile)?.coupons ?? []);

export const redeemCoupons = (world: World, store: Store, mobile: string, ids: readonly string[]): CouponRedeemed => {
  const customer = customerBy(world, mobile);
  const coupons = customer?.coupons.filter(({ id }) => ids.includes(id)) ?? [];
  const [{ redeemed } = {} as Partial<Coupon>] = coupons;
  if (redeemed?.by === store.username && coupons.every((one) => one.redeemed === redeemed)) return redeemed.result;
  const areAllOpen = coupons.length === ids.length && coupons.every((coupon) => isOpen(world, coupon));
  if (!customer || !coupons.length || !areAllOpen || !clubOf(world, store).lookedUp.has(customer.id)) {
    throw new Refusal(['Hindi na magagamit ang promo na ito.', 'This promo can’t be used any more.']);
  }
  const pesos = sum(coupons.map((coupon) => coupon.pesos));
  if (pesos > Math.min(leftForStore(world, store), leftForCustomer(world, store, mobile))) {
    throw new Refusal(['Lampas ito sa puwedeng ibigay ngayong buwan.', 'This is more than you can give this month.']);
  }
  const at = world.now();
  const result = { suki_id: customer.id, amount_earned: pesos, redeemed_at: utcTime(at) };
  const use = { by: store.username, at, result };
  for (const coupon of coupons) coupon.redeemed = use;
  const details = coupons.map(({ product }) => product.display_name).join(', ');
  addCoins(world, store, { amount: pesos, group: coinGroups.topUp, title: 'Mirabo', details });
  return result;
};

/** Adds a new customer with the coupons of the invitation. A customer who has joined before gets nothing. */
export const joinAsCustomer = (world: World, mobile: string, offers: Offers) => {
  if (!customerBy(world, mobile)) customersOf(world).push(newCustomer(world, localNumber(mobile), offers));
};
