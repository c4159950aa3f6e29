import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SectionProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
}

/** A block of a page that explains a product. The block is as wide as the screen. */
export const Section = ({ title, titleStyle, style, testID, children }: SectionProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.section, style]} {...getID(testID)}>
      {title ? (
        <Text style={[styles.title, titleStyle]} accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      {children}
    </View>
  );
};

interface PointTextProps {
  label?: string;
  description?: string;
  /** Puts the description on the same line as the label. */
  isInline?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

export const PointText = ({ label, description, isInline = false, style, testID }: PointTextProps) => {
  const styles = useStyles();
  const about = (
    <Text style={styles.description} {...getID(`${testID}-description`)}>
      {description}
    </Text>
  );
  return (
    <View style={style}>
      {label ? (
        <Text style={styles.label} {...getID(`${testID}-label`)}>
          {label}
          {isInline ? <> {about}</> : null}
        </Text>
      ) : null}
      {description && !(isInline && label) ? about : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { gap: 12, paddingHorizontal: 14, paddingVertical: 20, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  label: { ...Typography.titleText, lineHeight: 20, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
