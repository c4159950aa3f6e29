import { coinGroups } from '@/contract/coins';
import type { ChallengeReward } from '@/contract/records/priceChallenge';
import { Refusal } from '../../service';
import { type Product, productsOf } from '../catalog/products';
import { toCentavo } from '../money';
import type { Store } from '../store';
import { day, startOfDay, weekdayOf } from '../time';
import { addCoins } from '../wallet/coins';
import { perStore, perWorld, type World } from '../world';

export type SkuType = 'POPULAR' | 'WEEKLY';

/**
 * The products for which stores enter prices. A product that several suppliers sell is in the list only once. Products
 * of the same brand don't follow each other directly.
 */
export const challengeProductsOf = perWorld((world) => {
  const known = new Set<string>();
  const ofBrand = new Map<unknown, number>();
  return productsOf(world)
    .filter(({ display_name }) => !known.has(display_name) && known.add(display_name))
    .map((product) => {
      const place = ofBrand.get(product.brand_image) ?? 0;
      ofBrand.set(product.brand_image, place + 1);
      return { product, place };
    })
    .sort((one, other) => one.place - other.place)
    .map(({ product }) => product);
});

/** The stores' prices for one product, by the store's username. */
type Prices = Map<string, number>;

/**
 * A store sells a product for 1.08 to 1.22 times its price in the app. The factor looks random, but is always the same
 * for this store and product.
 */
const priceFactorOf = ({ accountId }: Store, { id }: Product) =>
  1.08 + ((Number(accountId) * 31 + Number(id) * 17) % 15) / 100;

const toQuarter = (amount: number) => Math.round(amount * 4) / 4;

/** The prices that stores have entered for each product. At the start, the first store has entered no prices. */
const pricesOf = perWorld((world) => {
  const known = new Map<string, Prices>();
  const stores = world.stores.slice(1).filter(({ orderCount }) => orderCount > 0);
  for (const product of challengeProductsOf(world)) {
    const prices = stores.map(
      (store) => [store.username, toQuarter(product.price * priceFactorOf(store, product))] as const,
    );
    known.set(product.id, new Map(prices));
  }
  return known;
});

const median = (sorted: readonly number[]) => {
  const middle = sorted.length / 2;
  return toCentavo(((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle) - 1] ?? 0)) / 2);
};

/** A product with the prices that this store may see. */
export const priced = (world: World, store: Store, product: Product) => {
  const prices = pricesOf(world).get(product.id);
  const sorted = [...(prices?.values() ?? [])].sort((one, other) => one - other);
  return {
    id: product.id,
    name: product.display_name,
    default_price: toQuarter(product.price * 1.15),
    max_price: sorted.at(-1),
    min_price: sorted[0],
    median_price: median(sorted),
    store_count: sorted.length,
    store_price: prices?.get(store.username) ?? null,
  };
};

/** The number of the current week. The world began in week 0, and weeks begin on a Sunday. */
const weekOf = (world: World) => {
  const sunday = (moment: number) => startOfDay(moment) - weekdayOf(moment) * day;
  return Math.round((sunday(world.now()) - sunday(world.startedAt)) / (7 * day));
};

/** The products of this week: five in one week, and seven in the next. Only the weeks with five bring a reward. */
const weekly = (world: World) => {
  const week = weekOf(world);
  const isShort = week % 2 === 0;
  const start = (week * 7 + 1) % 40;
  return { week, items: challengeProductsOf(world).slice(start, start + (isShort ? 5 : 7)), amount: isShort ? 20 : 0 };
};

const answersOf = perStore(() => new Set<string>());
const answer = (world: World, type: SkuType, id: string) => `${type === 'WEEKLY' ? weekOf(world) : type} ${id}`;
const isAnswered = (world: World, store: Store, type: SkuType, { id }: Product) =>
  answersOf(world, store).has(answer(world, type, id));

export const skusOf = (world: World, store: Store, type: SkuType) =>
  (type === 'WEEKLY' ? weekly(world).items : challengeProductsOf(world).slice(0, 1)).map((product) => ({
    product,
    isAnswered: isAnswered(world, store, type, product),
  }));

export const namePrice = (world: World, store: Store, id: string, text: string, type?: SkuType | null) => {
  const product = challengeProductsOf(world).find((one) => one.id === id);
  const price = Number(text);
  if (!product || !/^\d+(\.\d{1,2})?$/.test(text) || price <= 0 || price > 100_000) {
    throw new Refusal(['Hindi tama ang presyo.', "This price isn't right."]);
  }
  pricesOf(world).get(id)?.set(store.username, price);
  if (type) answersOf(world, store).add(answer(world, type, id));
  return product;
};

const rewardsOf = perStore(() => new Map<number, ChallengeReward>());

/** The reward that the store has got this week, if there is one. */
export const rewardOf = (world: World, store: Store) => rewardsOf(world, store).get(weekOf(world));

/** Gives the reward of this week if the store has entered all prices. A second call returns the same reward. */
export const claimReward = (world: World, store: Store) => {
  const { week, items, amount } = weekly(world);
  const known = rewardOf(world, store);
  if (known) return known;
  if (!items.every((product) => isAnswered(world, store, 'WEEKLY', product))) {
    throw new Refusal(['Lagyan muna ng presyo ang lahat.', 'Add a price to each product first.']);
  }
  const reward = { id: world.newId(), name: amount ? `₱${amount}` : '', image: '', description: '', amount };
  rewardsOf(world, store).set(week, reward);
  if (amount) {
    addCoins(world, store, {
      amount,
      group: coinGroups.topUp,
      title: ['Premyo sa presyo', 'Price challenge'],
      details: '',
    });
  }
  return reward;
};
