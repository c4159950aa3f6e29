import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { insurancePatchRequest, insurancePostRequest } from './registration';

test('a correction is saved if the service accepts it, even without sending the registration back', async () => {
  const requests = fakeBackEnd(() => ({ body: { success: true } }));
  await insurancePatchRequest({ id: 7, firstName: 'Rosa' });
  expect(requests).toHaveLength(1);
});

test('an owner who registers once more corrects the registration, because the service would keep the first one', async () => {
  const data = { id: 7, status: 'PENDING', registration_period_id: 12, registration_period: { id: 12 } };
  const requests = fakeBackEnd(() => ({ body: { success: true, data } }));
  await insurancePostRequest({ beneficiaryFirstName: 'Maria' });
  expect(requests.map(({ method }) => method)).toEqual(['GET', 'PATCH']);
});
