import { memo } from 'react';
import { texts } from '@/rewards/wheel/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The ways on from a result. */
export interface WaysOn {
  /** The prize leads on to the rider's top-up, which the order has offered. */
  hasTopUp: boolean;
  /** Another wheel waits. */
  shouldSpinAgain: boolean;
  onStepReset: () => void;
  /** Closes the wheel, and goes on to the top-up or where the link leads. */
  leave: (link?: string) => void;
  /** Closes it for the other deals. */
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
