import { useCallback } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { nameScreenInReports } from '@/platform/vendors/crashReports';

/** While the screen is in front, crash reports contain the screen's name. */
export const useCrashlyticsSetAttributes = ({ screenName = '' }: { screenName?: string }) =>
  useScreenFocusEffect(useCallback(() => nameScreenInReports(screenName), [screenName]));

/** @public */
export const useSimpleCrashlyticSetAttributes = useCrashlyticsSetAttributes;
