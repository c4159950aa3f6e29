import { type ReactNode, useEffect } from 'react';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch } from '@/core/state/store';
import { emitOrderTrackAccountOrderDetailsScreen } from '@/orders/rules/orderTrackingEmitters';
import type { TourStep } from '@/orders/rules/tourStep';
import { clearOnboardModal, onBoardingModalSlice } from '@/orders/state/onBoardingModalSlice';
import { WalkthroughTooltip } from '@/ui/overlays/WalkthroughTooltip';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TourHintProps {
  step: TourStep;
  text: string;
  placement?: 'above' | 'below';
  /** The part of the screen that the hint explains. */
  children: ReactNode;
}

/** Explains a part of the screen when the tour reaches it. After that, the hint counts as done. */
export const TourHint = ({ step, text, placement, children }: TourHintProps) => {
  const styles = useStyles();
  const isVisible = useSelector(onBoardingModalSlice.selectors.toDisplayModal) === step;
  useEffect(() => {
    if (isVisible) keyValueStore.set(step, 'true');
  }, [isVisible, step]);
  const close = () => {
    dispatch(clearOnboardModal());
    emitOrderTrackAccountOrderDetailsScreen();
  };
  return (
    <WalkthroughTooltip
      isVisible={isVisible}
      placement={placement}
      content={<Text style={styles.words}>{text}</Text>}
      onClose={close}
      testID="order-tour"
    >
      {children}
    </WalkthroughTooltip>
  );
};

const useStyles = createStyles((theme) => ({
  words: { ...Typography.regularText, ...TextSize.text, color: theme.lightBGHigh },
}));
