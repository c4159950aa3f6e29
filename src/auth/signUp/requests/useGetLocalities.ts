import type { LocalityRecord } from '@/contract/localities';
import { parseJSONArrayString } from '@/core/values/json';
import { GET_LOCALITIES } from '@/profile/requests/selfSignUpQueries';
import { sqlUpsertLocality } from '@/services/database/localityQueries';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

interface Options {
  /** Called with the localities that the server has sent. The list may be empty. */
  onCompleted?: (localities: readonly LocalityRecord[]) => void;
  onError?: (error: RequestFailure) => void;
}

/** Loads all localities into the device's table. */
export const useGetLocalities = ({ onCompleted, onError }: Options = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: { data?: string } | null }>({
    query: GET_LOCALITIES,
    location: 'GET_LOCALITIES',
    onCompleted: async (answer) => {
      const localities = parseJSONArrayString<LocalityRecord>(answer.response?.data);
      if (localities.length) await sqlUpsertLocality(localities);
      onCompleted?.(localities);
    },
    onError,
  });
  return { queryData, loading };
};
