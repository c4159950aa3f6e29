import { setTTIStartTimes } from '@/analytics/timing';
import { CustomList } from '@/contract/catalog';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { flashSaleList } from '@/goods/rules/deals/flashSaleList';
import { areSevenAmDeals } from '@/goods/rules/deals/flashSales';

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
