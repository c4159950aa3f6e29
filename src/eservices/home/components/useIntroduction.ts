import { useCallback, useState } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { toNumber } from '@/core/values/numbers';

const { E_KALYO_CAROUSEL, IS_TELCO_ENABLED } = storageKeys;

/**
 * Introduces the services once to a store that can sell load. If a link opens a service, the introduction waits for a
 * later visit.
 */
export const useIntroduction = (isLinked: boolean) => {
  const [isShown, setShown] = useState(false);
  const decide = useEffectEvent(() => {
    const isNew = toNumber(keyValueStore.get(IS_TELCO_ENABLED)) === 1 && !keyValueStore.get(E_KALYO_CAROUSEL);
    if (isLinked || !isNew) return;
    keyValueStore.set(E_KALYO_CAROUSEL, 'true');
    setShown(true);
  });
  useScreenFocusEffect(useCallback(() => decide(), []));
  return { isShown, close: () => setShown(false) };
};
