import { iconNames } from '@/contract/names/iconNames';
import type { ScreenProps } from '@/core/feature';
import { CTAButtons } from '@/wallet/qrPh/components/CTAButtons';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { TopUpGuide } from '@/wallet/qrPh/components/TopUpGuide';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { sectionTexts } from '@/wallet/sectionTexts';

/** Explains how to top up by the store's own QR code. Its button opens that code. */
const QRPHTopUpOnboarding = ({ navigation }: ScreenProps<'QRPHTopUpOnboarding'>) => (
  <QrPhFrame headerTitle={sectionTexts.QRPH} hasHelp={false}>
    <TopUpGuide icons={['download', iconNames.MOBILE, 'wallet']} shownApps={9} />
    <CTAButtons
      primaryButtonText={texts.SHOW_MY_CODE}
      onPrimaryButtonPress={() => navigation.navigate('QRPHCodeActivity', { refNo: '' })}
      testID="qrph-top-up"
    />
  </QrPhFrame>
);

export default QRPHTopUpOnboarding;
