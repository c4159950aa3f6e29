import { useCallback } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { onBackPress } from '@/platform/device/backButton';

/**
 * Calls `onPress` when the owner presses back while this screen has the focus. If `onPress` returns false, the back
 * handler that was added before this one runs next.
 */
export const useBackPress = (onPress: () => boolean) => {
  // Add the handler only when the screen gets the focus, and not at each render. The handler that was added last runs
  // first.
  const press = useEffectEvent(onPress);
  useScreenFocusEffect(useCallback(() => onBackPress(() => press()), []));
};

/**
 * Calls `onPressBack` when the owner presses back while this screen has the focus. The header's back handler doesn't
 * run then.
 */
export const useBackHandler = ({ onPressBack }: { onPressBack: () => unknown }) =>
  useBackPress(() => {
    onPressBack();
    return true;
  });
