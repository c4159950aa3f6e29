import { useCallback } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { tellScreen } from '@/platform/vendors/crashReports';

/** Crash reports name this screen whenever it is the one in front. */
export const useCrashlyticsSetAttributes = ({ screenName = '' }: { screenName?: string }) =>
  useScreenFocusEffect(useCallback(() => tellScreen(screenName), [screenName]));

/** @public */
export const useSimpleCrashlyticSetAttributes = useCrashlyticsSetAttributes;
