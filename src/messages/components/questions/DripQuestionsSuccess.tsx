import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

export const DripQuestionsSuccess = ({ successMessage = '' }: { successMessage?: string }) => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.box} accessibilityLiveRegion="polite">
      <FAIcon icon={iconNames.CIRCLE_CHECK} size={30} color={theme.positiveText} />
      <Text style={styles.text}>{successMessage}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  box: { alignItems: 'center', justifyContent: 'center', gap: 10, minHeight: 150, padding: 14 },
  text: { ...Typography.boldText, fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.textHigh },
}));
