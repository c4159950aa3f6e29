import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useMemo } from 'react';
import { Provider, ReactReduxContext } from 'react-redux';

/**
 * The components inside ignore changes of the state while another screen lies over their screen. They redraw when their
 * screen is back in front. Use it for screens that are slow to draw and whose effects can wait.
 */
export const RestingStore = ({ children }: { children: ReactNode }) => {
  const store = useContext(ReactReduxContext)?.store;
  const screen = useContext(NavigationContext);
  const resting = useMemo(() => {
    if (!store || !screen) return undefined;
    const subscribe = (draw: () => void) => {
      let isDue = false;
      const stop = store.subscribe(() => {
        isDue = !screen.isFocused();
        if (!isDue) draw();
      });
      const stopFocus = screen.addListener('focus', () => isDue && draw());
      return () => {
        stop();
        stopFocus();
      };
    };
    return { ...store, subscribe };
  }, [store, screen]);
  return resting ? <Provider store={resting}>{children}</Provider> : children;
};
