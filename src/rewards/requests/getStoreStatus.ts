import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RedemptionLimit } from '@/contract/records/club';
import { keyValueStore } from '@/core/keyValueStore';
import { markPlace, navigate } from '@/core/navigation';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { tellFailure } from '@/services/requests/tellFailure';
import { showLoadingIfSlow } from '@/ui/overlays/Toast';

export const IS_MIRABO_REGISTERED = `
  query isMiraboRegistered {
    isMiraboRegistered: is_mirabo_registered
  }
`;

export const STORE_REDEMPTION_LIMIT_STATUS = `
  query getStoreRedemptionLimitStatus {
    response: get_store_promo_status { isLimitReached: is_limit_reached remainingLimit: remaining_limit }
  }
`;

const fromScreen = screenNames.MerchantSelection;

const ask = <Data>(query: string, location: string) => runOperation<Data>({ query, location });

const openClub = async () => {
  const goOn = markPlace();
  const { isMiraboRegistered } = await ask<{ isMiraboRegistered?: unknown }>(
    IS_MIRABO_REGISTERED,
    'IS_MIRABO_REGISTERED',
  );
  keyValueStore.set(storageKeys.MIRABOSTORE_STATUS, isMiraboRegistered ?? '');
  const limit = isMiraboRegistered
    ? await ask<{ response?: RedemptionLimit | null }>(
        STORE_REDEMPTION_LIMIT_STATUS,
        'STORE_REDEMPTION_LIMIT_STATUS',
      ).catch(noneIfRefused)
    : undefined;
  goOn(() => {
    setTTIStartTime({ key: storageKeys.TTI_START_MIRABO_PROMOS });
    if (!isMiraboRegistered) return navigate('MiraboPromosStack', { screen: 'MiraboInfo', params: { fromScreen } });
    const storeRedemptionLimitStatus = limit?.response ?? undefined;
    navigate('MiraboPromosStack', {
      screen: 'MiraboHome',
      params: {
        storeRedemptionLimitStatus,
        fromScreen,
        showExistingUserUpdate: keyValueStore.get(storageKeys.SHOW_MIRABO_UPDATE) !== 'false',
        isLimitReached: storeRedemptionLimitStatus?.isLimitReached ?? false,
      },
    });
  });
};

let isOpening = false;

/** Despite its name, this opens the club: its home if the store has joined, otherwise its introduction. */
export const getStoreStatus = async () => {
  if (isOpening) return;
  isOpening = true;
  await showLoadingIfSlow(openClub().catch(tellFailure));
  isOpening = false;
};
