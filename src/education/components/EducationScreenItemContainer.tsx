import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface EducationScreenItemContainerProps {
  title?: string;
  testID?: string;
  children: ReactNode;
}

export const EducationScreenItemContainer = ({ title, testID, children }: EducationScreenItemContainerProps) => {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {title ? (
        <Text style={styles.title} accessibilityRole="header" {...getID(testID)}>
          {title}
        </Text>
      ) : null}
      <View style={styles.content}>{children}</View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  column: { gap: 16 },
  title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.primaryText },
  content: { gap: 8 },
}));
