import { Activity } from 'react';
import { OtherAccountButton } from '@/auth/components/OtherAccountButton';
import { useGate } from '@/core/session';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { MPinRootStack } from './navigation/MPinRootStack';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStack } from './PrivateStack';
import { useFlags } from './start/useFlags';
import { useMpinCheck } from './start/useMpinCheck';

/** Shows the signed-in app. An owner who still has to enter the MPIN sees the MPIN screens first. */
export const SignedIn = ({ isShown }: { isShown: boolean }) => {
  const gate = useGate();
  const { askAgain } = useMpinCheck();
  // Use the stored flags only while the splash screen is shown. After that, another owner may have signed in, and the
  // stored flags may not be right for that owner.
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
