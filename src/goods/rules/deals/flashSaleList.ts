import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProductRecord } from '@/contract/records/product';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { getFlashSaleTimerEndTime } from './flashSales';

/** The parameters of the screen that lists the products of a flash sale. */
export const flashSaleList = (products: readonly ProductRecord[], isSevenAmDeals: boolean) => ({
  end_time: getFlashSaleTimerEndTime(products, isSevenAmDeals),
  show_timer: true,
  startTimeToInteractionKey: storageKeys.TTI_START_FLASH_SALE_SKU_LIST,
  componentName: ttiComponentNames[isSevenAmDeals ? 'SEVEN_AM_FLASH_SALE_SKU_LIST' : 'FLASH_SALE_SKU_LIST'],
  source: PRODUCTS_LIST_SOURCE.FLASH_SALE,
  fromScreen: screenNames.MerchantSelection,
  otherScreenParams: { promo_id: [...new Set(products.map(({ promoData }) => promoData?.promotion_id ?? ''))].join() },
});
