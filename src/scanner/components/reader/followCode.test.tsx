import { PromoAlreadyRedeemedProps } from '@/scanner/rules/scanQRConstants';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { RequestFailure } from '@/services/requests/requestFailure';
import { followPromo } from './followCode';

test('a promo code counts as used only if the service refuses it, and not if the service has a fault', async () => {
  let code = 'ALREADY_REDEEMED';
  fakeBackEnd(() => ({ body: { errors: [{ message: 'No', code }] } }));
  expect(await followPromo({ code: 'A1' })).toEqual({ refusal: PromoAlreadyRedeemedProps });
  code = 'INTERNAL_SERVER_ERROR';
  await expect(followPromo({ code: 'A1' })).rejects.toThrow(RequestFailure);
});
