import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { updateFeatureFlags } from '@/core/state/featureFlagsSlice';
import { UPDATE_NUDGE_TYPES, UpdateNudge } from './UpdateNudge';

const { ALL, URGENT, BASIC, TAG } = UPDATE_NUDGE_TYPES;

const show = (type: (typeof UPDATE_NUDGE_TYPES)[keyof typeof UPDATE_NUDGE_TYPES], hasUpdate: boolean, isOn = true) => {
  keyValueStore.set(storageKeys.SHOULD_APP_UPDATE, String(hasUpdate));
  store.dispatch(updateFeatureFlags({ featureFlags: { is_eservices_enabled: isOn } }));
  const { queryByText, unmount } = render(
    <Provider store={store}>
      <UpdateNudge type={type} screenName="AccountActivity" />
    </Provider>,
  );
  const isInviting = queryByText(/^(I-update ang app!?|Update na)$/) !== null;
  const isUpToDate = queryByText(/^Updated na/) !== null;
  unmount();
  if (isInviting) return 'invites';
  return isUpToDate ? 'is up to date' : 'nothing';
};

test.each([
  [ALL, true, true, 'invites'],
  [ALL, false, true, 'is up to date'],
  [URGENT, true, true, 'invites'],
  [URGENT, false, true, 'nothing'],
  [BASIC, true, true, 'invites'],
  [TAG, true, true, 'invites'],
  [TAG, false, true, 'nothing'],
  [ALL, true, false, 'nothing'],
])('type %d, with an update: %s, e-services on: %s: %s', (type, hasUpdate, isOn, outcome) => {
  expect(show(type, hasUpdate, isOn)).toBe(outcome);
});
