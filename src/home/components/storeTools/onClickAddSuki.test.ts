import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { requestOnePermission } from '@/services/permissions';
import { setShowDeniedPermissionToast } from '@/storetools/state/sukiToastSlice';
import { onClickAddSuki } from './onClickAddSuki';

jest.mock('@/services/permissions', () => ({ requestOnePermission: jest.fn() }));
jest.mock('@/core/navigation', () => ({ navigate: jest.fn(), markPlace: () => (goOn: () => void) => goOn() }));
jest.mock('@/core/state/store', () => ({ dispatch: jest.fn(), read: jest.fn() }));
jest.mock('@/analytics/events/popups', () => ({ click_button: jest.fn(), view_popup: jest.fn() }));

const setShowComingSoonModal = jest.fn();
const press = () => onClickAddSuki({ screenName: 'Home', setShowComingSoonModal });

test('a store without a credit book sees that it is coming, and refused contacts lead to a short message', async () => {
  jest.useFakeTimers();
  await press();
  expect(setShowComingSoonModal).toHaveBeenCalledWith(true);
  expect(requestOnePermission).not.toHaveBeenCalled();

  keyValueStore.set(storageKeys.SHOW_END_CONSUMERS, '1');
  jest.mocked(requestOnePermission).mockResolvedValueOnce('denied').mockResolvedValueOnce('granted');
  await press();
  expect(dispatch).toHaveBeenLastCalledWith(setShowDeniedPermissionToast(true));
  jest.advanceTimersByTime(3000);
  expect(dispatch).toHaveBeenLastCalledWith(setShowDeniedPermissionToast(false));
  expect(navigate).not.toHaveBeenCalled();

  await press();
  expect(navigate).toHaveBeenCalledWith('SukiCustomers', { fromScreen: 'MerchantSelection' });
});
