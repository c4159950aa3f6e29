import { handleProcessToUpdateCart } from '@/cart/rules/lines/refreshedEntries';
import { isItemUptradeBundle } from '@/cart/rules/lines/uptrade';
import { myCartSlice } from '@/cart/state/myCartSlice';
import { putChangedEntries } from '@/cart/state/putChangedEntries';
import { isWithdrawn, pricer } from '@/catalog/rules/products/getPromosMergedToProducts';
import { getFilteredProducts } from '@/catalog/rules/products/packs';
import { productsReducers, productsSlice } from '@/catalog/state/productsSlice';
import { suggestionProductBlockSlice, updateSuggestionBlock } from '@/catalog/state/suggestionProductBlockSlice';
import { newProducts, superDealsSlice } from '@/catalog/state/superDealsSlice';
import type { CartEntries } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import { eachIdOnce } from '@/core/values/lists';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { currentCircumstances } from './assortedProducts';
import { dispatchPromoProducts } from './superDeals';

type Price = (product: ProductRecord) => ProductRecord;

/** The list itself where no price has changed. */
const repriced = (products: readonly ProductRecord[], price: Price) => {
  const fresh = products.map(price).filter((product) => !isWithdrawn(product));
  return fresh.length === products.length && fresh.every((one, index) => one === products[index]) ? products : fresh;
};

/**
 * What is in the cart stays there, whatever has become of it: the cart itself tells the owner. Lines that were priced in
 * an earlier cart are passed over.
 */
const refreshCart = (price: Price, priced: CartEntries = {}) => {
  const { objProductList } = read(myCartSlice.selectors.all);
  const inCart = Object.entries(objProductList)
    .filter(([id, entry]) => entry !== priced[id])
    .map(([, { productInfo }]) => productInfo);
  const changed = inCart.filter((product) => !isItemUptradeBundle(product) && price(product) !== product).map(price);
  // A bundle that pays coins back costs what its goods do.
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

/** What enters the cart may have been on the screen for a while. */
export const refreshCartPrices = (earlier?: CartEntries) => refreshCart(currentPrice(), earlier);

/** Lays the promotions of this moment over every stored copy of a product, in the cart, too. Writes only what differs. */
export const refreshPrices = () => {
  const price = currentPrice();
  const { products: stored } = read(productsSlice.selectors.all);
  const products = repriced(stored, price);
  if (products !== stored) dispatch(productsReducers({ products }));
  refreshCart(price);

  const deals = read(superDealsSlice.selectors.all);
  const fresh = repriced(deals.newProducts, price);
  if (fresh !== deals.newProducts) dispatch(newProducts({ newProducts: fresh }));
  // A promotion may have begun for any product, not only for those that were deals before.
  if (products.length)
    dispatchPromoProducts({ products: [...fresh, ...repriced(deals.superDeals, price), ...products] });

  const { productBlock } = read(suggestionProductBlockSlice.selectors.all);
  const shown = productBlock.products ?? [];
  const block = repriced(shown, price);
  if (block !== shown) dispatch(updateSuggestionBlock({ productBlock: { ...productBlock, products: block } }));
};
