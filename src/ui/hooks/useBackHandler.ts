import { useCallback, useEffectEvent } from 'react';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { onBackPress } from '@/platform/device/backButton';

/**
 * Calls `onPress` when the owner presses back while this screen has the focus. If `onPress` returns false, the app
 * calls the back handler that was added before this one.
 */
export const useBackPress = (onPress: () => boolean) => {
  // Add the handler only once each time the screen gets the focus. If it were added again at each render, it would be
  // called before handlers that were added later.
  const press = useEffectEvent(onPress);
  useScreenFocusEffect(useCallback(() => onBackPress(() => press()), []));
};

/**
 * While the screen has the focus, `onPressBack` handles every press of the back button. If there are several handlers,
 * only the last one added is called. React runs a parent's effects after those of its children. So a screen's own
 * handler is called, and not the handler of its header.
 */
export const useBackHandler = ({ onPressBack }: { onPressBack: () => unknown }) =>
  useBackPress(() => {
    onPressBack();
    return true;
  });
