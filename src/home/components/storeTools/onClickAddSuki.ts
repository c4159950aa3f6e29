import { click_button, view_popup } from '@/analytics/events/popups';
import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { ButtonNames } from '@/contract/buttonNames';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch } from '@/core/store';
import { requestOnePermission } from '@/services/permissions';
import { setShowDeniedPermissionToast } from '@/storetools/state/sukiToastSlice';
import type { ToolActions } from './storeTools';

const { MerchantSelection, ComingSoonModal } = screenNames;
const noticeTime = 3000;

/** Opens the credit book, which draws on the phone's contacts. */
export const onClickAddSuki = async ({ screenName, setShowComingSoonModal }: ToolActions) => {
  click_button({ parameters: { 'Button Name': ButtonNames.ADD_SUKI, current_screen_name: screenName } });
  if (keyValueStore.get(storageKeys.SHOW_END_CONSUMERS) !== '1') {
    setShowComingSoonModal(true);
    view_popup({ parameters: { current_screen_name: screenName || MerchantSelection, popup_name: ComingSoonModal } });
    return;
  }
  if ((await requestOnePermission({ android: 'READ_CONTACTS', ios: 'CONTACTS' })) === 'granted') {
    return setStartTimeAndNavigate({
      screenName: 'SukiCustomers',
      params: { fromScreen: MerchantSelection },
      ttiStartKey: storageKeys.TTI_START_SUKI_BOOK,
    });
  }
  dispatch(setShowDeniedPermissionToast(true));
  setTimeout(() => dispatch(setShowDeniedPermissionToast(false)), noticeTime);
};
