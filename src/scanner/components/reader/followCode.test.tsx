import { QRTypes } from '@/contract/scanner';
import { connectSlices } from '@/core/state/connectSlices';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { InvalidQRModalProps, PromoAlreadyRedeemedProps } from '@/scanner/rules/scanQRConstants';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { RequestFailure } from '@/services/requests/requestFailure';
import { followCode, followPromo } from './followCode';

test('a promo code counts as used only if the service refuses it, and not if it is busy or has a fault', async () => {
  const refusedWith = (code: string) => ({ body: { errors: [{ message: 'No', code }] } });
  fakeBackEnd(() => refusedWith('ALREADY_REDEEMED'));
  expect(await followPromo({ code: 'A1' })).toEqual({ refusal: PromoAlreadyRedeemedProps });
  for (const answer of [refusedWith('INTERNAL_SERVER_ERROR'), { status: 429 }]) {
    fakeBackEnd(() => answer);
    await expect(followPromo({ code: 'A1' })).rejects.toThrow(RequestFailure);
  }
});

test.each([QRTypes.QRPH_VALIDATION, QRTypes.SCAN_TO_PAY])(
  'a code that the service doesn’t know is a wrong one: %s',
  async (kind) => {
    connectSlices(featureFlagsSlice);
    fakeBackEnd(() => ({ status: 404 }));
    const scan = { code: 'A1', fromHome: true, startTime: 0 };
    expect(await followCode(kind, scan)).toEqual({ refusal: InvalidQRModalProps });
  },
);
