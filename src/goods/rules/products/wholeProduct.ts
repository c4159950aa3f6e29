import type { TextFlag } from '@/contract/records/values';
import type { Offer } from './offer';

/** The current state of a product or of one of its packs. */
export interface Standing {
  offer: Offer['fields'];
  /** True if the product or pack can't be ordered now. */
  isHidden: boolean;
}

const flag = (holds: boolean): TextFlag => (holds ? '1' : '0');

/** Combines the state of a product and its packs. A bundle can be out of stock or deleted even if its packs aren't. */
export const wholeProductFields = (
  { offer, isHidden }: Standing,
  packs: readonly Standing[] = [],
  isBundle = false,
) => {
  const areHidden = packs.every((pack) => pack.isHidden);
  const areDeleted = flag(packs.every((pack) => pack.offer.isDeleteFromHidePromo === 1));
  const isDeleted = offer.isDeleteFromHidePromo;
  const isAdvertised = offer.isAdvertisement === '1' || packs.some((pack) => pack.offer.isAdvertisement === '1');
  const hasRebate = offer.isDynamicRebate === '1' || packs.some((pack) => pack.offer.isDynamicRebate === '1');
  return {
    isAdvertisementWholeSale: flag(isAdvertised),
    isDynamicRebateWholeSale: flag(hasRebate),
    isHideWholeSale: flag(areHidden),
    isTotalOutOfStock: isHidden && (isBundle || areHidden),
    isDeleteWholeSale: areDeleted,
    isTotalDelete: isBundle || !isDeleted ? isDeleted : areDeleted,
  };
};

/** The highest reward and the highest target among a product and its packs. */
export const overallFields = ({ offer }: Standing, packs: readonly Standing[]) => {
  let { highestTargetValue: overallMaxTargetValue, highestPotentialRebate: overallMaxPotentailRebate } = offer;
  for (const pack of packs) {
    overallMaxTargetValue = Math.max(overallMaxTargetValue, pack.offer.highestTargetValue);
    overallMaxPotentailRebate = Math.max(overallMaxPotentailRebate, pack.offer.highestPotentialRebate);
  }
  return { overallMaxTargetValue, overallMaxPotentailRebate };
};
