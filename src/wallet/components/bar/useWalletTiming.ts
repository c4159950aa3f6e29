import { useRef } from 'react';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';

/**
 * Reports how long the store's coins took to appear. The time starts at `startTime`, or else when the home screen
 * opens.
 */
export const useWalletTiming = (isLoaded: boolean, screenName?: string, startTime?: number) =>
  useViewComponentTTI({
    predicate: isLoaded,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MERCHANT_SELECTION_WALLET,
    startTime,
    screenName,
    componentName: ttiComponentNames.MERCHANT_SELECTION.wallet,
  });
