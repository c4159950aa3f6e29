import { useRef } from 'react';
import { view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import type { Point } from '@/platform/device/locationRequest';
import { locationTexts } from '@/profile/rules/locationTexts';
import { Toast } from '@/ui/overlays/Toast';
import { checkIsCoverageArea } from './checkIsCoverageArea';
import { useIsAreaServiceable } from './useIsAreaServiceable';

type Found = (clusterID?: string) => void;

/**
 * Gives the delivery cluster of a point, or '' if there is none. If the check fails, the result is undefined. A message
 * then tells the owner, unless the owner can continue without the cluster (`isOptional`).
 */
export const useCoverageCheck = (current_screen_name: string, isOptional = false) => {
  const tellFailure = (message = '') => {
    if (!isOptional) Toast({ message: message || envConfig.DEFAULT_ERROR_MESSAGE, isShort: false });
  };
  const eventParams = {
    popup_name: popUpNames.Unserviceable,
    cause: locationTexts.UNSERVICEABLE.PIN,
    current_screen_name,
  };
  const waiting = useRef<Found>(undefined);
  const { queryData } = useIsAreaServiceable({
    onCompleted: (clusterID) => waiting.current?.(String(clusterID)),
    onError: (_, failure) => {
      if (failure) tellFailure(failure.message);
      else view_popup({ parameters: eventParams });
      waiting.current?.(failure ? undefined : '');
    },
  });

  return async ({ latitude, longitude }: Point): Promise<string | undefined> => {
    if (isNuro()) {
      return new Promise((resolve) => {
        waiting.current = resolve;
        queryData({ variables: { point_x: String(longitude), point_y: String(latitude) } });
      });
    }
    let found: string | undefined;
    await checkIsCoverageArea({
      latitude,
      longitude,
      eventParams,
      withClusterIDCallback: (clusterID) => {
        found = String(clusterID);
      },
      noClusterIDCallback: () => {
        found = '';
      },
      unauthorizedCallback: () => tellFailure(),
      failedCallback: tellFailure,
    });
    return found;
  };
};
