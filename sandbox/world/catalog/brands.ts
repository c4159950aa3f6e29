import type { Brand, MerchantKey } from './goods/brand';
import { drinks } from './goods/drinks';
import { farmGoods } from './goods/farmGoods';
import { groceries } from './goods/groceries';
import { kitchenGoods } from './goods/kitchenGoods';

const goods: Record<MerchantKey, Omit<Brand, 'merchant'>[]> = {
  direct: groceries,
  kanto: kitchenGoods,
  luntian: farmGoods,
  tala: drinks,
  gulayan: [],
  bayan: [],
};

/** All brands with the merchant who sells each of them. All names are made up. */
export const brands: Brand[] = Object.entries(goods).flatMap(([merchant, list]) =>
  list.map((brand) => ({ ...brand, merchant: merchant as MerchantKey })),
);
