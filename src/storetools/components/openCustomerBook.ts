import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { dispatch } from '@/core/state/store';
import { mayReadContacts } from '@/storetools/requests/customers/contactsPermission';
import { setShowDeniedPermissionToast } from '@/storetools/state/sukiToastSlice';

const noticeTime = 3000;

/** Opens the credit book, which draws on the phone's contacts. Refused them, it says so where a `SukiToast` stands. */
export const openCustomerBook = async () => {
  if (await mayReadContacts()) {
    return setStartTimeAndNavigate({
      screenName: 'SukiCustomers',
      params: { fromScreen: screenNames.MerchantSelection },
      ttiStartKey: storageKeys.TTI_START_SUKI_BOOK,
    });
  }
  dispatch(setShowDeniedPermissionToast(true));
  setTimeout(() => dispatch(setShowDeniedPermissionToast(false)), noticeTime);
};
