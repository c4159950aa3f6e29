import { CustomList } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import { VoucherSource } from '@/contract/promotions';

// The functions below check the name of a screen, a list or a source of vouchers.

const is =
  (...names: readonly string[]) =>
  (name?: string | null) =>
    names.includes(name ?? '');

/** Makes a check return 1 or 0 in place of true or false, because analytics events need numbers. */
const asNumber = (test: (name?: string | null) => boolean) => (name?: string | null) => (test(name) ? 1 : 0);
export const isSevenAmDeals = asNumber(is(screenNames.SevenAmDealsActivity, CustomList.SevenAmDeals));
export const isSuggestionProductBlockList = asNumber(
  is(
    screenNames.SuggestionBlockCustomListActivity,
    screenNames.SuggestionBlockOrderAgainActivity,
    screenNames.SuggestionBlockRecoForYouActivity,
  ),
);

export const isBuyLandingSource = is(VoucherSource.BUY_LANDING_PAGE, screenNames.BuyLandingPage);
export const isMyTopItemsScreen = is('MyTopItems', 'MyTopItemsActivity');
export const isPreviouslyOrderedItemsScreen = is(screenNames.PreviouslyOrderedItems);
export const isReturnsSkuPage = is(screenNames.Consignment.ReturnsSKUPage);

export const isOnlineRetailer = (retailerType?: string | null) => retailerType?.toUpperCase() === 'ONLINE';
