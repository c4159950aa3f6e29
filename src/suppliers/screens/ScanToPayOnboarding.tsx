import { useRef, useState } from 'react';
import { Animated, ScrollView, Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { ScanToPayMerchant } from '@/contract/records/supplier';
import { QRTypes } from '@/contract/scanner';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { getStoreCreditDetails, isBlockedForNow } from '@/credit/rules/creditStanding';
import { ledraScreenTestIds } from '@/credit/testIds';
import { OnboardingBanner } from '@/scanner/components/suppliers/OnboardingBanner';
import { ScanToPayErrorModal } from '@/scanner/components/suppliers/ScanToPayErrorModal';
import { ScanToPayHeader } from '@/scanner/components/suppliers/ScanToPayHeader';
import { SuppliersList } from '@/scanner/components/suppliers/SuppliersList';
import { Onboarding } from '@/scanner/rules/scanToPayConstants';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { supplierTexts as texts } from '@/suppliers/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadedView } from '@/ui/loaders/LoadedView';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = 'ScanToPayOnboarding';
const { LEDRA_SCAN_TO_PAY, TITLE, TERMS_BOTTOM_SHEET, ERROR_MODAL } = ledraScreenTestIds.SCAN_TO_PAY;
const { SCAN_TO_PAY_ON_BOARDING } = storageKeys;
const { scanQrButton, getStartedButton, ...blocked } = Onboarding.Onboarding;

/** While the owner scrolls this far, the title moves from the page into the header. */
const fadeLength = 48;

/**
 * Explains how to pay by QR code, and lists the suppliers that accept it. Before the first scan, the owner sees the
 * terms.
 */
const ScanToPayOnboarding = ({ navigation }: ScreenProps<'ScanToPayOnboarding'>) => {
  const styles = useStyles();
  const [isOnboarded, setOnboarded] = useState(() => keyValueStore.get(SCAN_TO_PAY_ON_BOARDING) === 'true');
  const [isBlocked, setBlocked] = useState(false);
  const terms = useRef<BottomSheet>(null);
  const [scrolled] = useState(() => new Animated.Value(0));
  const faded = (from: number, to: number) => ({
    opacity: scrolled.interpolate({ inputRange: [0, fadeLength], outputRange: [from, to], extrapolate: 'clamp' }),
  });
  const suppliers = useLoadedRest<readonly ScanToPayMerchant[]>({
    baseURL: envConfig.SCAN_TO_PAY_API_BASE_URL,
    path: restPaths.SCAN_QR.GET_MERCHANTS_LIST,
  });

  const onScanQrCode = () => {
    if (!isOnboarded) {
      closeBottomSheetByRef(terms);
      keyValueStore.set(SCAN_TO_PAY_ON_BOARDING, 'true');
      setOnboarded(true);
    }
    navigation.navigate('UniversalScannerStack', {
      screen: 'ScanQRCode',
      params: { startTime: getCurrentTime(), qrUseCase: QRTypes.SCAN_TO_PAY },
    });
  };
  const onPress = () => {
    if (isBlockedForNow(getStoreCreditDetails())) setBlocked(true);
    else if (isOnboarded) onScanQrCode();
    else showBottomSheetByRef(terms);
  };

  const renderButton = (label: string, press: () => void) => (
    <LargeButton label={label} onPress={press} buttonTestID={`${LEDRA_SCAN_TO_PAY}-${label}`} />
  );
  const title = (
    <Animated.Text style={[styles.title, faded(1, 0)]} accessibilityRole="header" {...getID(LEDRA_SCAN_TO_PAY + TITLE)}>
      {texts.SCAN_TO_PAY_CAPITAL}
    </Animated.Text>
  );

  return (
    <SimpleTemplate screenName={screenName} showHeader={false}>
      <ScanToPayHeader
        renderTitle={() => (
          <Animated.Text
            style={[styles.headerTitle, faded(0, 1)]}
            numberOfLines={1}
            maxFontSizeMultiplier={1}
            aria-hidden
          >
            {texts.SCAN_TO_PAY_CAPITAL}
          </Animated.Text>
        )}
      />
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrolled.setValue(nativeEvent.contentOffset.y)}
      >
        {isOnboarded && title}
        <OnboardingBanner isOnboarded={isOnboarded} leftHeader={() => title} />
        <LoadedView isSmall loaded={suppliers} failedText={texts.SUPPLIERS_NOT_LOADED} style={styles.loading}>
          {(list) => <SuppliersList suppliers={list} isOnboarded={isOnboarded} testID={LEDRA_SCAN_TO_PAY} />}
        </LoadedView>
      </ScrollView>
      <ScreenFoot>{renderButton(isOnboarded ? scanQrButton : getStartedButton, onPress)}</ScreenFoot>
      <ZTBottomSheet ref={terms} maxHeight={190} testID={TERMS_BOTTOM_SHEET}>
        <View style={styles.terms}>
          <Text style={styles.text}>
            {`${texts.BY_TAPPING_SCAN_QR_CODE} `}
            <Text
              style={styles.link}
              accessibilityRole="link"
              onPress={() => {
                closeBottomSheetByRef(terms);
                navigation.navigate('OpenHyperLinkInApp', {
                  urlToNavigate: envConfig.ZENTARO_TERMS,
                  showHeader: true,
                });
              }}
            >
              {appStrings.TERMS_AND_CONDITIONS}
            </Text>
          </Text>
          {renderButton(scanQrButton, onScanQrCode)}
        </View>
      </ZTBottomSheet>
      {isBlocked && (
        <ScanToPayErrorModal
          {...blocked}
          handlePrimaryButton={() => {
            setBlocked(false);
            navigation.navigate('MyLedraStack', { screen: 'MyLedraDashBoard' });
          }}
          handleSecondaryButton={() => setBlocked(false)}
          testID={ERROR_MODAL}
        />
      )}
    </SimpleTemplate>
  );
};

export default ScanToPayOnboarding;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  title: { ...Typography.boldText, ...TextSize.page, paddingHorizontal: 24, color: theme.textHigh },
  headerTitle: { ...Typography.boldText, ...TextSize.header, flex: 1, color: theme.textHigh },
  loading: { paddingTop: 24, paddingHorizontal: 14 },
  terms: { gap: 20, paddingTop: 20, paddingHorizontal: 14 },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
  link: { ...Typography.boldText, ...TextSize.lead, color: theme.textPrimary },
}));
