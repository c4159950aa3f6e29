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

test.each([
  ['DELIVERED', 'failed'],
  ['PENDING', false],
])('if the service refuses the pictures, its status %s tells whether there is a code', async (status, expected) => {
  connectSlices(qrphDataSlice).dispatch(updateQrPhData({ qrStatus: '' }));
  fakeBackEnd(({ name }) =>
    name.includes('status') ? { body: { data: { application_status: status } } } : { status: 404 },
  );
  expect(await getQrImages().catch(() => 'failed')).toBe(expected);
});

test.each([
  ['', 404, false],
  ['', 503, 'failed'],
  ['DELIVERED', 404, 'failed'],
] as const)(
  'a store with the status "%s" has no code if the service answers with %i: %s',
  async (qrStatus, status, expected) => {
    connectSlices(qrphDataSlice).dispatch(updateQrPhData({ qrStatus, qrId: 'Q1' }));
    fakeBackEnd(() => ({ status }));
    expect(await getQrImages().catch(() => 'failed')).toBe(expected);
    // After a failure, the code stays on screen.
    expect(read(qrphDataSlice.selectors.qrId)).toBe(expected ? 'Q1' : null);
  },
);
