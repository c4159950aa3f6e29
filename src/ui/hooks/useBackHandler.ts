import { useCallback, useEffectEvent } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { onBackPress } from '@/platform/device/backButton';

/** While its screen has focus, `onPress` hears the back button, and leaves a press to others by returning false. */
export const useBackPress = (onPress: () => boolean) => {
  // A new function must not move a listener in front of the others, so each registers once per focus.
  const press = useEffectEvent(onPress);
  useScreenFocusEffect(useCallback(() => onBackPress(() => press()), []));
};

/**
 * While its screen has focus, `onPressBack` takes every press of the back button, whatever it returns. Of several, the
 * one registered last wins: a screen's own over its header's, since parents register after their children.
 */
export const useBackHandler = ({ onPressBack }: { onPressBack: () => unknown }) =>
  useBackPress(() => {
    onPressBack();
    return true;
  });
