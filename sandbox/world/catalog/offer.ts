import type { PaymentSource } from '@/contract/payments';
import { Metrics, PromoType, RebateType } from '@/contract/promotions';
import type {
  CheckoutPromoSettings,
  PromotionRecord,
  PromotionRewards,
  PromotionRule,
} from '@/contract/records/voucher';
import { inLanguage, type Words } from '../../settings';
import { sourceIdOf } from '../payments/paymentSources';
import { day, utcTime } from '../time';
import type { World } from '../world';
import { merchants } from './merchants';
import { linkTo, picture, type running, smallPicture } from './tools/tool';

/** The id of the shop that belongs to the app's maker. */
export const direct = merchants[0]?.id ?? '1';

interface Offer {
  id: string;
  name: Words;
  /** Tells the owner how to get the offer. */
  text?: Words;
  kind: keyof typeof PromoType;
  /** How much the offer gives: a percentage, or pesos if `isAmount` is set. */
  value: number;
  isAmount?: boolean;
  /** The voucher code. Owners see the offer as a voucher only if it has a code. */
  code?: string;
  rules: PromotionRule[];
  /** Only for cart rules: which goods get the offer. */
  rewards?: PromotionRewards;
  art?: string;
  link?: string;
  perStore?: number;
  /** The owner has to pay in this way to get the offer. If `source` is missing, the owner can pay in any way. */
  source?: PaymentSource;
  /** Only for vouchers that reward a quick checkout: the texts and settings with which the app shows them. */
  checkout?: (say: (...words: Words) => string) => CheckoutPromoSettings;
  /** Only for an offer that hides a product. True if owners can still find the product by a search. */
  showSku?: boolean;
  /** When the offer begins and ends, in milliseconds. */
  from: number;
  until: number;
}

export const promotion = (world: World, offer: Offer): PromotionRecord => {
  const { value, isAmount, code = '', art = 'morning-deals' } = offer;
  const name = inLanguage(world, offer.name);
  const fixed = { merchant: direct, metric: Metrics.ORDER_VALUE, target_value: 0 };
  const maximum = { rebate_value: value, max_discount: -1 };
  return {
    id: offer.id,
    name,
    description: name,
    rules: JSON.stringify(offer.rules.map((rule) => ({ ...fixed, ...rule }))),
    rewards: JSON.stringify(offer.rewards ? { ...maximum, ...offer.rewards } : {}),
    promo_type: PromoType[offer.kind],
    rebate_type: isAmount ? RebateType.ABSOLUTE : RebateType.PERCENTAGE,
    rebate_value: value,
    display_start_time: utcTime(offer.from),
    display_end_time: utcTime(offer.until),
    price_start_time: utcTime(offer.from),
    price_end_time: utcTime(offer.until),
    created_at: utcTime(world.startedAt - 7 * day),
    updated_at: utcTime(world.startedAt - 7 * day),
    status: 'ACTIVE',
    campaign_status: 'ACTIVE',
    is_deleted: '0',
    voucher_code: code,
    voucher_value: isAmount ? `₱${value}` : `${value}%`,
    voucher_description: inLanguage(world, offer.text ?? offer.name),
    voucher_details: inLanguage(world, ['Umorder lang sa app. Kusa itong ibabawas.', 'Just order in the app.']),
    voucher_image: smallPicture(art),
    voucher_banner_image: picture(art),
    redirection_link: offer.link ?? linkTo('merchant?id=1'),
    per_store_limit: offer.perStore ?? 3,
    max_discount: -1,
    flow: 'fmcg',
    show_sku: offer.showSku,
    fmcg_meta: offer.checkout?.((...words) => inLanguage(world, words)),
    ...(offer.source && { provider_source_id: String(sourceIdOf(offer.source)) }),
  };
};

/** An offer that every new world has. `when` says when it begins and ends, in days from the start of the world. */
export type Seed = Omit<Offer, 'from' | 'until'> & { when?: typeof running };
