import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { Toast } from '@/ui/overlays/Toast';
import { openCashManager } from './components/openCashManager';
import { mayReadContacts } from './requests/customers/contactsPermission';

/** The customer book is for stores that may keep one, and draws on the phone's contacts. */
const openCustomerBook = async (screenName: 'SukiCustomers' | 'SukiCredit', ttiStartKey: string) => {
  if (keyValueStore.get(storageKeys.SHOW_END_CONSUMERS) !== '1') return;
  if (await mayReadContacts())
    setStartTimeAndNavigate({ screenName, params: { fromScreen: 'DeepLinks' }, ttiStartKey });
  else Toast({ message: 'Please accept permissions to proceed!', isShort: false });
};

export const links = {
  navigateToSukiBook: () => openCustomerBook('SukiCustomers', storageKeys.TTI_START_SUKI_BOOK),
  navigateToSukiCredit: () => openCustomerBook('SukiCredit', storageKeys.TTI_START_SUKI_LISTA_ACTIVITY),
  navigateToCashManagerHome: () => openCashManager(screenNames.MerchantSelection),
};
