import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { PartlyColoredText } from '@/checkout/components/summary/PartlyColoredText';
import { VoucherSource } from '@/contract/promotions';
import { ProgressBar } from '@/rewards/components/ProgressBar';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

interface ProgressBarDetailProps {
  /** From 0 to 1. */
  progress: number;
  mainText?: string;
  subText?: string;
  leftIcon?: string;
  rightIcon?: string;
  showProgressBar?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  mainTextStyles?: StyleProp<TextStyle>;
  subTextStyles?: StyleProp<TextStyle>;
}

/** A bar that shows how close a cart is to an amount, with a text about what is missing. */
export const ProgressBarDetail = ({
  progress,
  mainText,
  subText,
  leftIcon,
  rightIcon,
  showProgressBar = true,
  containerStyles,
  mainTextStyles,
  subTextStyles,
}: ProgressBarDetailProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.detail, containerStyles]}>
      <View style={styles.line}>
        {leftIcon && <FAIcon icon={leftIcon} size={20} color={styles.icon.color} />}
        <PartlyColoredText
          mainText={mainText}
          subText={subText}
          mainTextStyles={mainTextStyles}
          subTextStyles={subTextStyles}
        />
      </View>
      {showProgressBar && (
        <View style={styles.line}>
          <View style={styles.bar}>
            <ProgressBar source={VoucherSource.DETAILS} progressPercentage={progress * 100} showRemaining={false} />
          </View>
          {rightIcon && <FAIcon icon={rightIcon} size={20} color={styles.icon.color} />}
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  detail: { gap: 6 },
  line: { ...Containers.rowStartCenter, gap: 10 },
  bar: { flex: 1 },
  icon: { color: theme.textMid },
}));
