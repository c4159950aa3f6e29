import { useEffect, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { getWallets } from '@/profile/requests/userData';
import { UserContext } from '@/profile/state/userContext';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';

const { LAST_KNOWN_COINS } = storageKeys;
const loadedCoins = () => UserContext.get().profileDetails.points;

/** The store's coins. Until they have loaded, this is the number that the phone has stored. */
export const useCoins = () => {
  const loaded = useLoadedCoins();
  const [earlier] = useState(() => keyValueStore.get(LAST_KNOWN_COINS));
  const [hasFailed, setFailed] = useState(false);
  /** Resolves to false if there was no answer. */
  const load = async () => {
    setFailed(false);
    const isAnswered = (await getWallets()) !== undefined;
    setFailed(loadedCoins() === undefined);
    return isAnswered;
  };
  useEffect(() => {
    if (loadedCoins() === undefined) load();
  }, []);
  useRetryWithConnection(() => hasFailed && load());
  useEffect(() => {
    if (loaded !== undefined) keyValueStore.set(LAST_KNOWN_COINS, String(loaded));
  }, [loaded]);
  return {
    coins: loaded ?? (earlier === '' ? undefined : Number(earlier)),
    isLoaded: loaded !== undefined,
    hasFailed,
    load,
  };
};
