import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { unauthorizedSlice } from '@/services/state/unauthorizedSlice';

/**
 * Returns why the owner has to verify their identity, such as for a login. To report this in an event, add
 * `flowEventParameter` to the event's parameters.
 */
export const useGetAuthorizationFlow = () => {
  const flow = useSelector(unauthorizedSlice.selectors.flow);
  return useMemo(() => ({ authorizationFlow: flow, flowEventParameter: { flow } }), [flow]);
};
