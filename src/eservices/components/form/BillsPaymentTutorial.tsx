import { Text } from 'react-native';
import { WalkthroughTooltip, type WalkthroughTooltipProps } from '@/ui/overlays/WalkthroughTooltip';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface BillsPaymentTutorialProps extends Omit<WalkthroughTooltipProps, 'isVisible' | 'content' | 'onClose'> {
  text: string;
  showToolTip: boolean;
  onToolTipClose: () => void;
}

/** Explains one part of a bill's form. */
export const BillsPaymentTutorial = ({ text, showToolTip, onToolTipClose, ...others }: BillsPaymentTutorialProps) => {
  const styles = useStyles();
  return (
    <WalkthroughTooltip
      isVisible={showToolTip}
      onClose={onToolTipClose}
      placement="above"
      bubbleStyle={styles.bubble}
      {...others}
      content={<Text style={styles.text}>{text}</Text>}
    />
  );
};

const useStyles = createStyles((theme) => ({
  bubble: { maxWidth: 284, minHeight: 72, justifyContent: 'center' },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.lightBGHigh },
}));
