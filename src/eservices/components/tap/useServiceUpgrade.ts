import { onNavigateToCompleteProfile } from '@/account/components/onNavigateToCompleteProfile';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useFocusCheck } from '@/core/screenFocus';
import { read } from '@/core/state/store';
import { parseJSONObjectString } from '@/core/values/json';
import { toBoolean } from '@/core/values/typeTests';
import { useUpdateAppStateOnAccountUpgrade } from '@/profile/requests/useUpdateAppStateOnAccountUpgrade';
import { ACCESS_POINTS, UPGRADE_SUCCESS_STATUSES } from '@/profile/rules/accountUpgradeConstants';
import { upgradeProfileSlice } from '@/profile/state/upgradeProfileSlice';

type HandleMessage = NonNullable<RouteParams<'OpenHyperLinkInApp'>['handleMessage']>;

const isLoadOpen = () => {
  const { service_mapping } = read(upgradeProfileSlice.selectors.tier);
  return toBoolean(Object(service_mapping).telco?.telco?.enabled);
};

/**
 * `openUpgradeForm` opens the form with which a store gets access to the services. Call it when the owner presses the
 * main button of `CompleteProfileModal`.
 */
export const useServiceUpgrade = (setShowProfileModal: (isShown: boolean) => void) => {
  const isInFront = useFocusCheck();
  const { loading, leave, handleWebformMessage } = useUpdateAppStateOnAccountUpgrade();

  const handleMessage: HandleMessage = async (event, view) => {
    await handleWebformMessage(event, view);
    const { command, status = '' } = parseJSONObjectString<{ command?: string; status?: string }>(
      event.nativeEvent.data,
    );
    if (!isInFront() || command !== 'close' || !UPGRADE_SUCCESS_STATUSES.includes(status)) return;
    // Check whether the store can sell load now, because the form may have given it a new tier.
    if (isLoadOpen()) navigate('UpgradeSuccessScreen', { tier: read(upgradeProfileSlice.selectors.tier) });
    else setShowProfileModal(true);
  };
  return { loading, leave, openUpgradeForm: () => onNavigateToCompleteProfile(ACCESS_POINTS.ESERV, handleMessage) };
};
