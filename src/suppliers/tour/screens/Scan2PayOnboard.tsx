import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { TextWithQRPh } from '@/suppliers/tour/components/TextWithQRPh';
import { TourPicture } from '@/suppliers/tour/components/TourPicture';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Ld2Awareness.Scan2PayOnBoarding;

/** Explains the advantages of paying suppliers by QR code. */
const Scan2PayOnboard = ({ navigation }: ScreenProps<'Scan2PayOnboard'>) => {
  const styles = useStyles();
  const feature = (icon: ReactNode, text: ReactNode) => (
    <View style={styles.feature}>
      <View style={styles.icon}>{icon}</View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false}>
      <View style={styles.page}>
        <TourPicture name="shop" foot={90} />
        <View style={styles.card}>
          {feature(<ZTIcons icon={illustrationNames.LEDRA_ICON} width={32} height={32} />, texts.PROCESSING_FEE_DESC)}
          {feature(
            <FAIcon icon={iconNames.QR_CODE} size={28} color={styles.sign.color} />,
            <TextWithQRPh before={texts.HANAPIN_LANG_DESC} after={texts.LOGO_AT} />,
          )}
        </View>
      </View>
      <ScreenFoot>
        <LargeButton
          label={texts.VIEW_SUPPLIERS_LIST}
          onPress={() => {
            const parameters = { current_screen_name: screenName, button_name: texts.VIEW_SUPPLIERS_LIST };
            click_button({ parameters });
            navigation.navigate('PreferredSuppliers');
          }}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />}
          buttonTestID={awarenessTestIds.SCAN2_PAY_ONBOARD.VIEW_SUPPLIERS_LIST_BTN}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default Scan2PayOnboard;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  card: { gap: 12, width: '85%', marginBottom: 16, padding: 12, borderRadius: 12, backgroundColor: theme.surface },
  feature: { ...Containers.rowStartCenter, gap: 12 },
  icon: {
    ...Containers.columnCenterCenter,
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: theme.iconLightBG,
  },
  sign: { color: theme.lightBGHighlight },
  text: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textHigh },
  onButton: { color: theme.colorBGTextHigh },
}));
