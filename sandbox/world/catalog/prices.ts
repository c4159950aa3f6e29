import { PromoType, RebateType } from '@/contract/promotions';
import type { PromotionRecord, PromotionRule } from '@/contract/records/voucher';
import { ownMerchant } from '@/contract/settings';
import { toCentavo } from '../money';
import { ownDealsOf } from '../rewards/ownDeals';
import type { Store } from '../store';
import { utcTime } from '../time';
import type { World } from '../world';
import type { Merchant } from './merchants';
import type { Product } from './products';
import { morningDealsOf, promotionsOf } from './promotions';

// Times are texts such as "2027-01-05 14:30:00". In this format, `<` and `<=` also work for texts.

export const hasBegun = (world: World, { display_start_time }: PromotionRecord, moment = world.now()) =>
  String(display_start_time) <= utcTime(moment);

const isOver = ({ status, is_deleted, display_end_time }: PromotionRecord, moment: number) =>
  status !== 'ACTIVE' || is_deleted !== '0' || String(display_end_time || '0') < utcTime(moment);

export const isRunning = (world: World, promotion: PromotionRecord, moment = world.now()) =>
  hasBegun(world, promotion, moment) && !isOver(promotion, moment);

/**
 * The promotions that run now or begin later. The app gets both, and checks the times itself. A store that can't order
 * stock has no promotions.
 */
export const promotionsOn = (world: World, store: Store) =>
  store.services.FMCG === 'ACTIVE'
    ? [...promotionsOf(world), ...morningDealsOf(world), ...ownDealsOf(world, store)].filter(
        (one) => !isOver(one, world.now()),
      )
    : [];

const holdsFor = ({ rules }: PromotionRecord, { mother_product_id, product_template_id, merchant_id }: Product) =>
  (JSON.parse(rules || '[]') as PromotionRule[]).some((rule) => {
    const ids = rule.ids?.length ? rule.ids : (rule.id ?? []);
    const isItsOffer = ids.includes(String(product_template_id)) && rule.merchant === merchant_id;
    return isItsOffer || ids.includes(String(mother_product_id));
  });

/** The promotions for this product or pack that run at that moment. */
export const promotionsFor = (world: World, pack: Product, moment = world.now()) =>
  [...promotionsOf(world), ...morningDealsOf(world)].filter(
    (one) => isRunning(world, one, moment) && holdsFor(one, pack),
  );

/** The discount on a product or pack in percent. If several discounts run, the highest one counts. */
export const discountRate = (world: World, pack: Product, moment = world.now()) => {
  const rates = promotionsFor(world, pack, moment)
    .filter(({ promo_type }) => promo_type === PromoType.DISCOUNT)
    .map(({ rebate_type, rebate_value }) =>
      rebate_type === RebateType.ABSOLUTE ? (Number(rebate_value) / pack.price) * 100 : Number(rebate_value),
    );
  return Math.min(100, Math.max(0, ...rates));
};

/** The price of this many pieces, after the discount. */
export const lineAmount = (world: World, pack: Product, quantity: number, moment = world.now()) =>
  toCentavo(quantity * pack.price * (1 - discountRate(world, pack, moment) / 100));

/**
 * The delivery fee for goods of this price. In the shop of the app's maker, it is 0 if the goods come together with an
 * earlier order.
 */
export const deliveryFee = (merchant: Merchant, goods: number, withExistingOrder = false) => {
  if (withExistingOrder && merchant.code === ownMerchant.code) return 0;
  return !merchant.shipping_fee_always_on && goods >= merchant.minimum_order ? 0 : merchant.shipping_fee;
};
