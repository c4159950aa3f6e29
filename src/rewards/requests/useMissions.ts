import { useSelector } from 'react-redux';
import type { Mission } from '@/rewards/rules/missions';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { type Loaded, useLoad } from '@/services/requests/useLoad';
import { loadMissions } from './missions';

/** The store's missions. If they couldn't be loaded when the app started, this loads them. */
export const useMissions = (): Loaded<readonly Mission[]> => {
  const data = useSelector(missionsSlice.selectors.missions);
  const isUnknown = useSelector(missionsSlice.selectors.loading);
  const { status, ...question } = useLoad(loadMissions, isUnknown && 'missions');
  if (!isUnknown) return { ...question, status: 'loaded', data };
  return { ...question, status: status === 'failed' ? 'failed' : 'loading', data: undefined };
};
