import type { ProductRecord } from '@/contract/records/product';
import type { TextFlag } from '@/contract/records/values';
import { withFields } from '@/core/values/isSame';
import { toNumber } from '@/core/values/numbers';
import { isBundle } from './items';
import { isDeletedProduct, isHidden } from './stock';

const none: readonly ProductRecord[] = [];
const flag = (holds: boolean): TextFlag => (holds ? '1' : '0');

/** What holds for a product in all its packs together; a pack by itself has none. */
const wholeProductFields = (product: ProductRecord, packs = none) => {
  const all = [product, ...packs];
  const areHidden = packs.every(isHidden);
  const areDeleted = flag(packs.every(({ isDeleteFromHidePromo }) => isDeleteFromHidePromo === 1));
  const isAlone = isBundle(product);
  return {
    isAdvertisementWholeSale: flag(all.some(({ isAdvertisement }) => isAdvertisement === '1')),
    isDynamicRebateWholeSale: flag(all.some(({ isDynamicRebate }) => isDynamicRebate === '1')),
    isHideWholeSale: flag(areHidden),
    isTotalOutOfStock: isHidden(product) && (isAlone || areHidden),
    isDeleteWholeSale: areDeleted,
    isTotalDelete: isAlone || !product.isDeleteFromHidePromo ? product.isDeleteFromHidePromo : areDeleted,
  };
};

const highest = (values: readonly unknown[]) =>
  values.reduce<number>((most, value) => Math.max(most, toNumber(value)), 0);

/** The list itself, unless one of its elements has changed. */
const mapChanged = <T>(list: readonly T[], change: (element: T) => T): readonly T[] => {
  const changed = list.map(change);
  return changed.every((element, index) => element === list[index]) ? list : changed;
};

/** A product with what its packs say of it. */
export const groupConfiguration = (product: ProductRecord): ProductRecord => {
  const packs = mapChanged(product.wholesaleItems ?? none, (pack) => withFields(pack, wholeProductFields(pack)));
  const all = [product, ...packs];
  return withFields(product, {
    ...wholeProductFields(product, packs),
    overallMaxTargetValue: highest(all.map(({ highestTargetValue }) => highestTargetValue)),
    overallMaxPotentailRebate: highest(all.map(({ highestPotentialRebate }) => highestPotentialRebate)),
    wholesaleItems: packs as ProductRecord[],
  });
};

/** Products with their packs, without those that are sold in none any more. */
export const groupConfigurations = (products: readonly ProductRecord[] = none) =>
  products
    .filter((product) => ![product, ...(product.wholesaleItems ?? none)].every(isDeletedProduct))
    .map(groupConfiguration);
