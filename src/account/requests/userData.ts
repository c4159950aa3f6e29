import { useMemo } from 'react';
import { UserContext } from '@/account/state/userContext';
import { GET_PROFILE, GET_WALLETS } from '@/auth/requests/authGraphqlDocuments';
import type { ProfileDetails } from '@/contract/records/profile';
import { getSession } from '@/core/session';
import { useShared } from '@/core/sharedContext';
import { dispatch } from '@/core/store';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { runOperation } from '@/services/requests/runOperation';

interface Answer {
  response?: Partial<ProfileDetails> | null;
}

/** An answer that comes after the sign-out is nobody's. */
const isSignedIn = (account: string | null) => account === getSession().accessToken;

/** Loads fields of the profile. Who asks while the same account's answer is still out waits for that one. */
const loader = (query: string, location: string) => {
  let out: { account: string | null; done: Promise<void> } | undefined;

  const load = async (account: string | null) => {
    const { response } = await runOperation<Answer>({ query, location, label: 'ZTLazyQuery' });
    if (response && isSignedIn(account)) {
      UserContext.update({ profileDetails: { ...UserContext.get().profileDetails, ...response } });
    }
  };

  return () => {
    const { accessToken: account } = getSession();
    if (out?.account === account) return out.done;
    const run = {
      account,
      // A failure is reported by the request; the screens go on with what they have.
      done: load(account)
        .catch(() => {})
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
  const { accessToken } = getSession();
  UserContext.update({ getProfileLoading: true });
  await loadProfile();
  if (isSignedIn(accessToken)) UserContext.update({ getProfileLoading: false, fetchingProfile: false });
};

/** Asks anew for the store's coins. What changed them is among the activities, so those load again too. */
export const getWallets = () => {
  dispatch(setReloadActivities());
  return loadWallets();
};

type LoadCreditLimits = (loadingMode: string, screenName: string) => void;
let loadCreditLimits: LoadCreditLimits | undefined;

/** The store-credit feature says how its limits are loaded. */
export const connectStoreCreditLimits = (load: LoadCreditLimits) => {
  loadCreditLimits = load;
};
export const getStoreCreditLimits: LoadCreditLimits = (loadingMode, screenName) =>
  loadCreditLimits?.(loadingMode, screenName);

/** The whole record with its operations. A component that shows one field redraws less with `useShared`. */
export const useUserContextData = () => {
  const user = useShared(UserContext, (record) => record);
  return useMemo(() => ({ ...user, getProfile, getWallets, getStoreCreditLimits }), [user]);
};
