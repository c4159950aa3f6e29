import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { GET_AUTH_ME } from '@/profile/requests/startDocuments';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

/** Asks the back end who is signed in, and stores the user name for later requests. */
export const useGetLumoAuthMe = () => {
  const { queryData } = useZTLazyQuery<{ response?: { username?: string | null } | null }>({
    query: GET_AUTH_ME,
    location: 'GET_AUTH_ME',
    onCompleted: ({ response }) => {
      if (response?.username) keyValueStore.set(storageKeys.USER_NAME, response.username);
    },
  });
  const getLumoAuthMe = () => queryData();
  return { getLumoAuthMe, handleGetLumoAuthMe: getLumoAuthMe };
};
