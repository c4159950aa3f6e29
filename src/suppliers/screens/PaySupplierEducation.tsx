import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { QRTypes } from '@/contract/scanner';
import type { ScreenProps } from '@/core/feature';
import { goBack, navigate } from '@/core/navigation';
import { PayOutbound } from '@/scanner/rules/scanToPayConstants';
import { scanToPayTestIds } from '@/scanner/testIds';
import { EducationFrame } from '@/suppliers/components/EducationFrame';
import { Steps } from '@/suppliers/components/Steps';
import { supplierTexts as texts } from '@/suppliers/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const screenName = 'PaySupplierEducation';
const testIds = scanToPayTestIds.EDUCATION;

const steps = [
  { id: 1, image: illustrationNames.PHOTO_QR, instruction: texts.EDUCATION_SCAN },
  { id: 2, image: illustrationNames.CASH, instruction: texts.EDUCATION_AMOUNT },
  { id: 3, image: illustrationNames.PAYMENTS, instruction: texts.EDUCATION_WAY },
];

/** Explains how to pay suppliers by QR code. */
const PaySupplierEducation = (_: ScreenProps<'PaySupplierEducation'>) => {
  const onContinue = () => {
    const button_name = `${screenName}_${ButtonNames.CONTINUE.toLowerCase()}`;
    click_button({ parameters: { current_screen_name: screenName, button_name } });
    goBack();
    // If the scanner is already open, `navigate` returns to it.
    navigate('UniversalScannerStack', {
      screen: 'ScanQRCode',
      params: { startTime: getCurrentTime(), qrUseCase: QRTypes.LEDRA_OUTBOUND },
    });
  };
  return (
    <EducationFrame
      screenName={screenName}
      title={texts.EDUCATION_TITLE}
      testIds={testIds}
      onContinue={onContinue}
      gradient={PayOutbound.PaySupplierEducation.linearGradient.colors}
    >
      <Steps steps={steps} testID={testIds.INSTRUCTION} />
    </EducationFrame>
  );
};

export default PaySupplierEducation;
