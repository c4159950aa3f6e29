import { PromoAlreadyRedeemedProps } from '@/scanner/rules/scanQRConstants';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { RequestFailure } from '@/services/requests/requestFailure';
import { followPromo } from './followCode';

test('a promo code counts as used only if the service refuses it, and not if it is busy or has a fault', async () => {
  const refusedWith = (code: string) => ({ body: { errors: [{ message: 'No', code }] } });
  fakeBackEnd(() => refusedWith('ALREADY_REDEEMED'));
  expect(await followPromo({ code: 'A1' })).toEqual({ refusal: PromoAlreadyRedeemedProps });
  for (const answer of [refusedWith('INTERNAL_SERVER_ERROR'), { status: 429 }]) {
    fakeBackEnd(() => answer);
    await expect(followPromo({ code: 'A1' })).rejects.toThrow(RequestFailure);
  }
});
