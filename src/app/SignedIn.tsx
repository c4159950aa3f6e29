import { Activity } from 'react';
import { OtherAccountButton } from '@/auth/components/OtherAccountButton';
import { useGate } from '@/core/session';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { MPinRootStack } from './navigation/MPinRootStack';
import { ScreenWaiting } from './navigation/ScreenWaiting';
import { PrivateStack } from './PrivateStack';
import { useFlags } from './start/useFlags';
import { useMpinCheck } from './start/useMpinCheck';

/** The signed-in app, or what comes before it on a phone that has to prove its owner. Asks for all that it waits for at once. */
export const SignedIn = ({ isShown }: { isShown: boolean }) => {
  const gate = useGate();
  const { askAgain } = useMpinCheck();
  // Unseen, it belongs to a session of an earlier run, whose flags are known.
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
