import { Text, View } from 'react-native';
import { texts } from '@/messages/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const NoMessagesView = () => {
  const styles = useStyles();
  return (
    <View style={styles.view}>
      <ZTIcons icon={illustrationNames.NO_RESULT} />
      <Text style={styles.title}>{texts.NO_MESSAGES_YET}</Text>
      <Text style={styles.text}>{texts.ABANGAN_ANG_AMING_UPDATES}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  view: { alignItems: 'center', paddingTop: 64, paddingHorizontal: 24 },
  title: { ...Typography.boldText, ...TextSize.title, marginTop: 20, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.lead, maxWidth: 300, textAlign: 'center', color: theme.textMid },
}));
