import { render } from '@testing-library/react-native';
import { WebView } from './webView';

type Listener = (event: { nativeEvent: { url: string; loading: boolean } }) => void;
const mockPage: Record<'onLoadStart' | 'onLoad' | 'onError' | 'onRenderProcessGone', Listener> = {} as never;
jest.mock('react-native-webview', () => ({
  WebView: (props: object) => {
    Object.assign(mockPage, props);
    return null;
  },
}));

/** The events as Android sends them. */
test.each([
  [
    'a page that loads',
    [
      ['onLoadStart', true],
      ['onLoad', false],
    ],
    ['start', 'loaded'],
  ],
  [
    'a page that fails',
    [
      ['onLoadStart', true],
      ['onLoad', false],
      ['onError', false],
    ],
    ['start', 'failed'],
  ],
  ['a page that only changes its URL', [['onLoadStart', false]], []],
  ['a page that the phone has ended to free memory', [['onRenderProcessGone', false]], ['lost']],
] as const)('%s', (_, events, expected) => {
  jest.useFakeTimers();
  const told: string[] = [];
  render(
    <WebView
      address="https://bank.example"
      onLoadStart={() => told.push('start')}
      onLoad={() => told.push('loaded')}
      onLoadFailed={(isLost) => told.push(isLost ? 'lost' : 'failed')}
    />,
  );
  for (const [name, loading] of events) mockPage[name]({ nativeEvent: { url: 'https://bank.example', loading } });
  jest.runAllTimers();
  expect(told).toEqual(expected);
  jest.useRealTimers();
});
