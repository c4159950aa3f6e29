import { navigate } from '@/core/navigation';
import { requestOnePermission } from '@/services/permissions';
import { Toast } from '@/ui/overlays/Toast';
import { openContacts } from './openContacts';

jest.mock('@/services/permissions', () => ({ requestOnePermission: jest.fn() }));
jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/core/state/store', () => ({ dispatch: jest.fn(), read: () => [{ phone_number: '09171234567' }] }));
jest.mock('@/analytics/events/popups', () => ({ click_button: jest.fn() }));
jest.mock('@/ui/overlays/Toast', () => ({ Toast: jest.fn() }));

test('without permission, the contacts stay closed and the owner is told why', async () => {
  jest.mocked(requestOnePermission).mockResolvedValueOnce('denied').mockResolvedValueOnce('granted');
  await openContacts('credit', 'Home');
  expect(Toast).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
  await openContacts('credit', 'Home');
  expect(navigate).toHaveBeenCalledWith('AllCustomers', { source: 'credit', sukiPhoneNumbers: ['09171234567'] });
});
