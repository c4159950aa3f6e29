import type { ServerProduct } from '@/contract/records/product';
import { perWorld } from '../world';
import { brands } from './brands';
import { categoryId, subCategoryId } from './categories';
import type { Brand, MerchantKey } from './goods/brand';
import { merchants } from './merchants';
import { slug } from './slug';

export interface Product extends ServerProduct {
  merchant_id: string;
  price: number;
  /** How many can be ordered. */
  stock: number;
  wholesale: Product[];
}

const cents = (pesos: number) => Math.round(pesos * 100) / 100;

/** What one merchant sells of a brand, each product with its bulk packs. */
const offersOf = (brand: Brand, brandNumber: number, merchantKey: MerchantKey): Product[] => {
  const merchant_id = merchants.find(({ key }) => key === merchantKey)?.id ?? '';
  const isOther = merchantKey !== brand.merchant;
  const brand_id = `brand-${brandNumber}`;
  return brand.variants.flatMap((variant, variantNumber) =>
    brand.sizes.map(([size, listPrice], sizeNumber) => {
      const number = 10_000 + brandNumber * 100 + variantNumber * 10 + sizeNumber;
      const name = variant.startsWith('in ')
        ? `${brand.name} ${brand.goods} ${variant}`
        : `${brand.name} ${variant} ${brand.goods}`;
      const price = cents(listPrice * (isOther ? 1.04 : 1));
      // A few are sold out, and some run low, always the same ones.
      const stock = number % 17 === 0 ? 0 : number % 11 === 0 ? 6 : 400;
      const offer = (pack: number, format: string, packPrice: number, packStock: number): Product => ({
        id: `${merchant_id}${number}${pack}`,
        product_template_id: `${number}${pack}`,
        mother_product_id: `${number}`,
        merchant_id,
        display_name: `${name} ${size}`,
        trade_name: `${name} ${size}`,
        variant_name: variant,
        brand_name: brand.name,
        size,
        format,
        description: `${name}, ${size}.`,
        image: `${slug(brand.name)}.svg`,
        brand_image: `${slug(brand.name)}.svg`,
        sub_images: [],
        price: packPrice,
        min_qty: 1,
        max_qty: Math.min(packStock, 200),
        points_rate: 0,
        stock: packStock,
        is_available: packStock > 0,
        is_disabled: false,
        is_single: pack === 0,
        is_new: brandNumber % 9 === 4 && variantNumber === 0,
        is_preloaded: 0,
        is_low_stock: packStock > 0 && packStock < 10,
        is_sold_by_multiple_sellers: Boolean(brand.alsoSoldBy),
        tags: [categoryId(merchant_id, brand.category), subCategoryId(merchant_id, brand.name)],
        meta: JSON.stringify({
          category_id: categoryId(merchant_id, brand.category),
          sub_category_id: subCategoryId(merchant_id, brand.name),
          brand_id,
        }),
        wholesale: [],
        wholesale_items: [],
        substitutes: [],
      });
      const wholesale = brand.bulk.map(([units, container], index) =>
        offer(
          index + 1,
          `${container} of ${units}`,
          cents(price * units * (0.97 - index * 0.02)),
          Math.floor(stock / units),
        ),
      );
      return { ...offer(0, brand.unit, price, stock), wholesale, wholesale_items: wholesale.map(({ id }) => id) };
    }),
  );
};

export const productsOf = perWorld(() =>
  brands.flatMap((brand, index) => [
    ...offersOf(brand, index, brand.merchant),
    ...(brand.alsoSoldBy ? offersOf(brand, index, brand.alsoSoldBy) : []),
  ]),
);
