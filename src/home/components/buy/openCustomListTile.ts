import { click_custom_category } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { navigateToShelfUI } from '@/catalog/components/merchants/openMerchants';
import { customListParameters } from '@/catalog/rules/listParameters';
import { ButtonNames } from '@/contract/names/buttonNames';
import { VOUCHER_TAB_KEYS, VoucherSource } from '@/contract/promotions';
import type { CustomListEntry } from '@/contract/records/marketingTool';
import type { MerchantRecord } from '@/contract/records/merchant';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { homeCustomLists } from '@/home/rules/homeCustomLists';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';

interface Tile {
  tile: CustomListEntry;
  merchant?: MerchantRecord;
  /** The supplier's own lists. */
  lists: readonly CustomListEntry[];
  screenName: string;
}

const { HOME_CUSTOMLIST_VIEW_MORE, ZT_BEST_SELLERS, ZT_VOUCHERS } = homeCustomLists;

/** Handles a press on one of the lists on the home screen. */
export const openCustomListTile = ({ tile, merchant, lists, screenName }: Tile) => {
  const tell = (button_name: string) => click_button({ parameters: { current_screen_name: screenName, button_name } });
  const openList = (list: CustomListEntry) => {
    if (merchant) dispatch(updateActiveMerchant(merchant));
    navigate('ProductShelfUI', customListParameters(list));
    click_custom_category({
      parameters: {
        current_screen_name: screenName,
        custom_list_id: list.id,
        custom_list_name: list.customListName,
      },
    });
  };

  if (tile.id === HOME_CUSTOMLIST_VIEW_MORE.id) {
    const [first] = lists;
    if (lists.length > 2 && first?.id) openList(first);
    else navigateToShelfUI({ merchant });
    tell(ButtonNames.VIEW_ALL_PRODUCTS);
  } else if (tile.id === ZT_BEST_SELLERS.id && merchant?.id) {
    tell(ButtonNames.ZT_BEST_SELLERS);
    navigate('MyTopItems', { merchantId: merchant.id });
  } else if (tile.id === ZT_VOUCHERS.id && merchant?.id) {
    tell(ButtonNames.VOUCHER_ACCESS_HOME);
    openSuperDeals(VOUCHER_TAB_KEYS.ALL, { source: VoucherSource.BUY_CUSTOM_LIST, merchant });
  } else openList(tile);
};
