import { useRef, useState } from 'react';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRApplicationMessages, QRApplicationStates } from '@/contract/qrPh';
import type { ScreenProps } from '@/core/feature';
import { usePending } from '@/core/usePending';
import { isEmpty } from '@/core/values/isEmpty';
import { CodeReader } from '@/scanner/components/reader/CodeReader';
import { activateStoreCode } from '@/scanner/requests/codes';
import { tellFailure } from '@/services/requests/tellFailure';
import { AcceptQRModal } from '@/ui/modals/AcceptQRModal';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';

/** In milliseconds. After a scan, the camera still sees the same QR code, so ignore it during this time. */
const rest = 1500;

/** Lets the owner scan the printed QR code after its delivery. */
const ActivateQRCode = ({ navigation }: ScreenProps<'ActivateQRCode'>) => {
  const { pending, waitFor } = usePending();
  const [isWrong, setWrong] = useState(false);
  const restsUntil = useRef(0);

  const check = async (code: string) => {
    if (!code.trim()) return setWrong(true);
    const answer = await activateStoreCode(code).catch(tellFailure);
    restsUntil.current = Date.now() + rest;
    // If no answer came, the QR code may still be right. So the owner can scan it again.
    if (!answer || !navigation.isFocused()) return;
    if (isEmpty(answer.data) || answer.message === QRApplicationMessages.INVALID_QR) return setWrong(true);
    navigation.replace('QRApplicationStatus', {
      status: answer.data?.application_status ?? QRApplicationStates.FAILED,
    });
  };
  const scanAgain = () => {
    restsUntil.current = Date.now() + rest;
    setWrong(false);
  };
  return (
    <QrPhFrame screenName={screenNames.AcceptQRPayments.ActivateQRCode} headerTitle={texts.ACTIVATE_QR_CODE}>
      <CodeReader
        onCodeRead={(code) => !isWrong && Date.now() >= restsUntil.current && waitFor('code', () => check(code))}
        isChecking={pending !== ''}
        footer={null}
      />
      <AcceptQRModal
        show={isWrong}
        iconName={iconNames.CIRCLE_EXCLAMATION}
        title={texts.NOT_YOUR_CODE}
        message={texts.NOT_YOUR_CODE_TEXT}
        primaryButtonText={texts.SCAN_AGAIN}
        handlePrimaryButton={scanAgain}
        handleSecondaryButton={scanAgain}
      />
    </QrPhFrame>
  );
};

export default ActivateQRCode;
