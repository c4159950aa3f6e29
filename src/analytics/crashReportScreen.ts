import { useCallback } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { nameScreenInReports } from '@/platform/vendors/crashReports';

/** Makes crash reports name this screen while it is in front. */
export const useCrashlyticsSetAttributes = ({ screenName = '' }: { screenName?: string }) =>
  useScreenFocusEffect(useCallback(() => nameScreenInReports(screenName), [screenName]));

/** @public */
export const useSimpleCrashlyticSetAttributes = useCrashlyticsSetAttributes;
