import type { RefObject } from 'react';
import { Platform } from 'react-native';
import { recordError } from '@/platform/vendors/crashReports';
import type { BottomSheet } from './BottomSheet';

export type BottomSheetRef = RefObject<Pick<BottomSheet, 'show' | 'close' | 'setHeight'> | null>;

/**
 * Runs `callback`. On iOS, it first waits until the closing dialog or sheet has disappeared, because iOS can't show
 * another one before that.
 */
export const triggerBottomSheetViewState = (callback: () => void, delay = 1000) => {
  setTimeout(callback, Platform.OS === 'ios' ? delay : 0);
};

const call = (method: 'show' | 'close', ref: BottomSheetRef | null | undefined, delay: number) => {
  if (!ref?.current?.[method]) recordError(new Error('No ref found for the bottom sheet'));
  else if (delay) triggerBottomSheetViewState(() => ref.current?.[method](), delay);
  else ref.current[method]();
};

export const showBottomSheetByRef = (ref: BottomSheetRef | null | undefined, delay = 0) => call('show', ref, delay);

export const closeBottomSheetByRef = (ref: BottomSheetRef | null | undefined, delay = 0) => call('close', ref, delay);
