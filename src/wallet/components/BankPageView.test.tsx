import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { WebViewProps } from '@/platform/views/webViewTypes';
import { BankPageView } from './BankPageView';

let page: WebViewProps | undefined;
jest.mock('@/platform/views/webView', () => ({
  WebView: (shown: WebViewProps) => {
    page = shown;
    return null;
  },
}));

test('if the phone has ended the page, the owner gets back to where they were, and not to the start', async () => {
  const [start, code] = ['https://bank.example/pay', 'https://bank.example/code'];
  render(<BankPageView address={start} onAddress={() => {}} />);
  act(() => {
    page?.onLoad?.(start);
    page?.onChange?.({ url: code, title: '', loading: false });
  });
  // The owner may have paid already. So a page that only fails stays open.
  act(() => page?.onLoadFailed?.());
  expect(screen.queryByRole('button')).toBeNull();
  act(() => page?.onLoadFailed?.(true));
  await userEvent.press(screen.getByRole('button'));
  expect(page?.address).toBe(code);
});
