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
  // The screen is drawn again when the credit lines change, but not when the details change. This is enough, because
  // the app stores new details before it stores new lines.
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
