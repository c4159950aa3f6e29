import { renderHook } from '@testing-library/react-native';
import { MISSION_TYPES } from '@/contract/promotions';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { storeServiceStatusesSlice, updateStoreServiceStatuses } from '@/profile/state/storeServiceStatusesSlice';
import type { Mission } from '@/rewards/rules/missions';
import { useDoMission } from './useDoMission';

jest.mock('@/core/links', () => ({ redirect: jest.fn() }));
jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }));

test.each([
  ['ACTIVE', 'ordering', true],
  ['INACTIVE', 'ordering', false],
  ['INACTIVE', MISSION_TYPES.EServices, true],
] as const)('a store whose ordering is %s begins a mission of %s: %s', (FMCG, classification, isBegun) => {
  jest.clearAllMocks();
  connectSlices(storeServiceStatusesSlice);
  dispatch(updateStoreServiceStatuses({ storeServiceStatuses: { FMCG } }));
  const { result } = renderHook(() => useDoMission('AllVouchers'));
  result.current({ id: '2', classification, metric: 'OA_ORDER_COUNT', redirect: 'link' } as Mission);
  expect(redirect).toHaveBeenCalledTimes(isBegun ? 1 : 0);
  expect(navigate).toHaveBeenCalledTimes(isBegun ? 0 : 1);
});
