import { RuleType } from '@/contract/promotions';
import type { PromotionRecord } from '@/contract/records/voucher';
import type { Words } from '../../settings';
import { promotion } from '../catalog/offer';
import type { Store } from '../store';
import { day } from '../time';
import { perStore, type World } from '../world';

/** Deals that only this store can use, for example because it has won them. */
export const ownDealsOf = perStore((): PromotionRecord[] => []);

interface Gift {
  name: Words;
  text: Words;
  /**
   * The deal takes `value` pesos off one order from the shop of the app's maker. The order has to be for at least
   * `from` pesos.
   */
  value: number;
  from: number;
}

export const giveDeal = (world: World, store: Store, { name, text, value, from }: Gift) => {
  const id = world.newId('9');
  const deal = promotion(world, {
    id,
    name,
    text,
    value,
    kind: 'DISCOUNT',
    isAmount: true,
    code: `PANALO${id.slice(-3)}`,
    perStore: 1,
    rules: [{ rule_type: RuleType.TOTAL_ORDER_CART, target_value: from }],
    from: world.now(),
    until: world.now() + 14 * day,
  });
  ownDealsOf(world, store).push(deal);
  return deal;
};
