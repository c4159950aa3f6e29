import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { claimReward, getRewards } from './storeRewards';

const coupons = { data: { providers: [{ name: 'WiFi', skus: [{ id: 1, isActive: true }] }] } };
const refusal = { success: false, message: 'No claim' };

test.each([200, 404])(
  'a reward can be claimed if the service answers %d to say that it was not claimed',
  async (status) => {
    fakeBackEnd(({ name }) => (name.startsWith('stores') ? { body: coupons } : { status, body: refusal }));
    expect(await getRewards()).toEqual([{ id: 1, isActive: true, provider: 'WiFi', claimedReward: undefined }]);
  },
);

test('a reward is not offered again while nobody knows whether it was claimed', async () => {
  fakeBackEnd(({ name }) => (name.startsWith('stores') ? { body: coupons } : { status: 502, body: 'Bad gateway' }));
  await expect(getRewards()).rejects.toThrow();
});

test('if the answer to a claim lacks the code, the claim is looked up', async () => {
  const claim = { coupon: { code: 'WIFI-1' } };
  fakeBackEnd(({ method }) => ({ body: method === 'GET' ? { data: claim } : { success: true } }));
  expect(await claimReward(1)).toEqual(claim);
});
