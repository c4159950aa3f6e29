import { Activity } from 'react';
import { OtherAccountButton } from '@/auth/components/OtherAccountButton';
import { useGate } from '@/core/session';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { MPinRootStack } from './navigation/MPinRootStack';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStack } from './PrivateStack';
import { useFlags } from './start/useFlags';
import { useMpinCheck } from './start/useMpinCheck';

/**
 * Shows the signed-in app. If the owner still has to enter the MPIN, shows the screens for the MPIN first. All requests
 * that the app waits for are sent at the same time.
 */
export const SignedIn = ({ isShown }: { isShown: boolean }) => {
  const gate = useGate();
  const { askAgain } = useMpinCheck();
  // If the app is still hidden, the owner signed in during an earlier run. That run has stored the flags on the phone.
  const flags = useFlags({ areStoredGood: !isShown });

  if (gate === 'introduction' || gate === 'questions' || gate === 'open') {
    return <PrivateStack isShown={isShown} flags={flags} gate={gate} />;
  }
  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      {gate === 'held' && <MPinRootStack />}
      {gate === 'asking' && <ScreenWaiting />}
      {gate === 'unknown' && (
        <ScreenLoadFailed onTryAgain={askAgain}>
          <OtherAccountButton testID="unknown-other-account-btn" />
        </ScreenLoadFailed>
      )}
    </Activity>
  );
};
