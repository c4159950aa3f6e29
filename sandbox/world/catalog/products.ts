import type { ServerProduct } from '@/contract/records/product';
import { sum, toCentavo } from '../money';
import { perWorld, type World } from '../world';
import { brands } from './brands';
import { categoryId, subCategoryId } from './categories';
import type { Brand, MerchantKey } from './goods/brand';
import { merchants } from './merchants';
import { slug } from './slug';

/** A product, or a pack of it. `stock` changes with every order. */
export interface Product extends ServerProduct {
  product_template_id: string;
  mother_product_id: string;
  merchant_id: string;
  display_name: string;
  price: number;
  /**
   * How many pieces or packs can still be sold. All packs of a product share one stock, so each order changes it for
   * every pack.
   */
  stock: number;
  wholesale: Product[];
}

/**
 * The `mother_product_id` of some products. These ids are fixed, because the app proposes bundles for them. The key is
 * the product's number in the sandbox.
 */
const families: Readonly<Record<number, string>> = {
  10030: '84',
  10200: '673',
  10801: '137',
  10101: '3553',
  10110: '487',
  10111: '446',
  10121: '486',
  10211: '3557',
  10221: '447',
  10401: '1014',
  10410: '787',
  10411: '3366',
  10420: '233',
  10501: '303',
  10510: '309',
  10601: '16',
  10610: '3079',
  10701: '611',
};

/**
 * Makes the template id of a pack. It must look different from every `mother_product_id`, because a promotion can name
 * either of the two ids.
 */
const templateId = (family: number, pack: number) => `00000000-0000-4000-8000-${`${family}${pack}`.padStart(12, '0')}`;

type Facts = Omit<Product, 'stock' | 'max_qty' | 'is_available' | 'is_low_stock'>;

/**
 * Makes a product, or a pack with this many units. All packs of a product share the units on one shelf. `stock` is the
 * number of whole packs that these units fill.
 */
const onShelf = (shelf: { units: number }, units: number, facts: Facts): Product => {
  let limit = 200;
  const counts = {
    get stock() {
      return Math.floor(shelf.units / units);
    },
    set stock(count) {
      // Adds or removes whole packs. Units that don't fill a pack stay on the shelf.
      shelf.units += (count - this.stock) * units;
    },
    get max_qty() {
      return Math.min(limit, this.stock);
    },
    set max_qty(quantity) {
      limit = quantity;
    },
    get is_available() {
      return this.stock > 0;
    },
    // Count the single units instead of the packs, because four boxes of 96 units are not a small stock.
    get is_low_stock() {
      return this.stock > 0 && shelf.units < 10;
    },
  };
  return Object.defineProperties({ ...facts }, Object.getOwnPropertyDescriptors(counts)) as Product;
};

/** The products of a brand that one merchant sells, each with its packs. */
const offersOf = (brand: Brand, brandNumber: number, merchantKey: MerchantKey): Product[] => {
  const merchant_id = merchants.find(({ key }) => key === merchantKey)?.id ?? '';
  const isOther = merchantKey !== brand.merchant;
  const tags = [categoryId(merchant_id, brand.category), subCategoryId(merchant_id, brand.name)];
  const [category_id, sub_category_id] = tags;
  const meta = JSON.stringify({ category_id, sub_category_id, brand_id: `brand-${brandNumber}` });
  const picture = `${slug(brand.name)}.svg`;
  return brand.variants.flatMap((variant, variantNumber) =>
    brand.sizes.map(([size, listPrice], sizeNumber) => {
      const number = 10_000 + brandNumber * 100 + variantNumber * 10 + sizeNumber;
      const name = variant.startsWith('in ')
        ? `${brand.name} ${brand.goods} ${variant}`
        : `${brand.name} ${variant} ${brand.goods}`;
      const unitPrice = toCentavo(listPrice * (isOther ? 1.04 : 1));
      // Some products are sold out, and some have only a few units left. These are the same products in every world.
      const shelf = { units: number % 17 === 0 ? 0 : number % 11 === 0 ? 6 : 400 };
      const offer = (pack: number, units: number, format: string, price: number, wholesale: Product[]) =>
        onShelf(shelf, units, {
          id: `${merchant_id}${number}${pack}`,
          product_template_id: templateId(number, pack),
          mother_product_id: families[number] ?? String(number),
          merchant_id,
          display_name: `${name} ${size}`,
          trade_name: `${name} ${size}`,
          variant_name: `${name} ${size}`,
          brand_name: brand.name,
          size,
          format,
          description: `${name}, ${size}.`,
          image: picture,
          brand_image: picture,
          // Some products have several pictures.
          sub_images: brandNumber % 3 === 0 ? [`products/${picture}`, `categories/${slug(brand.category)}.svg`] : [],
          price,
          min_qty: 1,
          points_rate: brandNumber % 6 === 4 ? 1 : 0,
          is_disabled: false,
          is_single: pack === 0,
          is_new: brandNumber % 9 === 4 && variantNumber === 0,
          is_preloaded: 0,
          is_sold_by_multiple_sellers: Boolean(brand.alsoSoldBy),
          tags,
          meta,
          wholesale,
          wholesale_items: wholesale.map(({ id }) => id),
          substitutes: [],
        });
      const wholesale = brand.bulk.map(([units, container], index) =>
        offer(index + 1, units, `${container} of ${units}`, toCentavo(unitPrice * units * (0.97 - index * 0.02)), []),
      );
      return offer(0, 1, brand.unit, unitPrice, wholesale);
    }),
  );
};

export const packsOf = (product: Product) => [product, ...product.wholesale];

/**
 * Gives some products special properties, so that the app meets these cases: limits for the quantity, a product that is
 * no longer sold, and a bundle.
 */
const withSpecialProducts = (products: Product[]) => {
  const first = (brand: string) => products.find(({ brand_name, stock }) => brand_name === brand && stock > 100);
  const [limited, withdrawn, morning, milk, bread] = ['Linisa', 'Patako', 'Kapehan', 'Gatasa', 'Biskota'].map(first);
  if (!limited || !withdrawn || !morning || !milk || !bread) return products;
  Object.assign(limited, { min_qty: 6, max_qty: 10 });
  for (const pack of packsOf(withdrawn)) pack.is_disabled = true;
  const parts = [
    { product: morning, quantity: 20, price: morning.price },
    { product: milk, quantity: 6, price: milk.price },
    { product: bread, quantity: 2, price: 0 },
  ];
  const bundle = onShelf({ units: 40 }, 1, {
    ...morning,
    id: `${morning.merchant_id}900000`,
    product_template_id: templateId(90_000, 0),
    mother_product_id: '90000',
    display_name: 'Almusal Bundle',
    trade_name: 'Almusal Bundle',
    variant_name: '',
    size: '',
    format: 'bundle',
    description: 'Kapehan, Gatasa, Biskota.',
    price: sum(parts.map(({ quantity, price }) => quantity * price)),
    meta: JSON.stringify({ ...JSON.parse(String(morning.meta)), bundleId: 'bundle-1' }),
    bundleProducts: parts.map(({ product, quantity, price }) => ({
      id: product.id,
      display_name: product.display_name,
      name: product.display_name,
      quantity,
      price,
      image: product.image,
      meta: product.meta,
      mother_product_id: product.mother_product_id,
      product_template_id: product.product_template_id,
      merchant_id: product.merchant_id,
    })),
    wholesale: [],
    wholesale_items: [],
  });
  return [...products, bundle];
};

/** Gives each sold-out product some substitutes: products of the same supplier and category that are in stock. */
const withSubstitutes = (products: Product[]) => {
  for (const product of products) {
    if (product.stock) continue;
    const others = products.filter((one) => one.tags?.[0] === product.tags?.[0] && one.stock);
    product.substitutes = others.slice(0, 3).map(({ id }) => id);
  }
  return products;
};

export const productsOf = perWorld((): Product[] =>
  withSubstitutes(
    withSpecialProducts(
      brands.flatMap((brand, index) => [
        ...offersOf(brand, index, brand.merchant),
        ...(brand.alsoSoldBy ? offersOf(brand, index, brand.alsoSoldBy) : []),
      ]),
    ),
  ),
);

const byPack = perWorld(
  (world) =>
    new Map(productsOf(world).flatMap((product) => packsOf(product).map((pack) => [pack.id, { pack, product }]))),
);

export const packOf = (world: World, id: string) => byPack(world).get(id)?.pack;

/** The product with this id, or the product that has a pack with this id. */
export const productOf = (world: World, id: string) => byPack(world).get(id)?.product;
