import { screenNames } from '@/contract/names/screenNames';
import { isMyTopItemsScreen, isPreviouslyOrderedItemsScreen, isReturnsSkuPage } from '@/core/values/screenTests';
import { isBuyCustomListSource } from '@/goods/rules/deals/kinds';

/** True for lists in which the owner picks from offered products. There, a line with a quantity of 0 stays. */
export const isPickList = (screen?: string, source?: string) =>
  isMyTopItemsScreen(screen) ||
  isPreviouslyOrderedItemsScreen(screen) ||
  isReturnsSkuPage(screen) ||
  screen === screenNames.Vouchers.VoucherDetailsActivity ||
  isBuyCustomListSource(source);
