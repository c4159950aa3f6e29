import { useEffect } from 'react';
import { useCrashlyticsSetAttributes } from '@/analytics/crashReportScreen';
import { timeOnScreen, view_screen } from '@/analytics/screenHistory';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { pauseBackgroundFetches } from '@/platform/device/idle';
import { SplashDrawing } from './SplashDrawing';

const screenName = screenNames.SplashActivity;

export const SplashScreen = () => {
  useCrashlyticsSetAttributes({ screenName });
  // Don't load the code of the next screens yet, because this would slow down the drawing of the first one.
  useEffect(pauseBackgroundFetches, []);
  useEffect(() => {
    keyValueStore.set(storageKeys.IS_UPDATES, '0');
    view_screen({
      screenName,
      parameters: {
        current_screen_name: screenName,
        time_spent: timeOnScreen(),
        merchant_id: '',
      },
    });
  }, []);
  return <SplashDrawing />;
};
