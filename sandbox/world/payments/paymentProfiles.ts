import { isPercentage, PAYMENT_SOURCES } from '@/contract/payments';
import { listCouponParams, RuleType } from '@/contract/promotions';
import type { PaymentProfile } from '@/contract/records/payment';
import type { PromotionRecord, PromotionRule } from '@/contract/records/voucher';
import { isRunning, promotionsOn } from '../catalog/prices';
import { downToCentavo } from '../money';
import { atNewPrice } from '../newPrices';
import type { Store } from '../store';
import { perWorld, type World } from '../world';
import { paymentSources } from './paymentSources';

const { CARD } = PAYMENT_SOURCES;

export const rulesOf = ({ rules }: PromotionRecord): PromotionRule[] => JSON.parse(rules || '[]');

const isForPaying = (promotion: PromotionRecord) => rulesOf(promotion)[0]?.rule_type === RuleType.PAYMENT_OPTION;

/** The promotions that run now and need a certain way to pay. */
const paymentPromotionsOn = (world: World, store: Store) =>
  promotionsOn(world, store).filter((one) => isForPaying(one) && isRunning(world, one));

/** Each promotion has a number that never changes, because the ids of payment profiles contain it. */
const numbersOf = perWorld(() => new Map<string, number>());
const numberOf = (world: World, id: string) => {
  const numbers = numbersOf(world);
  if (!numbers.has(id)) numbers.set(id, numbers.size + 1);
  return Number(numbers.get(id));
};

/** The fee for a payment by card. One supplier has a fixed fee, and all others a percentage. */
const cardFee = (merchantId: string) =>
  merchantId === '2' ? { type: 'fixed', value: 25 } : { type: 'percentage', value: 2.5 };

export interface Profile extends PaymentProfile {
  provider_source_id: number;
  promo_id: string;
  fee: { type: string; value: number };
  promotion?: PromotionRecord;
}

/**
 * The ways to pay a supplier. If there are promotions for a way to pay, the list has this way several times: once
 * without a promotion, and once with each promotion.
 */
export const paymentProfilesOf = (world: World, store: Store, merchantId: string, flow: string): Profile[] =>
  paymentSources.flatMap(({ id: sourceId, source }) => {
    const profile = (promotion?: PromotionRecord): Profile => ({
      id: Number(merchantId) * 10_000 + sourceId * 1000 + (promotion ? numberOf(world, promotion.id) : 0),
      provider_source_id: sourceId,
      promo_id: promotion?.id ?? '0',
      fee: source.name === CARD ? atNewPrice(world, 'card', cardFee(merchantId)) : { type: 'fixed', value: 0 },
      min: source.name === CARD ? 100 : 1,
      max: 100_000,
      promotion,
    });
    const promotions = paymentPromotionsOn(world, store).filter(
      (one) =>
        [one.flow ?? listCouponParams.fmcg].flat().includes(flow) &&
        String(one.provider_source_id) === String(sourceId),
    );
    return [profile(), ...promotions.map((promotion) => profile(promotion))];
  });

/** The fee for this way to pay, rounded down to the centavo. */
export const chargeOf = ({ type, value }: Profile['fee'], paid: number) =>
  isPercentage(type) ? downToCentavo((paid * value) / 100) : value;
