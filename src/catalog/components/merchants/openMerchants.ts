import { setTTIStartTimes } from '@/analytics/timing';
import { categoryParameters } from '@/catalog/rules/listParameters';
import { texts } from '@/catalog/shelfTexts';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CategoryRecord } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { navigate } from '@/core/navigation';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { cartBonusCategory } from '@/goods/rules/categories/builtInCategories';
import { getFirstCategoryOfMerchant } from '@/goods/rules/categories/categoryLists';
import { getUsualMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { Toast } from '@/ui/overlays/Toast';
import { handleRedirectToURL } from './handleRedirectToURL';

const { SIMPLIFY_BROWSING, SIMPLIFY_ORDERING, IS_OWS_ENABLED } = featureFlagKeys;

/** True if the owner reaches the products through fewer screens than usual. */
const isSimplified = () => isFlagEnabled(SIMPLIFY_BROWSING) || isFlagEnabled(SIMPLIFY_ORDERING);

const knownMerchants = () => DataContext.get().merchants;

/**
 * Opens the web page of a supplier that has no categories. If there is no web page, a message says that the supplier
 * sells nothing yet.
 */
const openOutside = (merchant: MerchantRecord) => {
  if (merchant.user_link) handleRedirectToURL(merchant);
  else Toast({ message: texts.NO_CATEGORIES, kind: 'note' });
};

/** True if the supplier sells only on its own web page. */
const isOutside = (merchant?: MerchantRecord) =>
  Boolean(merchant?.user_link) &&
  !read(productCategoriesSlice.selectors.categories).some(({ merchant_id }) => merchant_id === merchant?.id);

interface Shelf {
  merchant?: MerchantRecord;
  merchantId?: string;
  merchants?: readonly MerchantRecord[];
  isFromDeeplink?: boolean;
  categoryId?: string;
  subCategoryId?: string;
  /**
   * The category to open. If it is undefined, the supplier's first category opens. If a link names a category that
   * hasn't loaded yet, pass `{}`. The shelf then finds the category by `categoryId`.
   */
  customCategory?: Partial<CategoryRecord>;
}

/**
 * Opens the shelf with a supplier's products. If the supplier has no categories, its web page opens instead. The
 * shelf doesn't wait until the categories have loaded.
 */
export const navigateToShelfUI = ({
  merchant,
  merchants = knownMerchants(),
  isFromDeeplink = false,
  merchantId,
  categoryId,
  subCategoryId,
  customCategory,
}: Shelf) => {
  const storedCategories = read(productCategoriesSlice.selectors.categories);
  const firstOfMerchant = () =>
    getFirstCategoryOfMerchant({
      storedCategories,
      merchantID: merchant?.id,
      recommendations: read(recommendationsSlice.selectors.recommendations),
    }) ?? {};
  const isBonus = isFlagEnabled(IS_OWS_ENABLED) && !isOutside(merchant);
  const category = isBonus ? cartBonusCategory : (customCategory ?? firstOfMerchant());
  const isTooEarly = merchants.length === 0 || storedCategories.length === 0;
  if (isEmpty(category) && !isTooEarly) {
    if (merchant) openOutside(merchant);
    return;
  }
  if (merchant) dispatch(updateActiveMerchant(merchant));
  navigate('ProductShelfUI', {
    ...categoryParameters(category),
    isFromDeeplink,
    merchantId: merchantId ?? (isEmpty(category) ? merchant?.id : undefined),
    categoryId,
    subCategoryId,
  });
};

/** Opens the products of a supplier. Without a supplier, it opens the usual one. */
export const navigateToMerchantHome = ({ merchant, ...shelf }: Omit<Shelf, 'customCategory'>) => {
  if (isSimplified() && !isOutside(merchant)) return navigate('Products', { screen: 'Vudarur', params: { merchant } });
  const { merchants = knownMerchants() } = shelf;
  navigateToShelfUI({ ...shelf, merchant: merchant ?? getUsualMerchant(merchants) });
};

interface Listing extends Pick<Shelf, 'isFromDeeplink'> {
  /** If true and there is only one supplier, that supplier's home opens instead of the list. */
  shouldCheckForSingleMerchant?: boolean;
}

/** Opens the list of suppliers, or the home of the only supplier. */
export const navigateToMerchantListingPage = ({
  isFromDeeplink,
  shouldCheckForSingleMerchant = true,
}: Listing = {}) => {
  const [only, ...others] = knownMerchants().filter(({ is_default }) => !is_default);
  if (!shouldCheckForSingleMerchant || !only || others.length) {
    return navigate('Products', { screen: 'MerchantListingPage' });
  }
  dispatch(updateActiveMerchant(only));
  navigateToMerchantHome({ merchant: only, isFromDeeplink });
};

/** Starts to measure how long the parts of the categories screen take to appear. */
const startProductCategoriesTTIs = () =>
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_MERCHANT_SELECTION,
      storageKeys.TTI_START_BANNER_CAROUSEL,
      storageKeys.TTI_START_PRODUCT_CATEGORIES_VOUCHERS,
    ],
  });

export const navigateToProductCategories = (merchant?: MerchantRecord) => {
  if (merchant) dispatch(updateActiveMerchant(merchant));
  startProductCategoriesTTIs();
  navigate('Products', { screen: 'ProductCategories', params: { merchant } });
};

/**
 * Handles a press on a supplier's tile. If ordering is simplified, the supplier's categories open. Otherwise, the list
 * of suppliers opens.
 */
export const navigateToMerchantsLanding = (merchant?: MerchantRecord) => {
  if (isSimplified()) navigateToProductCategories(merchant);
  else navigateToMerchantListingPage();
};

/** Starts to measure how long the parts of the home screen take to appear. */
export const startMerchantSelectionTTIs = () =>
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_MERCHANT_SELECTION_SUKI_BOOK,
      storageKeys.TTI_START_MERCHANT_SELECTION_BANNER,
      storageKeys.TTI_START_MERCHANT_SELECTION_WALLET,
      storageKeys.TTI_START_MERCHANT_SELECTION_EKAL_MISSION,
      storageKeys.TTI_START_MERCHANT_SELECTION_NON_EKAL_MISSION,
    ],
  });

const startBuyLandingPageTTIs = () =>
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_BUY_LANDING_PAGE,
      storageKeys.TTI_START_MERCHANTS_LIST_BUY_LANDING,
      storageKeys.TTI_START_BRIVO_WALLET_BUY_LANDING,
      storageKeys.TTI_START_LEDRA_BUY_LANDING,
      storageKeys.TTI_START_RECOMMENDATIONS_BUY_LANDING,
      storageKeys.TTI_START_FEATURED_CATEGORIES_BUY_LANDING,
      storageKeys.TTI_START_VOUCHER_BUY_LANDING,
    ],
  });

/** Starts to measure how long the list of suppliers takes to appear. Call it when there are suppliers to show. */
export const startMerchantListingPageTTIs = () =>
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_MERCHANT_LISTING_PAGE,
      storageKeys.TTI_START_MERCHANTS_LIST,
      storageKeys.TTI_START_FEATURED_PRODUCTS_CAROUSEL,
    ],
  });

/** Opens the screen on which the owner starts to order. */
export const navigateToBuyLandingPage = () => {
  if (isSimplified()) return navigateToMerchantListingPage();
  startBuyLandingPageTTIs();
  navigate('Products', { screen: 'BuyLandingPage' });
};
