import { useEffect } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { toBlockedParams } from '@/auth/rules/blockedDevice';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { deviceBlock, isPhoneBlocked, mpinCheckOf, storedMpinStatus } from '@/auth/state/phoneStanding';
import type { ScreenProps } from '@/core/feature';
import { gateNow, getSession, sessionOperations } from '@/core/session';
import { getAccessToken } from '@/core/session/tokens';
import { ZTLoader } from '@/ui/loaders/ZTLoader';

/** Where the MPIN screens begin: a blocked device and one that awaits its check go no further. */
const MPinHandler = ({ navigation }: ScreenProps<'MPinHandler'>) => {
  useEffect(() => {
    const gate = gateNow();
    const startTime = getCurrentTime();
    if (gate === 'blocked' || isPhoneBlocked()) {
      // Who isn't signed in can't be called at the number of whoever was here before.
      const { blockedNumber = getAccessToken() ? undefined : '' } = getSession();
      navigation.replace('DeviceBlocked', { ...toBlockedParams(deviceBlock(), blockedNumber), startTime });
    } else if (gate === 'held' || mpinCheckOf() === 'held') {
      const { message } = storedMpinStatus();
      navigation.replace('VerificationScreen', { message, startTime, source: MPIN_SOURCES.VERIFICATION });
    } else if (gate !== 'signedOut' && gate !== 'expired') sessionOperations.setMPINVerified(true);
    // An owner whose sign-in is still under way is checked once it has ended.
  }, []);
  return <ZTLoader loadingText="" />;
};

export default MPinHandler;
