import { useEffect } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import type { MpinStatus } from '@/auth/mpin/rules/mpinSummary';
import { type DeviceBlock, toBlockedParams } from '@/auth/rules/blockedDevice';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { gateNow, getSession, sessionOperations } from '@/core/session';
import { getAccessToken } from '@/core/session/tokens';
import { ZTLoader } from '@/ui/loaders/ZTLoader';

/** Where the MPIN screens begin: a blocked device and one that awaits its check go no further. */
const MPinHandler = ({ navigation }: ScreenProps<'MPinHandler'>) => {
  useEffect(() => {
    const block = keyValueStore.getJSONObject<DeviceBlock>(storageKeys.IS_DEVICE_BLOCKED);
    const { status, message } = keyValueStore.getJSONObject<MpinStatus>(storageKeys.MPIN_STATUS);
    const gate = gateNow();
    const startTime = getCurrentTime();
    if (gate === 'blocked' || block.blocked) {
      // Who isn't signed in can't be called at the number of whoever was here before.
      const { blockedNumber = getAccessToken() ? undefined : '' } = getSession();
      navigation.replace('DeviceBlocked', { ...toBlockedParams(block, blockedNumber), startTime });
    } else if (gate === 'held' || status === MPIN_SETUP_STATUS.DEVICE_VERIFICATION_PENDING) {
      navigation.replace('VerificationScreen', { message, startTime, source: MPIN_SOURCES.VERIFICATION });
    } else if (gate !== 'signedOut' && gate !== 'expired') sessionOperations.setMPINVerified(true);
    // An owner whose sign-in is still under way is checked once it has ended.
  }, []);
  return <ZTLoader loadingText="" />;
};

export default MPinHandler;
