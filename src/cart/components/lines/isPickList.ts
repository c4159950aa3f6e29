import { isMyTopItemsScreen, isPreviouslyOrderedItemsScreen, isReturnsSkuPage } from '@/core/values/screenTests';
import { isBuyCustomListSource } from '@/vouchers/rules/kinds';

/** In such a list the owner picks from what is offered: a line goes down to 0 and stays. */
export const isPickList = (screen?: string, source?: string) =>
  isMyTopItemsScreen(screen) ||
  isPreviouslyOrderedItemsScreen(screen) ||
  isReturnsSkuPage(screen) ||
  isBuyCustomListSource(source);
