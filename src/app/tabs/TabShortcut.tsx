import { useCallback } from 'react';
import { navigate } from '@/core/navigation';
import { useScreenFocusEffect } from '@/core/screenFocus';

const ways = {
  HomeTab: () => navigate('Products', { screen: 'ProductHome' }),
  NullScreen: () => navigate('Account'),
};
type Shortcut = keyof typeof ways;

export const isShortcut = (target: string): target is Shortcut => target in ways;

/** A tab without screens of its own. It leads to another screen at once. */
export const TabShortcut = ({ target }: { target: Shortcut }) => {
  useScreenFocusEffect(useCallback(() => ways[target](), [target]));
  return null;
};
