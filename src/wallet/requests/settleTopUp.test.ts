import { envConfig } from '@/core/settings/envConfig';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { settleTopUp } from './settleTopUp';

jest.mock('@/services/requests/sendSignedIn', () => ({ sendWithRawAnswer: jest.fn() }));

const base = envConfig.WALLETS_TOPUP_API_BASE_URL;
const successUrl = `${base}v1/paid?pm_req_id=7`;
const failureUrl = `${base}v1/unpaid?pm_req_id=7`;
const lost = undefined;

test.each<[string, string, object | undefined, string | undefined, string, string?]>([
  ['paid', successUrl, { data: 200 }, 'COMPLETED_SUCCESS', 'success'],
  ['paid, though the success URL has not confirmed it', successUrl, { data: 0 }, 'COMPLETED_SUCCESS', 'success'],
  ['paid, though the page led to a failure', failureUrl, { data: 0, code: 400 }, 'COMPLETED_SUCCESS', 'success'],
  ['confirmed by the success URL before its status has changed', successUrl, { data: 200 }, 'PENDING', 'success'],
  ['confirmed earlier, while the status is lost', successUrl, { code: 400 }, lost, 'success'],
  ['confirmed, and then cancelled', successUrl, { code: 400 }, 'CANCELLED', 'failure'],
  ['not cancelled, but not paid either', failureUrl, { data: { status: 'CANCELLED' } }, 'CANCELLED', 'failure'],
  ['cancelled', failureUrl, { data: 200 }, 'PENDING', 'failure'],
  ['cancelled, and the service has sent no URL for a success', failureUrl, { data: 200 }, lost, 'failure', ''],
  ['refused to cancel', failureUrl, { success: false }, 'PENDING', 'processing'],
  ['lost, and failed by another word', successUrl, lost, 'COMPLETED_ERROR', 'failure'],
  ['lost, and so is the status', successUrl, lost, lost, 'notKnown'],
])('%s', async (_, requestUrl, answer, status, expected, paidUrl = successUrl) => {
  jest.mocked(sendWithRawAnswer).mockImplementation(async ({ path }) => {
    const data = path.includes('status') ? status !== lost && { data: { request_status: status } } : answer;
    if (!data) throw new Error('no answer');
    return { data: { ok: true, ...data }, status: 200, headers: {} } as never;
  });
  expect(await settleTopUp({ requestUrl, successUrl: paidUrl })).toBe(expected);
});
