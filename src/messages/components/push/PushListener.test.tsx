import { act, render } from '@testing-library/react-native';
import { connectSlices } from '@/core/state/connectSlices';
import { inAppLinkHolder, inAppLinkSlice } from '@/core/state/inAppLinkSlice';
import { dispatch, read } from '@/core/state/store';
import type { NotificationEvent } from '@/platform/messages/notificationEvents';
import { PushListener } from './PushListener';

let mockReport: (event: NotificationEvent) => void;
jest.mock('@/platform/messages/notifications', () => ({
  getInitialNotification: async () => undefined,
  onNotificationEvent: (report: typeof mockReport) => {
    mockReport = report;
    return () => {};
  },
}));

jest.mock('@/platform/messages/push', () => ({ onPushMessage: () => () => {} }));

test('if the phone reports a press on a notification twice, its link opens once', () => {
  connectSlices(inAppLinkSlice);
  render(<PushListener />);
  const press = (id: string) => {
    dispatch(inAppLinkHolder({ redirectionRule: {} }));
    const data = { url: 'https://any.host/messages?id=7' };
    act(() => mockReport({ type: 'press', notification: { id, data } }));
    return read(inAppLinkSlice.selectors.redirectionRule).title;
  };
  expect(['a', 'a', 'b'].map(press)).toEqual(['messages', undefined, 'messages']);
});
