import { type ClusterId, isServed } from '@/profile/rules/deliveryCluster';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { IS_AREA_SERVICEABLE } from './selfSignUpQueries';

interface Options {
  onCompleted?: (clusterID: ClusterId) => void;
  /** Called with 0 for a point outside all clusters. If the request has failed, the failure is the second argument. */
  onError?: (none: 0, failure?: RequestFailure) => void;
}

/** Asks by GraphQL which delivery cluster covers a point. */
export const useIsAreaServiceable = ({ onCompleted, onError }: Options = {}) => {
  const { queryData } = useZTLazyQuery<
    { response?: { cluster_id?: ClusterId | null } | null },
    { point_x: string; point_y: string }
  >({
    query: IS_AREA_SERVICEABLE,
    location: 'IS_AREA_SERVICEABLE',
    onCompleted: ({ response }) => {
      const clusterID = response?.cluster_id;
      if (isServed(clusterID)) onCompleted?.(clusterID);
      else onError?.(0);
    },
    onError: (failure) => onError?.(0, failure),
  });
  return { queryData };
};
