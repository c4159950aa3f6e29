import { act, renderHook } from '@testing-library/react-native';
import { envConfig } from '@/core/settings/envConfig';
import { useDigitEntry } from './useDigitEntry';

test('sends a complete code once; the next digit replaces a wrong code, and after other errors it can be sent again', async () => {
  let answer = () => {};
  const onFilled = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const { result } = renderHook(() => useDigitEntry(4, onFilled));
  const press = (keys: string) =>
    act(() => {
      for (const key of keys) result.current.onKeyPress(key === '<' ? { isDelete: true } : { character: key });
    });
  const shown = () => result.current.digits.join('');

  press('<1357');
  press('9');
  expect([shown(), onFilled.mock.calls]).toEqual(['1357', [['1357']]]);

  act(() => void result.current.submit());
  expect(onFilled).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  act(() => result.current.fail('No connection'));
  expect(result.current).toMatchObject({ errorText: 'No connection', isFilled: true });
  act(() => void result.current.submit());
  expect(onFilled).toHaveBeenCalledTimes(2);
  await act(async () => answer());

  // The app may not know that this error is about the digits.
  act(() => result.current.fail('Not right'));
  press('2468');
  expect([shown(), onFilled.mock.lastCall]).toEqual(['2468', ['2468']]);
  await act(async () => answer());
  act(() => result.current.fail('No connection'));
  press('<7');
  expect([shown(), onFilled.mock.lastCall]).toEqual(['2467', ['2467']]);

  act(() => result.current.fail(''));
  expect(result.current.errorText).toBe(envConfig.DEFAULT_ERROR_MESSAGE);
  act(() => result.current.refuse('2 tries left'));
  expect(result.current).toMatchObject({ errorText: '2 tries left', isFilled: false });
  press('2');
  expect([shown(), result.current.errorText]).toEqual(['2', '']);
});
