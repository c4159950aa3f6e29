import { getCurrentTime } from '@/analytics/timing';
import { withMerchants } from '@/catalog/components/merchants/linkedMerchant';
import {
  customListParameters,
  PINAKAMABENTA_NAVIGATION_PARAMS,
  PROMO_ITEMS_NAVIGATION_PARAMS,
  SUPER_DEALS_NAVIGATION_PARAMS,
} from '@/catalog/rules/listParameters';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch, read } from '@/core/state/store';
import { flashSaleList } from '@/goods/rules/deals/flashSaleList';
import { getFlashSaleProducts } from '@/goods/rules/deals/flashSales';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { customListSlice } from '@/marketing/state/customListSlice';
import { openMorningDeals } from '@/vouchers/components/sales/openMorningDeals';

const { SKUActivity, SevenAmDealsActivity, FlashSaleActivity } = screenNames;

const openList = (params: RouteParams<'ProductCatalog'>) => navigate('Products', { screen: 'ProductCatalog', params });

const openHome = () => navigate('Products', { screen: 'ProductHome', params: { ttiTimeStart: getCurrentTime() } });

/**
 * The flash-sale products for a link inside the app. For a link from outside, this is empty, and the list that opens
 * finds its products itself.
 */
const flashSaleProducts = ({ isInApp }: Link) =>
  isInApp
    ? getFlashSaleProducts(read(vouchersSlice.selectors.skuAndTocVouchers), read(productsSlice.selectors.products))
    : [];

export const links = {
  navigateToProductHome: openHome,
  /** Opens the home screen, because the separate screen for choosing a supplier no longer exists. */
  navigateToMerchantSelection: openHome,

  navigateToCustomList: withMerchants(({ id }, merchant) => {
    const list = read(customListSlice.selectors.customList).find((known) => known.id === id);
    if (!id || !list || !isFlagEnabled(featureFlagKeys.VUDARUR_ORDERING_FLOW)) {
      return openList({ screenName: SKUActivity, source: PRODUCTS_LIST_SOURCE.CUSTOM_LIST, isDeeplink: true, id });
    }
    if (merchant) dispatch(updateActiveMerchant(merchant));
    navigate('ProductShelfUI', customListParameters(list));
  }),

  navigateToSevenAmDeals: (link: Link) =>
    openMorningDeals(flashSaleProducts(link), { screenName: SevenAmDealsActivity, isDeeplink: true }),
  navigateToFlashSale: (link: Link) =>
    openList({
      ...flashSaleList(flashSaleProducts(link), false),
      isDeeplink: true,
      id: 'flashsale',
      title: 'Flash Sale',
      screenName: FlashSaleActivity,
      customListName: 'Flash Sale',
    }),

  navigateToPromoItems: () => openList(PROMO_ITEMS_NAVIGATION_PARAMS),
  navigateToPinakamabenta: ({ id }: Link) => openList({ ...PINAKAMABENTA_NAVIGATION_PARAMS, id, isDeeplink: true }),
  navigateToSuperDealsList: () => openList({ ...SUPER_DEALS_NAVIGATION_PARAMS, isDeeplink: true }),
};
