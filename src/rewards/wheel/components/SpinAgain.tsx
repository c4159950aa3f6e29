import { memo } from 'react';
import { Text, View } from 'react-native';
import type { WonReward } from '@/rewards/wheel/requests/turnMission';
import { texts } from '@/rewards/wheel/texts';
import { ZTImage } from '@/ui/components/ZTImage';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { RedirectButtons, type WaysOn } from './RedirectButtons';
import { useResultStyles } from './resultStyles';

/** Shown if the wheel has stopped at a slice without a prize. If `reward` is missing, the spin has failed. */
export const SpinAgain = memo(({ reward, refusal, ...ways }: WaysOn & { reward?: WonReward; refusal?: string }) => {
  const styles = useResultStyles();
  const hasError = !reward;
  return (
    <View style={styles.result}>
      <Text style={styles.title} accessibilityRole="header">
        {hasError ? texts.ULITIN_ANG_SPIN : texts.SUBUKAN_MULI_SA_SUSUNOD}
      </Text>
      {reward?.image ? (
        <ZTImage source={{ uri: reward.image }} customStyles={{ width: 150, height: 150 }} />
      ) : (
        <ZTIcons icon={hasError ? illustrationNames.FAILED : illustrationNames.PENDING} />
      )}
      <Text style={styles.text} numberOfLines={4}>
        {hasError ? refusal || texts.PAKI_SPIN_MULI : texts.GAMITIN_LANG_NG_GAMITIN}
      </Text>
      <RedirectButtons
        {...ways}
        shouldSpinAgain={!hasError && ways.shouldSpinAgain}
        cta1label={reward?.buttonLabel}
        onPress={hasError ? ways.onStepReset : () => ways.leave(reward.redirect)}
        hasError={hasError}
      />
    </View>
  );
});
