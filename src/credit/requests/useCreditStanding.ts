import { useState } from 'react';
import { isEmpty } from '@/core/values/isEmpty';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { useCreditServicesSelector } from '@/credit/state/creditServicesSlice';
import { useLoad } from '@/services/requests/useLoad';
import { loadCreditStanding } from './startUpCredit';

/**
 * How the store stands with its credit, and its lines. Before the first answer nobody knows whether it has any: that is
 * asked for then, and doesn't read as none.
 */
export const useCreditStanding = () => {
  // The record beside the lines is stored when they have been fetched.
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
