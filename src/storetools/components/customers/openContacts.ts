import { click_button } from '@/analytics/events/popups';
import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { read } from '@/core/state/store';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { mayReadContacts } from '@/storetools/requests/customers/contactsPermission';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';
import { Toast } from '@/ui/overlays/Toast';

/** Opens the phone's contacts, where the owner chooses a new customer. `source` is one of `CustomerSource`. */
export const openContacts = async (source: string, current_screen_name: string) => {
  click_button({ parameters: { 'Button Name': ButtonNames.ADD_NEW_CONTACT, current_screen_name } });
  if (!(await mayReadContacts())) return Toast({ message: texts.ACCEPT_CONTACTS_PERMISSION, isShort: false });
  const sukiPhoneNumbers = read(sukiCustomersSlice.selectors.sukis).map(({ phone_number }) => phone_number);
  return setStartTimeAndNavigate({
    screenName: 'AllCustomers',
    params: { sukiPhoneNumbers, source },
    ttiStartKey: storageKeys.TTI_START_ALL_CONTACTS_SCREEN,
  });
};
