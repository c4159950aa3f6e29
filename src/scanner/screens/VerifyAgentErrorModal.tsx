import { useRef } from 'react';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRTypes } from '@/contract/scanner';
import type { ScreenProps } from '@/core/feature';
import { goBack } from '@/core/navigation';
import { verifyAgentTexts } from '@/scanner/verificationTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const screenName = screenNames.verifyActivity.VerifyAgentErrorActivity;

const report = (name: string) => click_button({ parameters: { 'Button name': name, current_screen_name: screenName } });

/** Warns the owner that an agent couldn't be verified, or that a bill isn't genuine. */
const VerifyAgentErrorModal = ({ route: { params }, navigation }: ScreenProps<'VerifyAgentErrorModal'>) => {
  const { qrType = 'agent', fromHome = false } = params;
  const { header, subHeader, primaryButtonLabel, secondaryButtonLabel } = verifyAgentTexts.errorDetails[qrType];

  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    screenName,
    startTime: params.startTime ?? getCurrentTime(),
    componentName: ttiComponentNames.VERIFY_ACTIVITY.VerifyAgentErrorActivity,
  });

  /** Closes this screen and the one that opened the scanner. */
  const leave = () => {
    goBack();
    goBack();
  };
  const onPressPrimary = () => {
    report(ButtonNames.SUBUKAN_MULI);
    if (qrType !== 'agent') return leave();
    navigation.replace('UniversalScannerStack', {
      screen: 'ScanQRCode',
      params: { startTime: getCurrentTime(), qrUseCase: !fromHome && QRTypes.PERSONNEL_VERIFICATION },
    });
  };

  return (
    <ResultFrame
      screenName={screenName}
      onPressBack={leave}
      backIcon={{ iconName: iconNames.XMARK }}
      image={illustrationNames.FAILED}
      title={header}
      description={subHeader}
      testID="verify-agent-error"
      foot={
        <>
          <LargeButton label={primaryButtonLabel} onPress={onPressPrimary} buttonTestID="verify-agent-error-btn" />
          {secondaryButtonLabel && (
            <LargeButton
              isPlain
              label={secondaryButtonLabel}
              onPress={() => {
                report(ButtonNames.CANCEL);
                leave();
              }}
            />
          )}
        </>
      }
    />
  );
};

export default VerifyAgentErrorModal;
