import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { screenNames } from '@/contract/screenNames';
import { navigate } from '@/core/navigation';
import { setAllVouchersTTIs } from '@/vouchers/components/setAllVouchersTTIs';
import { getSuperDealsTabIndex } from '@/vouchers/rules/lookUps';

/** All deals of the maker's shop, among them the early-morning ones. */
export const openSuperDeals = (isSevenAmDealsVisible: boolean) => {
  setAllVouchersTTIs();
  navigate('AllVouchers', {
    screenName: screenNames.AllVouchersActivity,
    selectVoucherFlow: false,
    tabIndex: getSuperDealsTabIndex({ key: VOUCHER_TAB_KEYS.VUDARUR }),
    isSevenAmDealsVisible,
  });
};
