import { useMemo } from 'react';
import type { ProfileDetails } from '@/contract/records/profile';
import { endedSessions } from '@/core/session';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { UserContext } from '@/profile/state/userContext';
import { answerOrder } from '@/services/requests/answerOrder';
import { runOperation } from '@/services/requests/runOperation';
import { GET_PROFILE, GET_WALLETS } from './startDocuments';

interface Answer {
  response?: Partial<ProfileDetails> | null;
}

/** Both requests below tell the coins. */
const askForCoins = answerOrder();
type Asked = ReturnType<typeof askForCoins>;

/**
 * Loads fields of the profile, and tells whether the coins were among them; without an answer it tells nothing. Who asks
 * while the same account's answer is still out waits for that one, unless newer coins are known or they have changed since
 * it left.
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
    const coins = askForCoins();
    const run = {
      session,
      coins,
      // A failure is reported by the request; the screens go on with what they have.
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
 * Asks anew for the store's coins, and tells whether they are known now. What changed them is among the activities, so
 * those load again too.
 */
export const getWallets = () => {
  dispatch(setReloadActivities());
  return loadWallets();
};

/** The same once something has changed them, as a payment. */
export const coinsChanged = () => {
  askForCoins().markKnown();
  return getWallets();
};

const coins = () => UserContext.get().profileDetails.points;

/** Asks anew for coins that may have come or gone elsewhere: by a top-up in another app, or a customer's payment. */
export const refreshCoins = async () => {
  const before = coins();
  await loadWallets();
  if (coins() !== before) dispatch(setReloadActivities());
};

/** The whole record with its operations. A component that shows one field redraws less with `useShared`. */
export const useUserContextData = () => {
  const user = useShared(UserContext, (record) => record);
  return useMemo(() => ({ ...user, getProfile, getWallets }), [user]);
};
