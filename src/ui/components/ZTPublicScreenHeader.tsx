import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ZTPublicScreenHeaderProps {
  title?: string;
  subtitle?: ReactNode;
  titleStyles?: StyleProp<TextStyle>;
  subtitleStyles?: StyleProp<TextStyle>;
  customContainer?: StyleProp<ViewStyle>;
  testID?: string;
}

const { TITLE_CONTAINER, TITLE, SUB_TITLE } = testIdSuffixes.ZT_PUBLIC_SCREEN_HEADER;

/** The large title at the top of a screen, and the line under it. */
export const ZTPublicScreenHeader = ({
  title = '',
  subtitle = '',
  titleStyles,
  subtitleStyles,
  customContainer,
  testID = '',
}: ZTPublicScreenHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={customContainer} {...getID(testID + TITLE_CONTAINER)}>
      <Text style={[styles.title, titleStyles]} accessibilityRole="header" {...getID(testID + TITLE)}>
        {title}
      </Text>
      <Text style={[styles.subtitle, subtitleStyles]} {...getID(testID + SUB_TITLE)}>
        {subtitle}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.text, paddingTop: 4, color: theme.textMid },
}));
