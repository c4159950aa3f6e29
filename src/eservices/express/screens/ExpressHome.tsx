import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { start_padala_transaction, view_express_packages } from '@/analytics/events/eservices';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { hotlineNumber } from '@/core/hotline';
import { invokeDialer } from '@/core/invokeDialer';
import { nativeBridge, replaceHostScreens } from '@/core/nativeBridge';
import { ExpressItem } from '@/eservices/express/components/ExpressItem';
import { parcelServices } from '@/eservices/express/rules/parcelServices';
import { expressTexts as texts } from '@/eservices/express/texts';
import { billsActivatedSlice } from '@/eservices/state/billsActivatedSlice';
import { ledraEntryConstants } from '@/home/rules/ledraEntryConstants';
import { LocationBanners } from '@/marketing/components/banners/LocationBanners';
import { requestOnePermission } from '@/services/permissions';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { WalletDetails } from '@/wallet/components/WalletDetails';

const screenName = screenNames.ExpressHomeScreenActivity;
const parameters = { current_screen_name: screenName };
const bannerPlaces = [ledraEntryConstants.SERVICES_ITEMS_ACTIVITY, screenName];

/** Opens the parcel screens of the host app. A build without a host app shows the hotline. */
const ExpressHome = ({ route }: ScreenProps<'ExpressHome'>) => {
  const styles = useStyles();
  const { serviceData } = route.params;
  const services = parcelServices(serviceData?.data);
  const ledraReplacementText = useSelector(billsActivatedSlice.selectors.activationStatusMessage);
  const [isByHotline, setByHotline] = useState(false);
  useEffect(() => {
    const tell = () => setByHotline(true);
    replaceHostScreens({
      nativeExpressNavigateToPUDODashboardActivity: tell,
      nativeExpressNavigateToSelectPartnerActivity: tell,
      nativeNavigateToPUDOScanningActivity: tell,
    });
  }, []);

  const service = { data: JSON.stringify(serviceData) };
  const viewPackages = () => {
    view_express_packages({ parameters });
    nativeBridge.nativeExpressNavigateToPUDODashboardActivity(service);
  };
  const send = () => {
    start_padala_transaction({ parameters });
    nativeBridge.nativeExpressNavigateToSelectPartnerActivity(service);
  };
  const receive = async () => {
    const permission = await requestOnePermission({ android: 'CAMERA', ios: 'CAMERA' });
    if (permission === 'granted') nativeBridge.nativeNavigateToPUDOScanningActivity(service);
    else Toast({ message: texts.ACCEPT_REQUIRED_PERMISSIONS });
  };
  const { viewPackagesVisibility, expressVisibility, pudoVisibility } = services;
  return (
    <SimpleTemplate
      headerTitle={texts.HEADING}
      // Without `serviceData`, this screen is a tab, so there is nothing to go back to.
      showBackButton={serviceData !== undefined}
      showCartButton={false}
      screenName={screenName}
      testID="express"
    >
      <WalletDetails
        screenName={screenName}
        ledraButtonData={{ ledraReplacementText, displayVudarurLimit: false }}
        walletId="express"
      />
      <ScrollView contentContainerStyle={styles.content}>
        <LocationBanners screenName={screenName} screenNamesForBanner={bannerPlaces} />
        {viewPackagesVisibility && (
          <View style={styles.packages}>
            <LargeButton
              isPlain
              label={texts.VIEW_PACKAGES}
              onPress={viewPackages}
              iconComponent={<FAIcon icon={iconNames.BOXES_STACKED} size={20} color={styles.mark.color} />}
              buttonStyles={styles.outline}
              buttonTestID="express-packages-btn"
            />
          </View>
        )}
        <Text style={styles.title} accessibilityRole="header">
          {texts.TITLE}
        </Text>
        {expressVisibility && (
          <ExpressItem
            icon={iconNames.TRUCK_FAST}
            expressName={texts.SEND_PACKAGES}
            expressSummary={texts.SEND_PACKAGES_TEXT}
            handleExpress={send}
            testID="express-send"
          />
        )}
        <Separator isVisible={expressVisibility && pudoVisibility} marginRight={14} />
        {pudoVisibility && (
          <ExpressItem
            icon={iconNames.BOX}
            expressName={texts.RECEIVE_PACKAGES}
            expressSummary={texts.RECEIVE_PACKAGES_TEXT}
            handleExpress={receive}
            testID="express-receive"
          />
        )}
        {Object.values(services).includes(true) ? null : (
          <Text style={styles.none}>{serviceData ? texts.NOT_OFFERED : texts.BY_HOTLINE_TEXT(hotlineNumber)}</Text>
        )}
      </ScrollView>
      <Dialog
        isDark
        isVisible={isByHotline}
        onCloseModal={() => setByHotline(false)}
        picture={<ZTIcons icon={illustrationNames.INTERACT_AGENTS} />}
        title={texts.BY_HOTLINE}
        message={texts.BY_HOTLINE_TEXT(hotlineNumber)}
        primary={{ label: texts.CALL, onPress: () => invokeDialer(hotlineNumber) }}
        secondary={{ label: appStrings.CLOSE, onPress: () => setByHotline(false) }}
      />
    </SimpleTemplate>
  );
};

export default ExpressHome;

const useStyles = createStyles((theme) => ({
  content: { paddingTop: 12, paddingBottom: 24 },
  packages: { paddingHorizontal: 14, paddingVertical: 8 },
  outline: { borderWidth: 1, borderColor: theme.primaryBase },
  mark: { color: theme.primaryBase },
  title: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 14,
    color: theme.textHigh,
  },
  none: { ...Typography.regularText, ...TextSize.text, paddingHorizontal: 14, color: theme.textMid },
}));
