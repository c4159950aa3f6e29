import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SukiSheetContentProps {
  picture?: ReactNode;
  title: string;
  text?: string;
  children?: ReactNode;
  primary: ZTButtonProps;
  secondary?: ZTButtonProps;
}

/** The text and buttons of a sheet in the customer book. */
export const SukiSheetContent = ({ picture, title, text, children, primary, secondary }: SukiSheetContentProps) => {
  const styles = useStyles();
  return (
    <View style={styles.content}>
      <View style={styles.words}>
        {picture}
        {/* The title can contain a customer's name. */}
        <Text style={styles.title} accessibilityRole="header" {...getFullStoryClass()}>
          {title}
        </Text>
        {text ? <Text style={styles.text}>{text}</Text> : null}
        {children}
      </View>
      <View>
        <LargeButton {...primary} />
        {secondary && <LargeButton isPlain {...secondary} />}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  content: { flex: 1, justifyContent: 'space-between', paddingTop: 12, paddingBottom: 12, paddingHorizontal: 14 },
  words: { alignItems: 'center', gap: 8 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 26, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
