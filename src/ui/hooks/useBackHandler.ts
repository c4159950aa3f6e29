import { useCallback, useEffectEvent } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { onBackPress } from '@/platform/device/backButton';

/**
 * Calls `onPress` when the owner presses back while this screen has the focus. If it returns false, the listener that
 * was added before it is called.
 */
export const useBackPress = (onPress: () => boolean) => {
  // The listener is added only once per focus. If each new function were added again, it would come before the other
  // listeners.
  const press = useEffectEvent(onPress);
  useScreenFocusEffect(useCallback(() => onBackPress(() => press()), []));
};

/**
 * While the screen has the focus, `onPressBack` handles every press of the back button. If there are several handlers,
 * only the one that was added last is called. Parents add theirs after their children, so a screen's own handler comes
 * before that of its header.
 */
export const useBackHandler = ({ onPressBack }: { onPressBack: () => unknown }) =>
  useBackPress(() => {
    onPressBack();
    return true;
  });
