import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Ld2Awareness.NoSupplierFound;
const { BACK_TO_HOME } = appStrings;

/** Shown to an owner whose supplier can't be paid by QR code. */
const NoSupplierFound = ({ navigation }: ScreenProps<'NoSupplierFound'>) => {
  const styles = useStyles();
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false} iconName={iconNames.CHEVRON_LEFT}>
      <View style={styles.page}>
        <ZTIcons icon={illustrationNames.INFO} />
        <Text style={styles.title}>{texts.ANTAYIN_ANG_AMING}</Text>
      </View>
      <ScreenFoot>
        <LargeButton
          label={BACK_TO_HOME}
          onPress={() => {
            click_button({ parameters: { current_screen_name: screenName, buttonName: BACK_TO_HOME } });
            navigation.navigate('App');
          }}
          buttonTestID={awarenessTestIds.NO_SUPPLIER_FOUND.BACK_TO_HOME}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default NoSupplierFound;

const useStyles = createStyles((theme) => ({
  page: { ...Containers.columnCenterCenter, flex: 1, gap: 20, paddingHorizontal: 32 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
}));
