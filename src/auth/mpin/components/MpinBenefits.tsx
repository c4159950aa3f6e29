import { Text, View } from 'react-native';
import { REMIND_MPIN_SETUP_BOTTOMSHEET_DATA } from '@/auth/mpin/rules/mpinSetupTexts';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CheckInfo } from './CheckInfo';

const { title, subDetails } = REMIND_MPIN_SETUP_BOTTOMSHEET_DATA;

export const MpinBenefits = () => {
  const styles = useStyles();
  return (
    <>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.details}>
        {subDetails.map((detail) => (
          <CheckInfo key={detail} label={detail} />
        ))}
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
  details: { gap: 12, alignSelf: 'center', paddingVertical: 20 },
}));
