import { screenHistory } from '@/analytics/screenHistory';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { handleLeanplumAddToCartEvent } from '@/goods/components/adding/addToCartEvent';
import { addToCartWithPopUp } from '@/goods/components/adding/addToCartWithPopUp';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { getProductCategorySubCategory } from '@/goods/rules/products/items';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { getSupplierContentCard } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';

interface Adding {
  /** The packs of one product. Each `quantity` is the one that the owner has chosen. */
  products: readonly ProductRecord[];
  /** True if the supplier offers a bundle of this product and other products. */
  isUptrade: boolean;
  searchQuery: string;
  customListID?: string;
  addToCartAdditionalParams?: object;
  /** Runs when the packs are in the cart. */
  onAdded: () => void;
}

const tellAdded = (
  prod: ProductRecord,
  { isUptrade, searchQuery, customListID, addToCartAdditionalParams }: Adding,
) => {
  const { currentScreen, previousScreen } = screenHistory();
  const names = getProductCategorySubCategory(prod, read(productCategoriesSlice.selectors.categories));
  const supplierContentCards = read(contentCardsSlice.selectors.supplierContentCards);
  handleLeanplumAddToCartEvent({
    prod,
    currentScreen,
    previousScreen,
    otherParams: {
      search_query: searchQuery,
      state: getSupplierContentCard({ product: prod, supplierContentCards }) ? 'with_supplier_voucher' : '',
      withMOQ: toNumber(prod.min_qty) > 1,
      category_name: names.categoryName,
      subcategory_name: names.subcategoryName,
      uptrade_state: isUptrade ? 'ATC_UPTRADE_AVAILABLE' : 'ATC_UPTRADE_OOS',
      ...(customListID && { component: customListID }),
      ...addToCartAdditionalParams,
    },
  });
};

/** Puts the chosen quantities into the cart. A pack with the quantity 0 stays in the cart as it is. */
export const addSelectedProducts = (adding: Adding) => {
  const { products, isUptrade, onAdded } = adding;
  const data = processAddToCartData({
    products: products.map((product) => ({ ...product, isDiscoveryItem: isUptrade })),
    objProductList: read(myCartSlice.selectors.objProductList),
  });
  for (const product of products) tellAdded(product, adding);
  return upsertCartHandler({
    data,
    hasToast: true,
    successAddToCartCallback: () => {
      addToCartWithPopUp(data);
      onAdded();
    },
  });
};
