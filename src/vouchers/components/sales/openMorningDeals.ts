import { setTTIStartTimes } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { PRODUCTS_LIST_SOURCE } from '@/catalog/rules/productConstants';
import { CustomList } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { areSevenAmDeals, getFlashSaleTimerEndTime } from '@/vouchers/rules/flashSales';

/** What the list of a sale is opened with. */
export const flashSaleList = (products: readonly ProductRecord[], isSevenAmDeals: boolean) => ({
  end_time: getFlashSaleTimerEndTime(products, isSevenAmDeals),
  show_timer: true,
  startTimeToInteractionKey: storageKeys.TTI_START_FLASH_SALE_SKU_LIST,
  componentName: ttiComponentNames.SEVEN_AM_FLASH_SALE_SKU_LIST,
  source: PRODUCTS_LIST_SOURCE.FLASH_SALE,
  fromScreen: screenNames.MerchantSelection,
  otherScreenParams: { promo_id: [...new Set(products.map(({ promoData }) => promoData?.promotion_id ?? ''))].join() },
});

export const openMorningDeals = (
  products: readonly ProductRecord[],
  opened: { screenName: string; isDeeplink?: boolean },
  open: typeof navigate = navigate,
) => {
  setTTIStartTimes({
    startTimeKeys: [
      storageKeys.TTI_START_MERCHANT_SELECTION_VOUCHERS,
      storageKeys.TTI_START_FLASH_SALE_SKU_LIST,
      storageKeys.TTI_START_SEVEN_AM_FLASH_SALE_UPCOMING_DEALS,
    ],
  });
  open('ProductCatalog', {
    ...flashSaleList(products, areSevenAmDeals(products)),
    ...opened,
    customListName: CustomList.SevenAmDeals,
    description: appStrings.SEVEN_AM_DEALS_DESC2,
  });
};
