import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { unauthorizedSlice } from '@/services/state/unauthorizedSlice';

/** Returns the flow in which the owner is being authorised, by itself and as a parameter for events. */
export const useGetAuthorizationFlow = () => {
  const flow = useSelector(unauthorizedSlice.selectors.flow);
  return useMemo(() => ({ authorizationFlow: flow, flowEventParameter: { flow } }), [flow]);
};
