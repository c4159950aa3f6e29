import type { CartEntries, CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { isDeletedProduct, isHidden } from '@/goods/rules/products/stock';
import { toCartEntry } from './cartEntry';
import { quantityLimits } from './lineQuantity';
import { byProductId } from './processAddToCartData';
import { isItemUptradeBundle } from './uptrade';

/**
 * True if the product can stay in the cart. When the app loads the products of the cart again, it removes all products
 * for which this is false.
 */
export const canBeOrdered = (product: ProductRecord) =>
  !isHidden(product) && !isDeletedProduct(product) && toNumber(product.max_qty) > 0;

/** True if the owner can put the product into the cart. Unlike `canBeOrdered`, this also needs a current price. */
export const canBeChosen = (product: ProductRecord) =>
  product.is_preloaded !== 1 && product.isHide === '0' && canBeOrdered(product);

/** The ids of all goods in the cart, including the goods in cashback bundles. */
export const productIdsOf = (entries: readonly CartProductEntry[]) => [
  ...new Set(
    entries.flatMap(({ productInfo }) =>
      isItemUptradeBundle(productInfo) ? (productInfo.bundleProducts ?? []).map(({ id }) => id) : [productInfo.id],
    ),
  ),
];

/** The price of a cashback bundle is the sum of its products' prices. */
const repricedBundle = (entry: CartProductEntry, products: ReadonlyMap<string, ProductRecord>): CartProductEntry => {
  const bundleProducts = (entry.productInfo.bundleProducts ?? []).map((item) => {
    const product = products.get(item.id);
    if (!product) return item;
    const price = getDiscountedPrice(product.price, product.discountFromSku) * (item.quantity ?? 1);
    return { ...item, price: roundNumberToTwoDecimals(price) };
  });
  const amount = sum(bundleProducts.map(({ price }) => price));
  return { ...entry, amount, productInfo: { ...entry.productInfo, price: amount, bundleProducts } };
};

interface Fresh {
  /** The current records of the products. */
  products: readonly ProductRecord[];
  cartProducts: CartEntries | readonly CartProductEntry[];
}

/**
 * The cart entries that contain these products, with the new prices. A quantity above the stock is lowered, because the
 * service would refuse the whole order.
 */
export const handleProcessToUpdateCart = ({ products, cartProducts }: Fresh): CartEntries => {
  const cart = byProductId(cartProducts);
  const fresh = new Map(products.map((product) => [product.id, product]));
  const lines = products.flatMap((product) => {
    const known = cart.get(product.id);
    if (!known || known.quantity <= 0 || isItemUptradeBundle(known.productInfo)) return [];
    const { fromCashbackBundle, isDiscoveryItem = false, productInfo } = known;
    const quantity = Math.min(known.quantity, quantityLimits(product).maximum);
    const { is_sponsored, sponsored_search_id, sponsored_search_slug } = productInfo;
    const origin = { is_sponsored, sponsored_search_id, sponsored_search_slug, fromCashbackBundle, isDiscoveryItem };
    return [toCartEntry({ ...product, ...origin }, { quantity, discount: product.discountFromSku, known })];
  });
  const bundles = [...cart.values()]
    .filter(({ productInfo }) => isItemUptradeBundle(productInfo))
    .filter(({ productInfo }) => productInfo.bundleProducts?.some(({ id }) => fresh.has(id)))
    .map((bundle) => repricedBundle(bundle, fresh));
  return Object.fromEntries([...lines, ...bundles].map((entry) => [entry.productInfo.id, entry]));
};

/** The entries that must leave the cart: goods that can't be ordered any more, and bundles that can't be complete. */
export const withdrawnEntries = ({
  products,
  cartProducts,
  withdrawnIds = [],
}: Fresh & { withdrawnIds?: readonly string[] }): string[] => {
  const gone = new Set([...withdrawnIds, ...products.filter((one) => !canBeOrdered(one)).map(({ id }) => id)]);
  const isShort = ({ productInfo }: CartProductEntry) =>
    isItemUptradeBundle(productInfo) &&
    productInfo.bundleProducts?.some(({ id, quantity }) =>
      products.some((product) => product.id === id && toNumber(quantity) > toNumber(product.max_qty)),
    );
  return Object.values(cartProducts)
    .filter((entry) => isShort(entry) || productIdsOf([entry]).some((id) => gone.has(id)))
    .map(({ productInfo }) => productInfo.id);
};
