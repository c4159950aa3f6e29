import * as navigation from '@/core/navigation';
import { sessionOperations } from '@/core/session';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getStoreStatus } from './getStoreStatus';

test('a member can open the club, even if the service refuses to tell the store’s limit', async () => {
  sessionOperations.signIn('token');
  fakeBackEnd(({ name }) => ({
    body: name === 'isMiraboRegistered' ? { data: { [name]: true } } : { errors: [{ message: 'Not found' }] },
  }));
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  await getStoreStatus();
  expect(navigate).toHaveBeenCalledWith('MiraboPromosStack', expect.objectContaining({ screen: 'MiraboHome' }));
});
