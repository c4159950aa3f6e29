import { IS_STORE_EXIST, IS_STORE_EXIST_V2 } from '@/profile/requests/selfSignUpQueries';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

interface Options<Answer> {
  onCompleted?: (answer?: Answer | null) => void;
  onError?: (error: RequestFailure) => void;
}

interface Store {
  mobileNumber?: string | null;
}

/** Asks whether a number belongs to a store. */
export const useIsStoreExists = ({ onCompleted, onError }: Options<boolean> = {}) => {
  const { queryData, loading, called } = useZTLazyQuery<{ isStoreExists?: boolean | null }>({
    query: IS_STORE_EXIST,
    location: 'IS_STORE_EXIST',
    onCompleted: ({ isStoreExists }) => onCompleted?.(isStoreExists),
    onError,
  });
  const callIsStoreExists = ({ mobileNumber = null }: Store = {}) => queryData({ variables: { mobileNumber } });
  return { callIsStoreExists, loading, called };
};

export interface StoreExists {
  isExists?: boolean | null;
  isActivated?: boolean | null;
  /** The type of the app in which the store was created, or true if it was this app. */
  firstApp?: string | boolean | null;
}

/** Like `useIsStoreExists`, but also returns in which app the store was created. */
export const useIsStoreExistsV2 = ({ onCompleted, onError }: Options<StoreExists> = {}) => {
  const { queryData, loading, called } = useZTLazyQuery<{ response?: StoreExists | null }>({
    query: IS_STORE_EXIST_V2,
    location: 'IS_STORE_EXIST_V2',
    onCompleted: ({ response }) => onCompleted?.(response),
    onError,
  });
  const callIsStoreExistsV2 = ({ mobileNumber = null }: Store = {}) => queryData({ variables: { mobileNumber } });
  return { callIsStoreExistsV2, loading, called };
};
