import { processAddToCartData } from '@/cart/rules/processAddToCartData';
import { myCartSlice, updateProductCart } from '@/cart/state/myCartSlice';
import { isWithdrawn, pricer } from '@/catalog/rules/products/withPromotions';
import { productsReducers, productsSlice } from '@/catalog/state/productsSlice';
import { suggestionProductBlockSlice, updateSuggestionBlock } from '@/catalog/state/suggestionProductBlockSlice';
import { newProducts, superDealsSlice } from '@/catalog/state/superDealsSlice';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/store';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { currentCircumstances } from './assortedProducts';
import { dispatchPromoProducts } from './superDeals';

type Price = (product: ProductRecord) => ProductRecord;

/** The list itself where no price has changed. */
const repriced = (products: readonly ProductRecord[], price: Price) => {
  const fresh = products.map(price).filter((product) => !isWithdrawn(product));
  return fresh.length === products.length && fresh.every((one, index) => one === products[index]) ? products : fresh;
};

/** What is in the cart stays there, whatever has become of it: the cart itself tells the owner. */
const refreshCart = (price: Price) => {
  const { objProductList } = read(myCartSlice.selectors.all);
  const changed = Object.values(objProductList).flatMap(({ productInfo, quantity }) => {
    const fresh = price(productInfo);
    return fresh === productInfo ? [] : { ...fresh, quantity };
  });
  if (changed.length) dispatch(updateProductCart(processAddToCartData({ products: changed, objProductList })));
};

const currentPrice = () => pricer(read(vouchersSlice.selectors.skuVouchers), currentCircumstances());

/** What enters the cart may have been on the screen for a while. */
export const refreshCartPrices = () => refreshCart(currentPrice());

/** Lays the promotions of this moment over every stored copy of a product, in the cart, too. Writes only what differs. */
export const refreshPrices = () => {
  const price = currentPrice();
  refreshCart(price);

  const { products: stored } = read(productsSlice.selectors.all);
  const products = repriced(stored, price);
  if (products !== stored) dispatch(productsReducers({ products }));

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
