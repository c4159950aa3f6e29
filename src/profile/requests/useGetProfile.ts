import { useRef } from 'react';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_PROFILE } from './startDocuments';

/** Loads the core profile. Until the answer comes, further calls do nothing. @public */
export const useGetProfile = (onCompleted: (answer: unknown) => void, onError?: () => void) => {
  const isOut = useRef(false);
  const { queryData, loading } = useZTLazyQuery({
    query: GET_PROFILE,
    location: 'useGetProfile',
    onCompleted,
    onError: () => onError?.(),
  });
  const getProfile = async () => {
    if (isOut.current) return;
    isOut.current = true;
    await queryData();
    isOut.current = false;
  };
  return { getProfile, loading };
};
