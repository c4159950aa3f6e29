import { useEffect } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { useOwnerReturn } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { toNumber } from '@/core/values/numbers';
import { UserContext } from '@/profile/state/userContext';
import { refreshCoins } from './userData';

/**
 * The store's coins, or undefined until they are known. They load again each time the owner comes back to the screen.
 */
export const useLoadedCoins = () => {
  useOwnerReturn(refreshCoins);
  return useShared(UserContext, ({ profileDetails }) => profileDetails.points);
};

const coins = () => toNumber(UserContext.get().profileDetails.points);

/**
 * For a screen that says that the store has too few coins. The phone may have an old count, so this loads the coins
 * again. If there are more now, it calls `onMore`.
 */
export const useRecheckedCoins = (isShort: boolean, onMore?: () => void) => {
  const endNotice = useEffectEvent(() => onMore?.());
  useEffect(() => {
    if (!isShort) return;
    const before = coins();
    refreshCoins();
    return UserContext.follow(() => {
      if (coins() > before) endNotice();
    });
  }, [isShort]);
};
