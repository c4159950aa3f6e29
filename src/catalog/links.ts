import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { updatePopUp } from '@/goods/state/productQuantitySlice';
import { handleRedirectToURL } from './components/merchants/handleRedirectToURL';
import { handleGetMerchant, withMerchants } from './components/merchants/linkedMerchant';
import {
  navigateToMerchantHome,
  navigateToMerchantListingPage,
  navigateToShelfUI,
} from './components/merchants/openMerchants';
import { brandParameters, supplierParameters } from './rules/listParameters';

const isFromDeeplink = true;

const openProduct = (productTemplateId?: string, merchantId?: string) => {
  dispatch(updatePopUp({ showPopUp: false, popUpDetails: [] }));
  if (isEmpty(productTemplateId)) navigateToMerchantHome({ isFromDeeplink });
  else navigate('Product', { productTemplateId, merchantId, index: 0, products: [], isFromDeeplink });
};

const openCatalog = (params: RouteParams<'ProductCatalog'>) =>
  navigate('Products', { screen: 'ProductCatalog', params });
const openBrand = (brandId: string) => openCatalog(brandParameters(brandId));

/**
 * Opens the category of a link. Because of `merchants: []`, the shelf opens even if the category hasn't loaded yet, and
 * then waits for it.
 */
const openLinkedCategory = ({ customCategory = {}, ...place }: Parameters<typeof navigateToShelfUI>[0]) =>
  navigateToShelfUI({ ...place, customCategory, merchants: [], isFromDeeplink });

const isPositive = (id: string | undefined): id is string => Number(id) > 0;

export const links = {
  /** Opens a category, a product or a brand, for a link with the app's own URL. */
  sku: ({ category_id, subcat_id, product, brand_id }: Link) => {
    if (isPositive(category_id)) {
      openLinkedCategory({ categoryId: category_id, subCategoryId: subcat_id });
    } else if (isPositive(product)) openProduct(product);
    else if (isPositive(brand_id)) openBrand(brand_id);
  },

  navigateByMerchantId: withMerchants(({ id }) => {
    const merchant = handleGetMerchant({ merchant_id: id });
    if (!merchant) return;
    dispatch(updateActiveMerchant(merchant));
    openCatalog(supplierParameters(merchant));
  }),

  navigateToMerchantListing: withMerchants(() => navigateToMerchantListingPage({ isFromDeeplink })),

  navigateToCategoryId: withMerchants(({ id, subcat_id }, merchant) => {
    if (!id) return navigateToMerchantHome({ merchant, isFromDeeplink });
    const categories = read(productCategoriesSlice.selectors.categories);
    const customCategory = categories.find((category) => category.id === id);
    openLinkedCategory({ categoryId: id, subCategoryId: subcat_id, customCategory, merchantId: merchant?.id });
  }),

  navigateToBrandId: withMerchants(({ id, merchant_id: merchantId }) => {
    if (id) openBrand(id);
    else
      navigateToMerchantHome({
        merchant: getMerchant(merchantId, DataContext.get().merchants),
        merchantId,
        isFromDeeplink,
      });
  }),

  navigateToProductScreen: ({ id, merchant_id }: Link) => openProduct(id, merchant_id),

  navigateToProductListByDisplayName: withMerchants(({ query, merchant_id }) => {
    const merchant = handleGetMerchant({ merchant_id });
    dispatch(updateActiveMerchant(merchant ?? { id: '' }));
    if (query) navigate('Products', { screen: 'Search', params: { searchText: query } });
    else navigateToMerchantHome({ merchant, merchantId: merchant_id, isFromDeeplink });
  }),

  navigateToProductCategories: withMerchants(({ merchant_id }) => {
    const merchant = handleGetMerchant({ merchant_id });
    if (merchant?.user_link) handleRedirectToURL(merchant);
    else navigateToMerchantHome({ merchant, merchantId: merchant_id, isFromDeeplink });
  }),
};
