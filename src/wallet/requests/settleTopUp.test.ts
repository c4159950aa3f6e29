import { envConfig } from '@/core/settings/envConfig';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { settleTopUp } from './settleTopUp';

jest.mock('@/services/requests/sendSignedIn', () => ({ sendWithRawAnswer: jest.fn() }));

const base = envConfig.WALLETS_TOPUP_API_BASE_URL;
const successUrl = `${base}v1/paid?pm_req_id=7`;
const failureUrl = `${base}v1/unpaid?pm_req_id=7`;
const lost = undefined;

test.each<[string, string, object | undefined, string | undefined, string, string?]>([
  ['paid', successUrl, { data: 200 }, '', 'success'],
  ['paid before', successUrl, { code: 400 }, '', 'success'],
  ['not paid', successUrl, { data: 0 }, 'COMPLETED_SUCCESS', 'failure'],
  ['cancelled', failureUrl, { data: 200 }, '', 'failure'],
  ['paid, though the page led to a failure', failureUrl, { data: 0, code: 400 }, '', 'success'],
  ['refused to cancel, so the status tells the result', failureUrl, { success: false }, 'PENDING', 'processing'],
  ['an empty answer, so the status tells the result', failureUrl, {}, 'FAILED', 'failure'],
  ['lost, but paid', successUrl, lost, 'COMPLETED_SUCCESS', 'success'],
  ['lost, and cancelled', successUrl, lost, 'CANCELLED', 'failure'],
  ['lost, and failed by another word', successUrl, lost, 'COMPLETED_ERROR', 'failure'],
  ['lost, and so is the status', successUrl, lost, lost, 'processing'],
  ['cancelled, and the service has sent no URL for a success', failureUrl, { data: 200 }, '', 'failure', ''],
])('%s', async (_, requestUrl, answer, status, expected, paidUrl = successUrl) => {
  jest.mocked(sendWithRawAnswer).mockImplementation(async ({ path }) => {
    const data = path.includes('status') ? status !== lost && { data: { request_status: status } } : answer;
    if (!data) throw new Error('no answer');
    return { data: { ok: true, ...data }, status: 200, headers: {} } as never;
  });
  expect(await settleTopUp({ requestUrl, successUrl: paidUrl })).toBe(expected);
});
