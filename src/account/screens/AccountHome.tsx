import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Options } from '@/account/components/options/Options';
import { TierGradient } from '@/account/components/tier/TierGradient';
import { callTTIEvent } from '@/analytics/timing';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';

const screenName = screenNames.AccountActivity;

const AccountHome = ({ route }: ScreenProps<'AccountHome'>) => {
  const { ttiTimeStart } = route.params;
  const { top } = useSafeAreaInsets();
  useScreenFocusLogger({ screenName });
  useEffect(() => {
    if (ttiTimeStart) callTTIEvent({ startTime: ttiTimeStart, current_screen_name: screenName });
  }, [ttiTimeStart]);
  return (
    <ScreenFrame style={styles.frame} testID="account-header">
      {/* The header's colours also fill the space behind the phone's status bar. */}
      <TierGradient style={{ height: top }} />
      <Options />
    </ScreenFrame>
  );
};

export default AccountHome;

const styles = { frame: { paddingTop: 0 } } as const;
