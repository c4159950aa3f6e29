import { VERIFY_MOBILE_NUMBER } from '@/auth/requests/authGraphqlDocuments';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

interface Options {
  onCompleted?: (response: unknown) => void;
  onFailed?: (error: RequestFailure) => void;
}

/** Asks the server whether the owner of a mobile number may sign in. */
export const useVerifyMobileNumber = ({ onCompleted, onFailed }: Options = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: unknown }, { mobile: string }>({
    query: VERIFY_MOBILE_NUMBER,
    location: 'VERIFY_MOBILE_NUMBER',
    onCompleted: ({ response }) => onCompleted?.(response),
    onError: onFailed,
  });
  return { verifyMobileNumber: ({ mobile }: { mobile: string }) => queryData({ variables: { mobile } }), loading };
};
