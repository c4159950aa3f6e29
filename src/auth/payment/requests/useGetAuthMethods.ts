import { useState } from 'react';
import { TRANSACTION_GET_AUTH_METHODS } from '@/auth/requests/transactionAuthQueries';
import { type AuthMethodsAnswer, type LoginMethods, noLoginMethods, toLoginMethods } from '@/auth/rules/loginMethods';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { transactionSlice } from '@/services/state/transactionSlice';
import { Toast } from '@/ui/overlays/Toast';

interface Options {
  onCompleted?: (loginMethods: LoginMethods) => void;
  /** Runs after the app has shown the error. */
  onFailed?: () => void;
}

/**
 * Loads the methods by which the owner can verify the payment on hold. Until the answer comes, every method is hidden
 * and blocked.
 */
export const useGetAuthMethods = ({ onCompleted, onFailed }: Options = {}) => {
  const [loginMethods, setLoginMethods] = useState(noLoginMethods);
  const { queryData } = useZTLazyQuery<{ response?: AuthMethodsAnswer | null }>({
    query: TRANSACTION_GET_AUTH_METHODS,
    location: 'GET_AUTH_METHODS',
    onCompleted: ({ response }) => {
      const methods = toLoginMethods(response);
      setLoginMethods(methods);
      onCompleted?.(methods);
    },
    onError: ({ message }) => {
      Toast({ message: `Auth Methods: ${message}` });
      onFailed?.();
    },
  });

  const getAuthMethods = () =>
    queryData({
      variables: {
        storeUserName: keyValueStore.get(storageKeys.USER_NAME),
        deviceId: keyValueStore.get(storageKeys.DEVICE_ID),
        transactionType: read(transactionSlice.selectors.transactionType),
      },
    });

  return { getAuthMethods, loginMethods };
};
