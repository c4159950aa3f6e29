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
  // This draws the screen again when the credit lines change. Then the details are up to date, too, because the app
  // stores new details before new lines.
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
