import { memo } from 'react';
import { texts } from '@/rewards/wheel/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The next steps that the owner can choose after a spin. */
export interface WaysOn {
  /** True if the owner can top up coins after the spin, by giving cash to the rider who brings the order. */
  hasTopUp: boolean;
  /** True if the owner has another wheel to spin. */
  shouldSpinAgain: boolean;
  onStepReset: () => void;
  /** Closes the wheel. If `hasTopUp` is true, the owner can then top up coins. Otherwise, the link opens. */
  leave: (link?: string) => void;
  /** Closes the wheel and opens the list of deals. */
  openDeals: () => void;
  runClickButtonEvent: (label: string) => void;
}

interface RedirectButtonsProps extends WaysOn {
  cta1label?: string;
  onPress: () => void;
  hasError?: boolean;
}

export const RedirectButtons = memo(
  ({
    cta1label,
    onPress,
    hasError = false,
    hasTopUp,
    shouldSpinAgain,
    onStepReset,
    leave,
    openDeals,
    runClickButtonEvent,
  }: RedirectButtonsProps) => {
    const styles = useStyles();
    const topUp = hasTopUp && texts.PROCEED_TO_TOP_UP;
    const first = hasError ? texts.SPIN_AGAIN : topUp || cta1label || texts.KEEP_ORDERING;
    const second = topUp || (shouldSpinAgain ? `${texts.SPIN_AGAIN}!` : texts.GET_OTHER_SUPER_DEALS);
    const pressSecond = () => {
      if (shouldSpinAgain) onStepReset();
      else if (hasTopUp) leave();
      else openDeals();
      runClickButtonEvent(second);
    };
    return (
      <>
        <LargeButton
          label={first}
          onPress={() => {
            onPress();
            runClickButtonEvent(first);
          }}
          buttonStyles={styles.button}
          textStyles={styles.label}
          buttonTestID="wheel-main-btn"
        />
        {(hasError || !hasTopUp) && (
          <LargeButton
            isPlain
            label={second}
            onPress={pressSecond}
            textStyles={styles.link}
            buttonTestID="wheel-second-btn"
          />
        )}
      </>
    );
  },
);

const useStyles = createStyles((theme) => ({
  button: { alignSelf: 'stretch', backgroundColor: theme.colorBGTextHigh },
  label: { color: theme.niagara },
  link: { ...Typography.semiBoldText, fontSize: 15, color: theme.colorBGTextHigh, textDecorationLine: 'underline' },
}));
