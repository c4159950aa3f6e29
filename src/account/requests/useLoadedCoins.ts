import { useEffect } from 'react';
import { UserContext } from '@/account/state/userContext';
import { useOwnerReturn } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { refreshCoins } from './userData';

/** The store's coins, once they are known. Each time the owner comes back to the screen they are asked for anew. */
export const useLoadedCoins = () => {
  useOwnerReturn(refreshCoins);
  return useShared(UserContext, ({ profileDetails }) => profileDetails.points);
};

/** For whoever tells that there are too few coins: that went by what the phone knew, and the next press shouldn't. */
export const useCoinsInDoubt = (isShort: boolean) =>
  useEffect(() => {
    if (isShort) refreshCoins();
  }, [isShort]);
