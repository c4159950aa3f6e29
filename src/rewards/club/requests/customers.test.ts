import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { lookUpCustomer } from './customers';

test('a customer who never had a promo gets the first one, though the service knows no limit yet', async () => {
  const answers: Record<string, object> = {
    getSuki: { data: { get_suki: { id: '7' } } },
    listCoupons: { data: { list_coupons: [{ id: '1' }] } },
    getSukiRedemptionLimitStatus: { errors: [{ message: 'Not found', code: 'NOT_FOUND' }] },
  };
  fakeBackEnd(({ name }) => ({ body: answers[name] }));
  expect(await lookUpCustomer('09171234567')).toEqual({ vouchers: [{ id: '1' }] });
});
