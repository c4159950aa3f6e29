import { useCallback, useRef } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { screenHistory, secondsNow, view_screen } from './screenHistory';

interface Screen {
  screenName?: string;
  current_screen_category?: string | number;
  description?: string;
  otherParams?: object;
}

/** Reports a view of the screen each time it gains focus. */
export const useScreenFocusLogger = (screen: Screen) => {
  const latest = useRef(screen);
  latest.current = screen;
  useScreenFocusEffect(
    useCallback(() => {
      const { screenName, current_screen_category = '', description = '', otherParams } = latest.current;
      if (!screenName) return;
      const { currentScreen, timeInCurrentScreen } = screenHistory();
      view_screen({
        screenName,
        parameters: {
          previous_screen_name: currentScreen,
          time_spent: secondsNow() - timeInCurrentScreen,
          current_screen_category: String(current_screen_category),
          description,
          current_screen_name: screenName,
          ...otherParams,
        },
      });
    }, []),
  );
};
