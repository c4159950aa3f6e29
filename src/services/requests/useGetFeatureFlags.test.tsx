import { act, renderHook } from '@testing-library/react-native';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { isFlagEnabled, useGetFeatureFlag } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { read } from '@/core/state/store';
import { fakeBackEnd } from './fakeBackEnd';
import { useGetFeatureFlags } from './useGetFeatureFlags';

const { ESERVICES, VUDARUR_ORDERING_FLOW } = featureFlagKeys;

beforeEach(() => {
  connectSlices(featureFlagsSlice);
});

const fetchFlags = async (flags: object[] | null | undefined) => {
  fakeBackEnd(() => (flags === undefined ? undefined : { body: { data: { get_feature_flags: flags } } }));
  const outcomes: string[] = [];
  const { result } = renderHook(() =>
    useGetFeatureFlags({
      onGetFeatureFlagsCompleted: () => outcomes.push('completed'),
      onGetFeatureFlagsFailed: () => outcomes.push('failed'),
    }),
  );
  await act(() => result.current.getFeatureFlags());
  expect(result.current.getFeatureFlagsLoading).toBe(false);
  return outcomes;
};

test('flags reach the state and the device, and stay when none come', async () => {
  const flags = [
    { flagKey: ESERVICES, flagValue: true, flagStatus: 'ACTIVE' },
    { flagKey: 'is_future_enabled', flagValue: false, flagStatus: 'INACTIVE' },
  ];
  expect(await fetchFlags(flags)).toEqual(['completed']);
  for (const answer of [[], null, undefined]) expect(await fetchFlags(answer)).toEqual(['completed']);
  expect(read(featureFlagsSlice.selectors.all)).toEqual({
    featureFlags: { [ESERVICES]: true, is_future_enabled: false },
    featureFlagStatus: { [ESERVICES]: 'ACTIVE', is_future_enabled: 'INACTIVE' },
  });
  expect([ESERVICES, 'is_future_enabled', 'is_unknown'].map(isFlagEnabled)).toEqual([true, false, false]);
});

test('the edition without wallets has features of its own', async () => {
  jest.replaceProperty(envConfig, 'HIDE_WALLETS', true);
  await fetchFlags([
    { flagKey: ESERVICES, flagValue: true, flagStatus: 'ACTIVE' },
    { flagKey: VUDARUR_ORDERING_FLOW, flagValue: false, flagStatus: 'ACTIVE' },
  ]);
  expect([ESERVICES, VUDARUR_ORDERING_FLOW].map(isFlagEnabled)).toEqual([false, true]);
  jest.restoreAllMocks();
});

test('the customer book comes and goes with the tools of the store', async () => {
  for (const flagValue of [true, false]) {
    await fetchFlags([{ flagKey: featureFlagKeys.MANAGE_STORE, flagValue }]);
    expect(keyValueStore.get(storageKeys.SHOW_END_CONSUMERS)).toBe(flagValue ? '1' : '0');
  }
});

test('a flag that was never stored is off', () => {
  expect(renderHook(() => useGetFeatureFlag('is_unknown')).result.current).toEqual({ flagEnabled: false });
});
