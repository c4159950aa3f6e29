import { act, renderHook } from '@testing-library/react-native';
import { navigate } from '@/core/navigation';
import { sessionOperations } from '@/core/session';
import { limitTexts as texts } from '@/credit/limitTexts';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { Toast } from '@/ui/overlays/Toast';
import { useRequestCreditLimit } from './useRequestCreditLimit';

jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }));
jest.mock('@/ui/overlays/Toast', () => ({ Toast: jest.fn() }));

test.each([
  ['is refused', 400, 'Pay your bills first', { status: 'FAILED', reason: 'Pay your bills first' }, []],
  ['comes too early', 400, '', { status: 'COOLING_PERIOD', date: '2027-02-01' }, []],
  ['meets a busy service', 429, 'Too many requests', undefined, [texts.NO_ANSWER]],
])('if a request for a higher limit %s, the owner reads why', async (_, status, message, params, messages) => {
  sessionOperations.signIn('token');
  const body = message ? { message } : { code: 9026, data: { next_allowed_date: '2027-02-01' } };
  fakeBackEnd(() => ({ status, body }));
  jest.clearAllMocks();
  const { result } = renderHook(useRequestCreditLimit);
  await act(() => result.current.requestNewLimit());
  const opened = params && [['RequestCreditLimit', { screen: 'ProcessingStateScreen', params }]];
  expect(jest.mocked(navigate).mock.calls).toEqual(opened ?? []);
  expect(jest.mocked(Toast).mock.calls.map(([{ message }]) => message)).toEqual(messages);
});
