import { useEffect, useEffectEvent } from 'react';
import { useOwnerReturn } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { toNumber } from '@/core/values/numbers';
import { UserContext } from '@/profile/state/userContext';
import { refreshCoins } from './userData';

/** The store's coins, once they are known. Each time the owner comes back to the screen they are asked for anew. */
export const useLoadedCoins = () => {
  useOwnerReturn(refreshCoins);
  return useShared(UserContext, ({ profileDetails }) => profileDetails.points);
};

const coins = () => toNumber(UserContext.get().profileDetails.points);

/** For whoever tells that there are too few coins. That went by what the phone knew: once more have come, it is over. */
export const useCoinsInDoubt = (isShort: boolean, onMore?: () => void) => {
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
