import { Text, View } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SignUpHeaderProps {
  title: string;
  description: string;
  description2?: string;
}

export const SignUpHeader = ({ title, description, description2 = '' }: SignUpHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      {description2 ? <Text style={styles.description}>{description2}</Text> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { paddingBottom: 20, gap: 4 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
}));
