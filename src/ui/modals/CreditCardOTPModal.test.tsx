import { act, render, screen, userEvent } from '@testing-library/react-native';
import { showToast } from '@/platform/messages/toast';
import type { PageState } from '@/platform/views/webViewTypes';
import { CreditCardOTPModal } from './CreditCardOTPModal';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

let page: { address: string; onChange: (state: Partial<PageState>) => void; onLoadFailed: () => void } | undefined;
jest.mock('@/platform/views/webView', () => ({
  WebView: (shown: typeof page) => {
    page = shown;
    return null;
  },
}));

const address = 'https://bank.example/check?payment=1';
const ends = { onSuccessCreditCardOTP: jest.fn(), onFailedCreditCardOTP: jest.fn() };
const timesEnded = () => Object.values(ends).map(({ mock }) => mock.calls.length);

const open = async (answer: string, show = true) => {
  page = undefined;
  jest.clearAllMocks();
  globalThis.fetch = jest.fn(async () => new Response(answer));
  const shown = render(<CreditCardOTPModal bankProviderURL={address} show={show} {...ends} />);
  await act(async () => {});
  return shown;
};
const finish = (status: string, loading = false) => page?.onChange({ url: `${address}&status=${status}`, loading });

test.each([
  ['the bank has verified it', ['ASKED', 'VERIFIED', 'VERIFIED', 'FAILED'], [1, 0]],
  ['the bank has refused it', ['FAILED', 'FAILED', 'VERIFIED'], [0, 1]],
  ['the bank still asks', ['ASKED', ''], [0, 0]],
])('a payment ends only once, even if more pages follow: %s', async (_, statuses, expected) => {
  await open('<html>');
  expect(page?.address).toBe(address);
  finish('VERIFIED', true);
  expect(timesEnded()).toEqual([0, 0]);
  for (const status of statuses) finish(status);
  expect(timesEnded()).toEqual(expected);
});

test('a bank that sends an error and no page ends the payment, and its message is shown', async () => {
  await open('{"message":"Sarado na ang bayad na ito."}');
  expect(jest.mocked(showToast).mock.lastCall?.[0]).toBe('Sarado na ang bayad na ito.');
  expect(page).toBeUndefined();
  expect(timesEnded()).toEqual([0, 1]);
});

test('the bank is asked only once, even before its page is shown', async () => {
  const { rerender } = await open('<html>', false);
  expect(page).toBeUndefined();
  rerender(<CreditCardOTPModal bankProviderURL={address} show {...ends} />);
  expect(page?.address).toBe(address);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('the owner can try again if the page fails to load', async () => {
  await open('<html>');
  act(() => page?.onLoadFailed());
  page = undefined;
  await userEvent.press(screen.getByText('Subukan ulit'));
  expect(page).toMatchObject({ address });
});
