import { Text, View } from 'react-native';
import type { WheelMeta } from '@/rewards/rules/missionTests';
import type { RewardOption } from '@/rewards/wheel/rules/wheel';
import { texts } from '@/rewards/wheel/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Wheel } from './Wheel';

interface SpinnerProps {
  rewardOptions: readonly RewardOption[];
  meta: Partial<WheelMeta>;
  wheelSize: number;
  prizeIndex?: number;
  isFinished: boolean;
  /** True while the app is asking for the prize or the wheel is turning. */
  isSpinning: boolean;
  /** Runs when the owner presses the button to spin. If it is missing, there is no button. */
  onSpinTheWheel?: () => void;
}

/** The prize wheel, before and during a spin. */
export const Spinner = ({ meta, wheelSize, isSpinning, onSpinTheWheel, ...wheel }: SpinnerProps) => {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <View style={styles.words}>
        <Text style={styles.title} numberOfLines={2} accessibilityRole="header">
          {meta.spin_popup_header || texts.KORVEL_ROLETA}
        </Text>
        <Text style={styles.text}>{meta.spin_popup_subheader || texts.MAY_IBAT_IBANG_PREMYO}</Text>
      </View>
      <Wheel {...wheel} wheelSize={wheelSize} color={meta.wheel_color_border} />
      {onSpinTheWheel ? (
        <ZTButton
          label={texts.SPIN}
          onPress={onSpinTheWheel}
          isDisabled={isSpinning}
          buttonStyles={[styles.button, { width: wheelSize }, isSpinning && styles.busy]}
          textStyles={[styles.label, isSpinning && styles.busyLabel]}
          buttonTestID="spin-btn"
        />
      ) : (
        <View style={styles.space} />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  step: { alignItems: 'center', gap: 20 },
  words: { alignItems: 'center', gap: 4, paddingHorizontal: 56 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.colorBGTextHigh },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    borderRadius: 10,
    backgroundColor: theme.colorBGTextHigh,
  },
  label: { ...Typography.boldText, fontSize: 16, lineHeight: 24, color: theme.niagara },
  busy: { opacity: 1, backgroundColor: theme.inputPlaceholder },
  busyLabel: { color: theme.colorBGTextHigh },
  space: { height: 60 },
}));
