import { Text, View } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** What a whole screen asks for. */
export const ScreenTitle = ({ title, text }: { title: string; text: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { gap: 4, paddingTop: 8, paddingBottom: 16 },
  title: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 22, color: theme.textMid },
}));
