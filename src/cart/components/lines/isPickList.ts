import { isMyTopItemsScreen, isPreviouslyOrderedItemsScreen, isReturnsSkuPage } from '@/core/values/screenTests';
import { isBuyCustomListSource } from '@/goods/rules/deals/kinds';

/** In such a list the owner picks from what is offered: a line goes down to 0 and stays. */
export const isPickList = (screen?: string, source?: string) =>
  isMyTopItemsScreen(screen) ||
  isPreviouslyOrderedItemsScreen(screen) ||
  isReturnsSkuPage(screen) ||
  isBuyCustomListSource(source);
