import { useState } from 'react';
import { isEmpty } from '@/core/values/isEmpty';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { useCreditServicesSelector } from '@/credit/state/creditServicesSlice';
import { useLoad } from '@/services/requests/useLoad';
import { loadCreditStanding } from './startUpCredit';

/**
 * The store's credit details and credit lines. If the phone has no details, the app asks the service whether the store
 * has credit.
 */
export const useCreditStanding = () => {
  // New details don't redraw the screen, but new credit lines do. The app stores the details before the lines, so the
  // hook then reads the new details.
  const { creditServices, fetchingLimits } = useCreditServicesSelector();
  const details = getStoreCreditDetails();
  const [isUnknown] = useState(isEmpty(details));
  const { status, reload } = useLoad(loadCreditStanding, isUnknown && 'standing');
  return {
    details,
    creditServices,
    reload,
    loading: fetchingLimits || (isUnknown && status === 'loading'),
    hasFailed: isUnknown && status === 'failed' && isEmpty(details),
  };
};
