import { setTTIStartTimes } from '@/analytics/timing';
import { getFirstCategoryOfMerchant } from '@/catalog/rules/getFirstCategoryOfMerchant';
import { getMerchant } from '@/catalog/rules/merchantHelpers';
import { GET_PRODUCTS_INPUT_PARAMS, PRODUCTS_LIST_SOURCE } from '@/catalog/rules/productConstants';
import { updateActiveMerchant } from '@/catalog/state/activeMerchantSlice';
import { DataContext } from '@/catalog/state/dataContext';
import { productCategoriesSlice } from '@/catalog/state/productCategoriesSlice';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { CategoryRecord } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { appStrings } from '@/core/appStrings';
import { isFlagEnabled } from '@/core/featureFlags';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch, read } from '@/core/store';
import { isEmpty } from '@/core/values/isEmpty';

const { SIMPLIFY_BROWSING, SIMPLIFY_ORDERING, IS_OWS_ENABLED } = featureFlagKeys;

/** Stores with few suppliers see their products at once, without the pages between. */
const isSimplified = () => isFlagEnabled(SIMPLIFY_BROWSING) || isFlagEnabled(SIMPLIFY_ORDERING);

const knownMerchants = () => DataContext.get().merchants;

/** The list of all that counts towards the cart bonus, in place of a category. */
const cartBonusCategory = { id: 'cart-bonus-category', name: appStrings.CART_BONUS, image: 'cartbonuscategory.png' };

interface Shelf {
  merchant?: MerchantRecord;
  merchantId?: string;
  merchants?: readonly MerchantRecord[];
  isFromDeeplink?: boolean;
  categoryId?: string;
  subCategoryId?: string;
  /** The category to open; an empty one when it isn't known. Without any, the supplier's first one opens. */
  customCategory?: Partial<CategoryRecord>;
}

/** Opens a shelf of products, if there is one to show. A link may come before there is anything to look it up in. */
export const navigateToShelfUI = ({
  merchant,
  merchants = knownMerchants(),
  isFromDeeplink = false,
  merchantId,
  categoryId,
  subCategoryId,
  customCategory,
}: Shelf) => {
  const hasCartBonus = isFlagEnabled(IS_OWS_ENABLED);
  const category = hasCartBonus
    ? cartBonusCategory
    : (customCategory ??
      getFirstCategoryOfMerchant(read(productCategoriesSlice.selectors.categories), merchant?.id) ??
      {});
  if (isEmpty(category) && !(isFromDeeplink && merchants.length === 0)) return;
  if (merchant) dispatch(updateActiveMerchant(merchant));
  navigate('ProductShelfUI', {
    categoryDetails: category,
    option: category.name ?? '',
    searchQuery: category.name,
    screenName: screenNames.SKUActivity,
    title: '',
    customListName: '',
    description: '',
    borderColor: '',
    banner: '',
    source: hasCartBonus ? GET_PRODUCTS_INPUT_PARAMS.PRODUCT_TEMPLATE_ID : PRODUCTS_LIST_SOURCE.MP_TAG_ID,
    isFromDeeplink,
    merchantId,
    categoryId,
    subCategoryId,
  });
};

/** Opens what a supplier sells; the maker's own products when no supplier is given. */
export const navigateToMerchantHome = ({ merchant, ...shelf }: Omit<Shelf, 'customCategory'>) => {
  if (isSimplified()) return navigate('Products', { screen: 'Vudarur', params: { merchant } });
  const { merchants = knownMerchants() } = shelf;
  navigateToShelfUI({ ...shelf, merchant: merchant ?? getMerchant(envConfig.ZT_DEFAULT_MERCHANT_ID, merchants) });
};

/** Opens the list of suppliers, or the only one there is. */
export const navigateToMerchantListingPage = ({ isFromDeeplink }: Pick<Shelf, 'isFromDeeplink'> = {}) => {
  const [only, ...others] = knownMerchants().filter(({ is_default }) => !is_default);
  if (!only || others.length) return navigate('Products', { screen: 'MerchantListingPage' });
  dispatch(updateActiveMerchant(only));
  navigateToMerchantHome({ merchant: only, isFromDeeplink });
};

/** The home measures its parts from the moment in which it was asked for. */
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
    ],
  });

/** The way into ordering. */
export const navigateToBuyLandingPage = () => {
  if (isSimplified()) return navigateToMerchantListingPage();
  startBuyLandingPageTTIs();
  navigate('Products', { screen: 'BuyLandingPage' });
};
