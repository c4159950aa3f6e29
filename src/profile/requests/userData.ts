import { useMemo } from 'react';
import type { ProfileDetails } from '@/contract/records/profile';
import { endedSessions } from '@/core/session';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { UserContext } from '@/profile/state/userContext';
import { answerOrder } from '@/services/requests/answerOrder';
import { runOperation } from '@/services/requests/runOperation';
import { GET_PROFILE, GET_WALLETS } from './startDocuments';

interface Answer {
  response?: Partial<ProfileDetails> | null;
}

/**
 * Call it when you send `GET_PROFILE` or `GET_WALLETS`, because both return the coins. Then `isOutdated` in its result
 * tells whether a newer answer has already arrived.
 */
const trackCoinsRequest = answerOrder();
type Asked = ReturnType<typeof trackCoinsRequest>;

/**
 * Makes a function that loads fields of the profile. That function returns true if the answer contains the current
 * coins. If a request is already running, the function waits for its answer, unless the account or the coins have
 * changed.
 */
const loader = (query: string, location: string) => {
  let out: { session: number; coins: Asked; done: Promise<boolean | undefined> } | undefined;

  const load = async (coins: Asked) => {
    const { response } = await runOperation<Answer>({ query, location });
    if (!response) return;
    const { points, ...others } = response;
    const news: Partial<ProfileDetails> = coins.isOutdated() ? others : response;
    if (points !== undefined) coins.markKnown();
    const { profileDetails } = UserContext.get();
    const isNew = (Object.keys(news) as (keyof ProfileDetails)[]).some((key) => news[key] !== profileDetails[key]);
    if (isNew) UserContext.update({ profileDetails: { ...profileDetails, ...news } });
    return news.points !== undefined;
  };

  return () => {
    const session = endedSessions();
    if (out?.session === session && !out.coins.isOutdated()) return out.done;
    const coins = trackCoinsRequest();
    const run = {
      session,
      coins,
      // Ignore a failure here, because the request has already reported it. The screens keep their old data.
      done: load(coins)
        .catch(() => undefined)
        .finally(() => {
          if (out === run) out = undefined;
        }),
    };
    out = run;
    return run.done;
  };
};

const loadProfile = loader(GET_PROFILE, 'GET_PROFILE');
const loadWallets = loader(GET_WALLETS, 'GET_WALLETS');

export const getProfile = async () => {
  const session = endedSessions();
  UserContext.update({ getProfileLoading: true });
  const hasCoins = await loadProfile();
  if (session === endedSessions()) UserContext.update({ getProfileLoading: false, fetchingProfile: false });
  return hasCoins;
};

/**
 * Loads the store's coins again. It returns true if the answer contains the current coins. The list of activities is
 * loaded again too, because it shows why the coins have changed.
 */
export const getWallets = () => {
  dispatch(setReloadActivities());
  return loadWallets();
};

/**
 * Call this after something has changed the coins, such as a payment. It loads the coins again. The coins in answers to
 * earlier requests are ignored.
 */
export const coinsChanged = () => {
  trackCoinsRequest().markKnown();
  return getWallets();
};

const coins = () => UserContext.get().profileDetails.points;

/** Call it before a payment. The returned function loads the coins, and returns true if none have come or gone since. */
export const countCoins = () => {
  const before = toNumber(coins());
  return async () => (await coinsChanged()) === true && toNumber(coins()) === before;
};

/** Loads the coins again, because a top-up or a customer's payment may have changed them. */
export const refreshCoins = async () => {
  const before = coins();
  const hasCoins = await loadWallets();
  if (coins() !== before) dispatch(setReloadActivities());
  return hasCoins;
};

/**
 * The data of the signed-in store, with the functions that load it again. A component that needs only one field should
 * use `useShared`, because it redraws less often.
 */
export const useUserContextData = () => {
  const user = useShared(UserContext, (record) => record);
  return useMemo(() => ({ ...user, getProfile, getWallets }), [user]);
};
