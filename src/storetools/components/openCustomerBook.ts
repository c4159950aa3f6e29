import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { markPlace } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { mayReadContacts } from '@/storetools/requests/customers/contactsPermission';
import { setShowDeniedPermissionToast } from '@/storetools/state/sukiToastSlice';

const startKeys = {
  SukiCustomers: storageKeys.TTI_START_SUKI_BOOK,
  SukiCredit: storageKeys.TTI_START_SUKI_LISTA_ACTIVITY,
};
export type CustomerBook = keyof typeof startKeys;

const noticeTime = 3000;

/** Shows a short message that the app can't read the contacts. It appears only on screens with a `SukiToast`. */
const showRefusal = () => {
  dispatch(setShowDeniedPermissionToast(true));
  setTimeout(() => dispatch(setShowDeniedPermissionToast(false)), noticeTime);
};

/** Opens one of the two customer books. Both need the phone's contacts. */
export const openCustomerBook = async (
  book: CustomerBook = 'SukiCustomers',
  fromScreen: string = screenNames.MerchantSelection,
  onRefused = showRefusal,
) => {
  const goOn = markPlace();
  if (!(await mayReadContacts())) return onRefused();
  goOn(() => setStartTimeAndNavigate({ screenName: book, params: { fromScreen }, ttiStartKey: startKeys[book] }));
};
