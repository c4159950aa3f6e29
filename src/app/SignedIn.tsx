import { Activity } from 'react';
import { useAuthContext } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { MPinRootStack } from './navigation/MPinRootStack';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStack } from './PrivateStack';
import { useFlags } from './start/useFlags';
import { useMpinCheck } from './start/useMpinCheck';

/** The signed-in app, or what comes before it on a phone that has to prove its owner. Asks for all that it waits for at once. */
export const SignedIn = ({ isShown }: { isShown: boolean }) => {
  const { mPinVerified } = useAuthContext();
  const { decision, askAgain } = useMpinCheck();
  // Unseen, it belongs to a session of an earlier run, whose flags are known.
  const flags = useFlags({ areStoredGood: !isShown });

  if (mPinVerified || decision === 'passed' || !envConfig.IS_MPIN_ALLOWED) {
    return <PrivateStack isShown={isShown} flags={flags} />;
  }
  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      {decision === 'required' && <MPinRootStack />}
      {decision === 'open' && <ScreenWaiting />}
      {decision === 'unknown' && <ScreenLoadFailed onTryAgain={askAgain} />}
    </Activity>
  );
};
