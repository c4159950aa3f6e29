import type { ServerProduct } from '@/contract/records/product';
import { toCentavo } from '../money';
import { perWorld, type World } from '../world';
import { brands } from './brands';
import { categoryId, subCategoryId } from './categories';
import type { Brand, MerchantKey } from './goods/brand';
import { merchants } from './merchants';
import { slug } from './slug';

/** A product, or one of its packs. What it says of its stock is always what holds now. */
export interface Product extends ServerProduct {
  product_template_id: string;
  mother_product_id: string;
  merchant_id: string;
  display_name: string;
  price: number;
  /** How many of it are left. All packs of a product are taken from the same shelf. */
  stock: number;
  wholesale: Product[];
}

/** Promotions tell products from families of them by the form of the id. */
const templateId = (family: number, pack: number) => `00000000-0000-4000-8000-${`${family}${pack}`.padStart(12, '0')}`;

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
      const price = toCentavo(listPrice * (isOther ? 1.04 : 1));
      // A few are sold out, and some run low, always the same ones.
      const shelf = { units: number % 17 === 0 ? 0 : number % 11 === 0 ? 6 : 400 };
      const offer = (pack: number, units: number, format: string, price: number, wholesale: Product[]): Product => {
        let limit = 200;
        return {
          id: `${merchant_id}${number}${pack}`,
          product_template_id: templateId(number, pack),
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
          price,
          min_qty: 1,
          get max_qty() {
            return Math.min(limit, this.stock);
          },
          set max_qty(quantity) {
            limit = quantity;
          },
          points_rate: 0,
          get stock() {
            return Math.floor(shelf.units / units);
          },
          set stock(count) {
            shelf.units = count * units;
          },
          get is_available() {
            return this.stock > 0;
          },
          is_disabled: false,
          is_single: pack === 0,
          is_new: brandNumber % 9 === 4 && variantNumber === 0,
          is_preloaded: 0,
          get is_low_stock() {
            return this.stock > 0 && this.stock < 10;
          },
          is_sold_by_multiple_sellers: Boolean(brand.alsoSoldBy),
          tags: [categoryId(merchant_id, brand.category), subCategoryId(merchant_id, brand.name)],
          meta: JSON.stringify({
            category_id: categoryId(merchant_id, brand.category),
            sub_category_id: subCategoryId(merchant_id, brand.name),
            brand_id,
          }),
          wholesale,
          wholesale_items: wholesale.map(({ id }) => id),
          substitutes: [],
        };
      };
      const wholesale = brand.bulk.map(([units, container], index) =>
        offer(index + 1, units, `${container} of ${units}`, toCentavo(price * units * (0.97 - index * 0.02)), []),
      );
      return offer(0, 1, brand.unit, price, wholesale);
    }),
  );
};

export const productsOf = perWorld(() =>
  brands.flatMap((brand, index) => [
    ...offersOf(brand, index, brand.merchant),
    ...(brand.alsoSoldBy ? offersOf(brand, index, brand.alsoSoldBy) : []),
  ]),
);

export const packsOf = (product: Product) => [product, ...product.wholesale];

const byId = perWorld(
  (world) =>
    new Map(
      productsOf(world)
        .flatMap(packsOf)
        .map((pack) => [pack.id, pack]),
    ),
);

/** A product or pack by its id, as carts and orders name it. */
export const packOf = (world: World, id: string) => byId(world).get(id);
