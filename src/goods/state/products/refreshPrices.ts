import { suggestionProductBlockSlice, updateSuggestionBlock } from '@/catalog/state/suggestionProductBlockSlice';
import type { CartEntries } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import { eachIdOnce } from '@/core/values/lists';
import { handleProcessToUpdateCart } from '@/goods/rules/cart/lines/refreshedEntries';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { isWithdrawn, pricer } from '@/goods/rules/products/getPromosMergedToProducts';
import { getFilteredProducts } from '@/goods/rules/products/packs';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { putChangedEntries } from '@/goods/state/putChangedEntries';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { currentCircumstances } from './assortedProducts';
import { dispatchPromoProducts } from './superDeals';

type Price = (product: ProductRecord) => ProductRecord;

/** Returns the same list if no price has changed. */
const repriced = (products: readonly ProductRecord[], price: Price) => {
  const fresh = products.map(price).filter((product) => !isWithdrawn(product));
  return fresh.length === products.length && fresh.every((one, index) => one === products[index]) ? products : fresh;
};

/**
 * Updates the prices in the cart. `priced` is an earlier state of the cart. Lines that haven't changed since then are
 * skipped, because their prices are already up to date. Products that aren't sold any more stay in the cart until the
 * stock check tells the owner about them.
 */
const refreshCart = (price: Price, priced: CartEntries = {}) => {
  const { objProductList } = read(myCartSlice.selectors.all);
  const inCart = Object.entries(objProductList)
    .filter(([id, entry]) => entry !== priced[id])
    .map(([, { productInfo }]) => productInfo);
  const changed = inCart.filter((product) => !isItemUptradeBundle(product) && price(product) !== product).map(price);
  // The price of a cashback bundle is the sum of its products' prices, so update these products too.
  const bundled = inCart.filter(isItemUptradeBundle).flatMap(({ bundleProducts = [] }) => bundleProducts);
  const parts = bundled.length
    ? getFilteredProducts(
        read(productsSlice.selectors.products),
        bundled.map(({ id }) => id),
        'id',
      )
    : [];
  const products = eachIdOnce([...changed, ...parts.map(price)]);
  if (products.length) putChangedEntries(handleProcessToUpdateCart({ products, cartProducts: objProductList }));
};

const currentPrice = () => pricer(read(vouchersSlice.selectors.skuVouchers), currentCircumstances());

/**
 * Updates the prices of the cart's lines that are new or have changed since `earlier`. Such a line has the price that
 * the screen showed, and this price may be old.
 */
export const refreshCartPrices = (earlier?: CartEntries) => refreshCart(currentPrice(), earlier);

/** A press waits at most this many milliseconds while prices are calculated. */
const longestPortion = 8;
let rest: ReturnType<typeof setTimeout> | undefined;

/** Calculates the prices of many products in portions. A new call stops the earlier one. */
const priceInPortions = (products: readonly ProductRecord[], price: Price, onPriced: (price: Price) => void) => {
  clearTimeout(rest);
  const known = new Map<ProductRecord, ProductRecord>();
  const waiting = products.values();
  const goOn = () => {
    const end = performance.now() + longestPortion;
    for (let next = waiting.next(); !next.done; next = waiting.next()) {
      known.set(next.value, price(next.value));
      if (performance.now() < end) continue;
      rest = setTimeout(goOn);
      return;
    }
    onPriced((product) => known.get(product) ?? price(product));
  };
  goOn();
};

const refreshLists = (price: Price) => {
  const { products: stored } = read(productsSlice.selectors.all);
  const products = repriced(stored, price);
  if (products !== stored) dispatch(productsReducers({ products }));

  // Any product may have a new promotion now, so all products are checked, not only the earlier deals.
  if (products.length) dispatchPromoProducts({ products });

  const { productBlock } = read(suggestionProductBlockSlice.selectors.all);
  const shown = productBlock.products ?? [];
  const block = repriced(shown, price);
  if (block !== shown) dispatch(updateSuggestionBlock({ productBlock: { ...productBlock, products: block } }));
};

/**
 * Updates every stored copy of a product with the current promotions. The cart comes first, because the owner may pay
 * for it next. Only changed data is written.
 */
export const refreshPrices = () => {
  const price = currentPrice();
  refreshCart(price);
  priceInPortions(read(productsSlice.selectors.products), price, refreshLists);
};
