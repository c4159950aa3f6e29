import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { withFields } from '@/core/values/isSame';
import { toNumber } from '@/core/values/numbers';
import { isHideVoucher } from '@/goods/rules/deals/kinds';
import { type CrpRewards, computeCRPRewards } from '@/goods/rules/deals/rebates';
import { isBundle } from './items';
import { getProductPromos, runningPromotions } from './matchingPromotions';
import { offerForPrice } from './offer';
import { isDeletedProduct } from './stock';
import { overallFields, type Standing, wholeProductFields } from './wholeProduct';

/** A product's price and stock depend on its promotions and on this data. */
export interface Circumstances {
  /** The cart rules that the cart has met. */
  crpPromosRewards?: readonly Partial<VoucherRecord>[];
  /** Returns whether a supplier has cart rules. This is so if the app's maker delivers the supplier's goods. */
  hasCartRules?: (merchantId?: string) => boolean;
  /** If true, every product that is still sold counts as in stock. */
  bypassAvailability?: boolean;
}

/** A pack with its offer, its cart rules and its stock. */
interface Entry extends Standing {
  pack: ProductRecord;
  rules: CrpRewards;
  stock: Pick<ProductRecord, 'is_available' | 'isHide' | 'IsAvailableFromHidePromo'>;
}

const inStock = { is_available: 1, isHide: '0', IsAvailableFromHidePromo: 1 } as const;
const hidden = { isHide: '1', IsAvailableFromHidePromo: 0 } as const;
const shown = { isHide: '0', IsAvailableFromHidePromo: 1 } as const;
const noRules: CrpRewards = { rebateFromCRP: 0, discountFromCRP: 0, appliedCrpPromos: [] };

const cartRuleFields = (product: ProductRecord, { crpPromosRewards, hasCartRules }: Circumstances) =>
  crpPromosRewards?.length && hasCartRules?.(product.merchant_id)
    ? computeCRPRewards({ crpPromosRewards, criteriaIds: product })
    : noRules;

/** The fields of a pack that depend on promotions, cart rules and stock. */
const pricedFields = ({ offer, rules, stock }: Entry, whole: ReturnType<typeof wholeProductFields>) => ({
  is_available: stock.is_available,
  isHide: stock.isHide,
  IsAvailableFromHidePromo: stock.IsAvailableFromHidePromo,
  promoData: offer.promoData,
  potentialDiscountPromo: offer.potentialDiscountPromo,
  discountFromSku: offer.discountFromSku,
  discountRate: offer.discountRate,
  modifiedPrice: offer.modifiedPrice,
  isAdvertisement: offer.isAdvertisement,
  isDynamicRebate: offer.isDynamicRebate,
  highestTargetValue: offer.highestTargetValue,
  highestPotentialRebate: offer.highestPotentialRebate,
  isDeleteFromHidePromo: offer.isDeleteFromHidePromo,
  rebateFromCRP: rules.rebateFromCRP,
  discountFromCRP: rules.discountFromCRP,
  appliedCrpPromos: rules.appliedCrpPromos,
  isAdvertisementWholeSale: whole.isAdvertisementWholeSale,
  isDynamicRebateWholeSale: whole.isDynamicRebateWholeSale,
  isHideWholeSale: whole.isHideWholeSale,
  isTotalOutOfStock: whole.isTotalOutOfStock,
  isDeleteWholeSale: whole.isDeleteWholeSale,
  isTotalDelete: whole.isTotalDelete,
});

/** Returns a function that updates a product and its packs with the current promotions, cart rules and stock. */
export const pricer = (promotions: readonly VoucherRecord[], circumstances: Circumstances = {}) => {
  const running = runningPromotions(promotions);
  const { bypassAvailability } = circumstances;

  const isHiddenByPromotion = (product: ProductRecord, isHidden: boolean) =>
    isBundle(product)
      ? product.bundleProducts?.some((item) => getProductPromos(running, item).some(isHideVoucher))
      : isHidden;

  const lookAt = (pack: ProductRecord): Entry => {
    const { fields: offer, isHidden } = offerForPrice(getProductPromos(running, pack), toNumber(pack.price));
    const stock = isHiddenByPromotion(pack, isHidden) ? hidden : shown;
    return {
      pack,
      offer,
      isHidden: !bypassAvailability && (stock === hidden || pack.is_available !== 1),
      rules: cartRuleFields(pack, circumstances),
      stock: bypassAvailability ? inStock : { is_available: pack.is_available, ...stock },
    };
  };

  return (product: ProductRecord): ProductRecord => {
    const own = lookAt(product);
    const packs = (product.wholesaleItems ?? product.wholesale ?? []).map(lookAt);
    const wholesaleItems = packs.map((entry) => withFields(entry.pack, pricedFields(entry, wholeProductFields(entry))));
    const fields: Partial<ProductRecord> = pricedFields(own, wholeProductFields(own, packs, isBundle(product)));
    fields.wholesaleItems = wholesaleItems;
    return withFields(product, Object.assign(fields, overallFields(own, packs)));
  };
};

/** True if the product isn't sold any more in any pack. */
export const isWithdrawn = (product: ProductRecord) =>
  isDeletedProduct(product) && (product.wholesaleItems ?? []).every(isDeletedProduct);

/**
 * The products with their current promotions, without products that aren't sold any more. The given records never
 * change. A product without changes stays the same object.
 */
export const getPromosMergedToProducts = (
  products: readonly ProductRecord[],
  promotions: readonly VoucherRecord[],
  circumstances?: Circumstances,
): ProductRecord[] => products.map(pricer(promotions, circumstances)).filter((product) => !isWithdrawn(product));
