import { useCallback, useEffect, useRef } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { useCrashlyticsSetAttributes } from './crashReportScreen';
import { activeMerchant, screenHistory, screenNameAt, timeOnScreen, view_screen } from './screenHistory';

interface Screen {
  screenName?: string;
  current_screen_category?: string | number;
  description?: string;
  otherParams?: object;
}

const report = ({ screenName, current_screen_category = '', description = '', otherParams }: Screen) => {
  if (!screenName) return;
  const merchant = activeMerchant();
  view_screen({
    screenName,
    parameters: {
      previous_screen_name: screenNameAt(merchant, screenHistory().currentScreen),
      time_spent: timeOnScreen(),
      merchant_id: merchant.id ?? '',
      current_screen_category: String(current_screen_category),
      description,
      current_screen_name: screenName,
      ...otherParams,
    },
  });
};

/** Reports a view of the screen each time it gains focus. */
export const useScreenFocusLogger = (screen: Screen) => {
  useCrashlyticsSetAttributes({ screenName: screen.screenName });
  const latest = useRef(screen);
  useEffect(() => {
    latest.current = screen;
  });
  // The report changes the screen history, and also reads it. So the report must not run again when the history
  // changes.
  useScreenFocusEffect(useCallback(() => report(latest.current), []));
};
