import { view_popup } from '@/analytics/events/popups';
import { isEmpty } from '@/core/values/isEmpty';
import { isUnAuthorizedWithoutForbidden } from '@/core/values/statusTests';
import { type ClusterId, isServed } from '@/profile/rules/deliveryCluster';
import { getRequestSignUp } from '@/services/requests/sending/getRequestSignUp';
import type { RestBody } from '@/services/requests/sending/sendRest';
import { warnIfOffline } from '@/ui/overlays/Toast';

interface Cluster {
  cluster_id?: ClusterId | null;
}

interface ClusterLookup {
  /** `point_y` is the latitude, `point_x` the longitude. */
  params: { point_y: number; point_x: number };
  /**
   * Called with the cluster's id, or with false if there is none. If the service refuses the request, this is called
   * with the whole answer.
   */
  successApiCallback: (result: ClusterId | false | undefined | null | RestBody<Cluster>) => void;
  failApiCallback: (error: string) => void;
}

/** Asks which delivery cluster covers a point. */
export const getGCUClusterID = ({ params, successApiCallback, failApiCallback }: ClusterLookup) =>
  getRequestSignUp<Cluster>({
    path: 'locality/get-gcu-details',
    params,
    successCallback: (reply) => {
      if (isUnAuthorizedWithoutForbidden(reply)) successApiCallback(reply);
      else successApiCallback(isEmpty(reply) ? false : reply.data?.cluster_id);
    },
    failCallback: ({ error }) => failApiCallback(error),
  });

interface CoverageCheck {
  latitude: number;
  longitude: number;
  /** The parameters of the event that reports a store outside all delivery areas. */
  eventParams?: object;
  noClusterIDCallback?: () => void;
  withClusterIDCallback?: (clusterID: ClusterId) => void;
  unauthorizedCallback?: () => void;
  /** Called if the request has failed. It isn't called if the phone is offline. */
  failedCallback?: (error: string) => void;
}

const doNothing = () => {};

/** Whether a store at this point can get deliveries. If the check fails, the result is false too. */
export const checkIsCoverageArea = async ({
  latitude,
  longitude,
  eventParams = {},
  noClusterIDCallback = doNothing,
  withClusterIDCallback = doNothing,
  unauthorizedCallback = doNothing,
  failedCallback = doNothing,
}: CoverageCheck): Promise<boolean> => {
  if (await warnIfOffline()) return false;
  return new Promise((resolve) => {
    getGCUClusterID({
      params: { point_y: latitude, point_x: longitude },
      successApiCallback: (result) => {
        // The result is an object only if the service has refused the request. A number is always a cluster's id, even
        // 401.
        if (result && typeof result === 'object') unauthorizedCallback();
        else if (isServed(result)) {
          withClusterIDCallback(result);
          return resolve(true);
        } else {
          noClusterIDCallback();
          view_popup({ parameters: eventParams });
        }
        resolve(false);
      },
      failApiCallback: (error) => {
        failedCallback(error);
        resolve(false);
      },
    });
  });
};
