import { act, renderHook } from '@testing-library/react-native';

import { CREDIT_CARD_HTML_PAYMENT_ACTIONS as actions } from '@/contract/payments';
import type { Navigation } from '@/core/navigation';
import { useCardPage } from './useCardPage';

const mockInitiate = jest.fn();
jest.mock('@/checkout/requests/useInitiatePaymentSession', () => ({
  useInitiatePaymentSession: () => ({ initiatePayment: mockInitiate }),
}));
const mockState = {
  paymentDetailsReducer: {
    selectedMerchantData: { serviceType: 'merchants', merchantId: '1', amountInfo: { totalAmount: 1000 } },
  },
  myCart: { objProductList: {} },
};
const mockDispatch = jest.fn();
jest.mock('@/core/state/store', () => ({
  read: (select: (state: object) => unknown) => select(mockState),
  dispatch: (action: object) => mockDispatch(action),
}));
const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: (toast: object) => mockToast(toast) }));

const session = { payment_session_id: 's', payment_id: 'p', payment_order_id: 'po', order_id: 'o' };
const card = { payment_request_id: 'r', cardNumber: '4242424242424242' };

/** Renders the hook. The returned function `say` sends a message from the card page to the hook. */
const open = (isFormShown = true) => {
  const post = jest.fn();
  const navigate = jest.fn();
  const view = { current: { post, run: jest.fn() } };
  const navigation = { navigate } as unknown as Navigation;
  const { result } = renderHook(() => useCardPage({ view, navigation, isFormShown, onAskForCvv: jest.fn() }));
  const say = (message: string, data?: object) =>
    act(async () => result.current.onMessage(JSON.stringify({ message, data }), 'https://pay'));
  return { post, navigate, say, result };
};

beforeEach(() => {
  jest.clearAllMocks();
  mockInitiate.mockResolvedValue(session);
});

test('each session accepts one card, and a success counts only while the app waits for it', async () => {
  const { post, navigate, say } = open();
  await say(actions.SUBMISSION_SUCCESS, card);
  expect(navigate).not.toHaveBeenCalled();
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  expect(mockInitiate).toHaveBeenCalledTimes(1);
  expect(post).toHaveBeenCalledWith(
    JSON.stringify({ paymentSessionID: 's', message: actions.SUBMIT_PAYMENT_CREDENTIALS }),
    'https://pay',
  );
  await say(actions.SUBMISSION_SUCCESS, card);
  await say(actions.SUBMISSION_SUCCESS, card);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(mockDispatch).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(mockDispatch.mock.calls)).not.toContain('4242424242424242');
});

test('after a refusal, or without a session, the page can ask again', async () => {
  const { say, result } = open();
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  expect(result.current.isBusy).toBe(true);
  await say(actions.SUBMISSION_ERROR, { message: '', error: 'Expired' });
  expect(mockToast).toHaveBeenCalledWith(expect.objectContaining({ message: 'Check Card Details: Expired' }));
  mockInitiate.mockResolvedValue(undefined);
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  expect(result.current.isBusy).toBe(false);
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  expect(mockInitiate).toHaveBeenCalledTimes(3);
});

test('if the phone ends the page while a card is being checked, the next page can submit one', async () => {
  const { post, say, result } = open();
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  act(() => result.current.losePage());
  expect(result.current.isBusy).toBe(false);
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  expect(post).toHaveBeenCalledTimes(2);
});

test('messages from another page are ignored', async () => {
  const { say } = open(false);
  await say(actions.REQUEST_PAYMENT_SESSION_ID);
  expect(mockInitiate).not.toHaveBeenCalled();
});
