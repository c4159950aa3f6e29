import { featureFlagsSlice, updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { inAppLinkHolder, inAppLinkSlice } from '@/core/state/inAppLinkSlice';
import { dispatch, read, signedOut } from '@/core/store';
import './store';

test('signing out clears what belongs to the account and keeps what belongs to the device', () => {
  dispatch(inAppLinkHolder({ redirectionRule: { from: 'pns', title: 'home' } }));
  dispatch(updateFeatureFlags({ featureFlags: { is_tti_enabled: true } }));
  dispatch(signedOut());
  expect(read(inAppLinkSlice.selectors.redirectionRule)).toEqual({});
  expect(read(featureFlagsSlice.selectors.featureFlags)).toEqual({ is_tti_enabled: true });
});
