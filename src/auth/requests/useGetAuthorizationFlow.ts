import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { unauthorizedSlice } from '@/services/state/unauthorizedSlice';

/** Returns the flow in which the owner verifies their identity: as a value, and as a parameter for events. */
export const useGetAuthorizationFlow = () => {
  const flow = useSelector(unauthorizedSlice.selectors.flow);
  return useMemo(() => ({ authorizationFlow: flow, flowEventParameter: { flow } }), [flow]);
};
