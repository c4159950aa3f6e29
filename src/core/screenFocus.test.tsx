import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useSingleEnd } from './screenFocus';

test('a screen that ended while it was covered closes only once, so that the owner can go back past it', () => {
  const listeners = new Map<string, () => void>();
  let isFocused = true;
  const screen = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => {};
    },
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
  );
  const { result } = renderHook(useSingleEnd, { wrapper });
  const leave = jest.fn();
  const turn = (event: 'blur' | 'focus') => {
    isFocused = event === 'focus';
    listeners.get(event)?.();
  };
  turn('blur');
  result.current(leave);
  turn('focus');
  turn('blur');
  turn('focus');
  expect(leave).toHaveBeenCalledTimes(1);
});
