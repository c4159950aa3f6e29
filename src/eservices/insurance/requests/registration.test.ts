import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { insurancePatchRequest } from './registration';

test('a correction is saved if the service accepts it, even without sending the registration back', async () => {
  const requests = fakeBackEnd(() => ({ body: { success: true } }));
  await insurancePatchRequest({ id: 7, firstName: 'Rosa' });
  expect(requests).toHaveLength(1);
});
