import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { showToast } from '@/platform/messages/toast';
import { RequestFailure } from './requestFailure';
import { useAsk } from './useAsk';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const place = { isInFront: true };
const screen = {
  isFocused: () => place.isInFront,
  addListener: () => () => {},
} as unknown as NavigationProp<ParamListBase>;

const open = () => {
  place.isInFront = true;
  const opened: string[] = [];
  const ends: Record<string, (answer: string | Error) => void> = {};
  const { result } = renderHook(useAsk, {
    wrapper: ({ children }) => <NavigationContext value={screen}>{children}</NavigationContext>,
  });
  const ask = (what: string) => {
    const load = () =>
      new Promise<string>((resolve, reject) => {
        ends[what] = (answer) => (answer instanceof Error ? reject(answer) : resolve(answer));
      });
    act(() => void result.current.ask(what, load, (answer) => opened.push(answer)));
  };
  const end = (what: string, answer: string | Error = what) => act(async () => ends[what]?.(answer));
  return { ask, end, leave: () => act(() => result.current.leave()), opened, waitsFor: () => result.current.pending };
};

beforeEach(() => jest.clearAllMocks());

test('only one request runs at a time, and its answer leads on', async () => {
  const { ask, end, opened, waitsFor } = open();
  ask('loads');
  ask('bills');
  expect(waitsFor()).toBe('loads');
  await end('loads');
  expect([opened, waitsFor()]).toEqual([['loads'], '']);
});

test.each([
  ['an answer', 'loads'],
  ['a failure', new RequestFailure({})],
])('if another screen is open, %s opens nothing, but ends the wait', async (_, answer) => {
  const { ask, end, opened, waitsFor } = open();
  ask('loads');
  place.isInFront = false;
  await end('loads', answer);
  expect([opened, waitsFor()]).toEqual([[], '']);
  expect(showToast).not.toHaveBeenCalled();
});

test('an owner who leaves a wait and asks something else gets only the second answer', async () => {
  const { ask, end, leave, opened, waitsFor } = open();
  ask('loads');
  leave();
  expect(waitsFor()).toBe('');
  ask('bills');
  await end('loads');
  expect([opened, waitsFor()]).toEqual([[], 'bills']);
  await end('bills');
  expect([opened, waitsFor()]).toEqual([['bills'], '']);
});
