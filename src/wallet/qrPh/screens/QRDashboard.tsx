import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { CTAButtons } from '@/wallet/qrPh/components/CTAButtons';
import { NeedHelpSheet } from '@/wallet/qrPh/components/NeedHelpSheet';
import { openQrPayments } from '@/wallet/qrPh/components/openQrPayments';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { StepsContainer } from '@/wallet/qrPh/components/StepsContainer';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { sectionTexts } from '@/wallet/sectionTexts';

const screenName = screenNames.AcceptQRPayments.QRDashboard;
const steps = [texts.READY_1, texts.READY_2, texts.READY_3].map((content, index) => ({ id: index + 1, content }));

/** Tells the owner that the printed QR code is confirmed. Customers can now pay by it. */
const QRDashboard = () => {
  const sheet = useRef<BottomSheet>(null);
  return (
    <QrPhFrame screenName={screenName} headerTitle={sectionTexts.MY_QRPH}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading picture={<ZTIcons icon={illustrationNames.SUCCESS} />} title={texts.READY_TITLE} />
        <View style={styles.steps}>
          <StepsContainer steps={steps} stepsTitle={texts.READY_STEPS} />
        </View>
      </ScrollView>
      <CTAButtons
        primaryButtonText={texts.SEE_WHO_HAS_PAID}
        onPrimaryButtonPress={() => openQrPayments(screenName)}
        secondaryButtonText={texts.REPORT_AN_ISSUE}
        onSecondaryButtonPress={() => showBottomSheetByRef(sheet)}
        testID="qrph-dashboard"
      />
      <NeedHelpSheet sheetRef={sheet} screenName={screenName} />
    </QrPhFrame>
  );
};

export default QRDashboard;

const styles = { content: { flexGrow: 1, justifyContent: 'center', padding: 14 }, steps: { marginTop: 24 } } as const;
