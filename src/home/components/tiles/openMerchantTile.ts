import { select_merchant, switch_merchant } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import {
  navigateToBuyLandingPage,
  navigateToMerchantListingPage,
  navigateToMerchantsLanding,
} from '@/catalog/components/merchants/openMerchants';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { read } from '@/core/state/store';
import { suppliersAccessPointButton, viewMoreMerchantsButton } from '@/goods/rules/merchants/homeMerchants';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { openLink } from '@/platform/links/openLink';
import { openSupplierScanner } from '@/suppliers/components/openPaySuppliers';
import { Toast } from '@/ui/overlays/Toast';

const { runEventSelectMerchant } = select_merchant();
const { runEventSwitchMerchant } = switch_merchant();
const current_screen_name = screenNames.MerchantSelection;
const activeMerchant = () => read(activeMerchantSlice.selectors.merchant);

const openSupplier = (merchant: MerchantRecord) => {
  const before = activeMerchant();
  navigateToMerchantsLanding(merchant);
  if (!before.id || before.id === merchant.id) return;
  runEventSwitchMerchant({
    previous_merchant_id: before.id,
    previous_merchant_name: before.name ?? '',
    current_merchant_id: merchant.id,
    current_merchant_name: merchant.name ?? '',
    is_first_time_switch: String(before.is_first_time === 'YES'),
    current_screen_name,
  });
};

interface Tile {
  merchant: MerchantRecord;
  index: number;
  /** The text that the tile shows under the supplier's name. */
  note: string;
}

/** Handles a press on a supplier's tile on the home screen. */
export const openMerchantTile = async ({ merchant, index, note }: Tile) => {
  const { id, name, code, ranking, user_link } = merchant;
  const isViewMore = code === viewMoreMerchantsButton.code;
  if (!isViewMore) {
    runEventSelectMerchant({
      merchant_id: id,
      merchant_name: name,
      merchant_nudge: note,
      merchant_priority: ranking || '',
      current_screen_name,
    });
  }
  if (user_link) {
    if (!(await openLink(user_link))) Toast({ message: appStrings.NO_SUPPORTED_APPS_FOUND });
  } else if (isViewMore) {
    click_button({ parameters: { 'Button Name': ButtonNames.VIEW_MORE_MERCHANTS, current_screen_name } });
    navigateToMerchantListingPage({ shouldCheckForSingleMerchant: false });
  } else if (id === suppliersAccessPointButton.id) openSupplierScanner();
  else if (index === 0) navigateToBuyLandingPage();
  else openSupplier(merchant);
};
