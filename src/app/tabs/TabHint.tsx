import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { WalkthroughTooltip } from '@/ui/overlays/WalkthroughTooltip';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const useStyles = createStyles((theme) => ({
  place: { flex: 1 },
  words: { ...Typography.regularText, ...TextSize.row, color: theme.lightBGHigh },
}));

interface TabHintProps {
  text: string;
  onClose: () => void;
  /** The tab that the hint explains. */
  children: ReactNode;
}

/** Explains a tab in a bubble over the bar. */
export const TabHint = ({ text, onClose, children }: TabHintProps) => {
  const styles = useStyles();
  return (
    <View style={styles.place}>
      <WalkthroughTooltip
        isVisible
        placement="above"
        content={<Text style={styles.words}>{text}</Text>}
        onClose={onClose}
      >
        {children}
      </WalkthroughTooltip>
    </View>
  );
};
