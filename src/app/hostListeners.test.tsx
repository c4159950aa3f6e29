import { renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { emitAppEvent, UNAUTHORIZED, useAppEventListener } from '@/core/events';
import { getSession, sessionOperations } from '@/core/session';
import { inAppLinkSlice } from '@/core/state/inAppLinkSlice';
import { read } from '@/core/state/store';
import { messagesSlice } from '@/messages/state/messagesSlice';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { unauthorizedSlice } from '@/services/state/unauthorizedSlice';
import {
  useEmitterListenerCode1,
  useMessagesEmitterListener,
  useTestNativeEmitterListener,
  useUnauthorizedListener,
} from './hostListeners';
import './store';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/services/requests/useRestAPIs', () => ({ useRestAPIs: jest.fn() }));
const getData = jest.fn();

const tell = (code: number, data?: object) => DeviceEventEmitter.emit('StorelineHostEvent', { code, data });

beforeEach(() => {
  jest.mocked(useRestAPIs).mockReturnValue({ getData } as never);
  sessionOperations.signIn('token');
  renderHook(() => {
    useTestNativeEmitterListener();
    useEmitterListenerCode1();
    useMessagesEmitterListener();
    useUnauthorizedListener();
  });
});

test('a link from the host app counts as the link of a notification, whatever the host says', () => {
  tell(4, { query: 'a' });
  expect(read(inAppLinkSlice.selectors.redirectionRule)).toEqual({});
  tell(4, { title: 'home', from: 'elsewhere', id: '7' });
  expect(read(inAppLinkSlice.selectors.redirectionRule)).toEqual({ title: 'home', from: 'pns', id: '7' });
});

test.each([
  [{ query: '4' }, 5],
  [undefined, 1],
  [{ query: 'x' }, 0],
])('a new message with %j makes %i unread', (data, count) => {
  tell(11, data);
  expect(read(messagesSlice.selectors.messageCount)).toBe(count);
});

test('the host refreshes the inbox and signs out', () => {
  tell(3);
  expect(getData).toHaveBeenCalledTimes(1);
  tell(1);
  expect(getSession().isSignout).toBe(true);
});

test('a refused sign-in is marked or ends the session, depending on the service', () => {
  emitAppEvent(UNAUTHORIZED, 'another');
  expect(read(unauthorizedSlice.selectors.unauthorized)).toBe(false);
  emitAppEvent(UNAUTHORIZED, 'PURE_STORELINE');
  expect(read(unauthorizedSlice.selectors.all)).toMatchObject({ unauthorized: true, code: 'PURE_STORELINE' });
  emitAppEvent(UNAUTHORIZED, 'SIGNOUT');
  expect(getSession().isSignout).toBe(true);
});

test('an event reaches all current listeners, with the callback of their latest render', () => {
  const heard: string[] = [];
  const listen = (name: string) =>
    renderHook(
      ({ as }: { as: string }) =>
        useAppEventListener({ eventName: 'news', callBack: (value) => heard.push(as + value) }),
      {
        initialProps: { as: name },
      },
    );
  const first = listen('a');
  const second = listen('b');
  first.rerender({ as: 'c' });
  emitAppEvent('news', 1);
  second.unmount();
  emitAppEvent('news', 2);
  expect(heard).toEqual(['c1', 'b1', 'c2']);
});
