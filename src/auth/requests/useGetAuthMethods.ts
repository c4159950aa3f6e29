import { useState } from 'react';
import { type AuthMethodsAnswer, type LoginMethods, noLoginMethods, toLoginMethods } from '@/auth/rules/loginMethods';
import { OTP_REQUEST_TYPE } from '@/auth/rules/otpConstants';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/store';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { transactionSlice } from '@/services/state/transactionSlice';
import { Toast } from '@/ui/components/Toast';
import { GET_AUTH_METHODS } from './authGraphqlDocuments';
import { TRANSACTION_GET_AUTH_METHODS } from './transactionAuthQueries';

interface Options {
  onCompleted?: (loginMethods: LoginMethods) => void;
  /** Its owner has been told. */
  onFailed?: () => void;
  /** Asks about the payment that is held, not about a login. */
  isFromAuthBtmSheet?: boolean;
}

interface Login {
  mobileNumber?: string | null;
  requestType?: string;
}

/** Asks in which ways the store may prove who it is now. Until the first answer every way is hidden and blocked. */
export const useGetAuthMethods = ({ onCompleted, onFailed, isFromAuthBtmSheet = false }: Options = {}) => {
  const [loginMethods, setLoginMethods] = useState(noLoginMethods);
  const { queryData, loading } = useZTLazyQuery<{ response?: AuthMethodsAnswer | null }>({
    query: isFromAuthBtmSheet ? TRANSACTION_GET_AUTH_METHODS : GET_AUTH_METHODS,
    location: 'GET_AUTH_METHODS',
    onCompleted: ({ response }) => {
      const methods = toLoginMethods(response ?? {});
      setLoginMethods(methods);
      onCompleted?.(methods);
    },
    onError: ({ message }) => {
      Toast({ message: `Auth Methods: ${message}` });
      onFailed?.();
    },
  });

  const getAuthMethods = ({ mobileNumber, requestType = OTP_REQUEST_TYPE.login }: Login = {}) =>
    queryData({
      variables: isFromAuthBtmSheet
        ? {
            storeUserName: keyValueStore.get(storageKeys.USER_NAME),
            deviceId: keyValueStore.get(storageKeys.DEVICE_ID),
            transactionType: read(transactionSlice.selectors.transactionType),
          }
        : { mobileNumber: mobileNumber || null, requestType },
    });

  return { getAuthMethods, loginMethods, isGetAuthMethodsLoading: loading };
};
