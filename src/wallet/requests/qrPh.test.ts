import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { qrphDataSlice, updateQrPhData } from '@/wallet/state/qrphDataSlice';
import { getQrImages, getQrStatus, requestFreeQr } from './qrPh';

test.each([
  ['refuses to tell its status', { success: false, message: 'No application' }, '', false],
  ['knows no status', { success: true, data: null }, '', false],
  ['fails', undefined, undefined, true],
])('a store can ask for its QR code unless the service %s', async (_, body, status, hasStatusFailed) => {
  connectSlices(qrphDataSlice);
  fakeBackEnd(() => body && { body });
  expect(await getQrStatus().catch(() => undefined)).toBe(status);
  expect(read(qrphDataSlice.selectors.hasStatusFailed)).toBe(hasStatusFailed);
});

test('after a request for a QR code, the app asks for the status if the answer has none', async () => {
  connectSlices(qrphDataSlice);
  fakeBackEnd(({ method }) => ({ body: method === 'POST' ? {} : { data: { application_status: 'NEW' } } }));
  expect(await requestFreeQr()).toBe('NEW');
});

test('a store that has applied has a code, even if the service refuses its pictures', async () => {
  connectSlices(qrphDataSlice).dispatch(updateQrPhData({ qrStatus: '' }));
  fakeBackEnd(({ name }) =>
    name.includes('status') ? { body: { data: { application_status: 'DELIVERED' } } } : { status: 404 },
  );
  await expect(getQrImages()).rejects.toThrow();
});

test.each([
  ['', 404, false],
  ['', 503, 'failed'],
  ['DELIVERED', 404, 'failed'],
] as const)(
  'a store with the status "%s" has no code if the service answers with %i: %s',
  async (qrStatus, status, expected) => {
    connectSlices(qrphDataSlice).dispatch(updateQrPhData({ qrStatus }));
    fakeBackEnd(() => ({ status }));
    expect(await getQrImages().catch(() => 'failed')).toBe(expected);
  },
);
