import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { getSuperDealsTabIndex } from '@/goods/rules/deals/lookUps';
import { setAllVouchersTTIs } from './setAllVouchersTTIs';

/** Opens the list of all deals, at the tab with this key. */
export const openSuperDeals = (key: string, params?: Screens['AllVouchers']) => {
  setAllVouchersTTIs();
  navigate('AllVouchers', {
    screenName: screenNames.AllVouchersActivity,
    selectVoucherFlow: false,
    tabIndex: getSuperDealsTabIndex({ key }),
    ...params,
  });
};
