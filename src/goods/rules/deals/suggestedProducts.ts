import { envConfig } from '@/core/settings/envConfig';

const ofAllBuilds = [
  84, 673, 2931, 137, 1245, 620, 671, 1305, 2555, 866, 849, 440, 2740, 951, 744, 955, 1239, 6159, 314, 1112,
].map(String);
const ofTestBuilds = [
  486, 1230, 2227, 1787, 486, 488, 1164, 1163, 1397, 1388, 1258, 252, 251, 250, 249, 248, 1687, 1686, 1685, 1684, 261,
  260, 259, 258, 2309, 2304, 1919, 761,
].map(String);

/** Mother products that help an owner to reach the amount of a deal. The app lists them in this sequence. */
export const TOC_VOUCHER_SKUS: readonly string[] = envConfig.production
  ? ofAllBuilds
  : [...ofAllBuilds, ...ofTestBuilds];

const placeOf = (family?: string) => {
  const place = TOC_VOUCHER_SKUS.lastIndexOf(String(family));
  return place < 0 ? TOC_VOUCHER_SKUS.length : place;
};

/** The products that are in stock, in the order of `TOC_VOUCHER_SKUS`. */
export const arrangeSuggested = <P extends { mother_product_id?: string; isTotalOutOfStock?: boolean }>(
  products: readonly P[],
) =>
  products
    .filter(({ isTotalOutOfStock }) => !isTotalOutOfStock)
    .sort((one, other) => placeOf(one.mother_product_id) - placeOf(other.mother_product_id));
