import { useEffect } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { toBlockedParams } from '@/auth/rules/blockedDevice';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { deviceBlock, isPhoneBlocked, mpinCheckOf, storedMpinStatus } from '@/auth/state/phoneStanding';
import type { ScreenProps } from '@/core/feature';
import { gateNow, getSession, sessionOperations } from '@/core/session';
import { getAccessToken } from '@/core/session/tokens';
import { ZTLoader } from '@/ui/loaders/ZTLoader';

/**
 * The first MPIN screen. It opens another screen if the device is blocked, or if the owner still has to enter the MPIN.
 */
const MPinHandler = ({ navigation }: ScreenProps<'MPinHandler'>) => {
  useEffect(() => {
    const gate = gateNow();
    const startTime = getCurrentTime();
    if (gate === 'blocked' || isPhoneBlocked()) {
      // If nobody is signed in, don't use the stored phone number, because it may be another person's.
      const { blockedNumber = getAccessToken() ? undefined : '' } = getSession();
      navigation.replace('DeviceBlocked', { ...toBlockedParams(deviceBlock(), blockedNumber), startTime });
    } else if (gate === 'held' || mpinCheckOf() === 'held') {
      const { message } = storedMpinStatus();
      navigation.replace('VerificationScreen', { message, startTime, source: MPIN_SOURCES.VERIFICATION });
    } else if (gate !== 'signedOut' && gate !== 'expired') sessionOperations.setMPINVerified(true);
  }, []);
  // If the sign-in isn't complete yet, the app shows only this loader.
  return <ZTLoader loadingText="" />;
};

export default MPinHandler;
