import { Text, TouchableOpacity, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const goToServices = () => navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });

/** For stores to which stock can't be delivered: the way to what they can sell. */
const EserveUnserviceableScreen = () => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <SimpleTemplate showHeader={false} backgroundColor={theme.surface}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={appStrings.CLOSE}
        hitSlop={10}
        style={styles.close}
        onPress={goToServices}
      >
        <FAIcon icon={iconNames.XMARK} size={25} color={theme.textMid} />
      </TouchableOpacity>
      <View style={styles.content}>
        <ZTIcons icon={illustrationNames.NO_RESULT} />
        <Text style={styles.title}>{appStrings.ESERVE_UNSERVICEABLE_TITLE}</Text>
        <Text style={styles.subtitle}>{appStrings.ESERVE_UNSERVICEABLE_SUBTITLE}</Text>
        <LargeButton
          label={appStrings.BACK_TO_HOME}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={theme.colorBGTextHigh} />}
          buttonStyles={styles.button}
          onPress={goToServices}
        />
      </View>
    </SimpleTemplate>
  );
};

export default EserveUnserviceableScreen;

const useStyles = createStyles((theme) => ({
  close: { position: 'absolute', top: 15, left: 15, zIndex: 1 },
  content: { alignItems: 'center', gap: 8, paddingTop: 100, paddingHorizontal: 24 },
  title: {
    ...Typography.boldText,
    marginTop: 16,
    fontSize: 20,
    lineHeight: 32,
    textAlign: 'center',
    color: theme.textHigh,
  },
  subtitle: { ...Typography.regularText, fontSize: 13, lineHeight: 22, textAlign: 'center', color: theme.textMid },
  button: { alignSelf: 'stretch', marginTop: 16 },
}));
