import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { PageHeading } from '@/ui/components/PageHeading';
import { IconWithWord } from '@/ui/header/IconWithWord';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const goToServices = () => navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false } });

/** The screen for stores that can't get stock delivered. It leads to the services that these stores can sell. */
const EserveUnserviceableScreen = () => {
  const theme = useTheme();
  return (
    <SimpleTemplate showHeader={false} backgroundColor={theme.surface}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={appStrings.CLOSE}
        style={styles.close}
        onPress={goToServices}
      >
        <IconWithWord icon={iconNames.XMARK} word={appStrings.CLOSE} color={theme.primaryBase} />
      </TouchableOpacity>
      <View style={styles.content}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.NO_RESULT} />}
          title={appStrings.ESERVE_UNSERVICEABLE_TITLE}
          text={appStrings.ESERVE_UNSERVICEABLE_SUBTITLE}
        />
        <LargeButton
          label={appStrings.BACK_TO_HOME}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={theme.colorBGTextHigh} />}
          onPress={goToServices}
        />
      </View>
    </SimpleTemplate>
  );
};

export default EserveUnserviceableScreen;

const styles = {
  close: { position: 'absolute', top: 6, left: 0, zIndex: 1, width: 56 },
  content: { gap: 24, paddingTop: 100, paddingHorizontal: 14 },
} as const;
