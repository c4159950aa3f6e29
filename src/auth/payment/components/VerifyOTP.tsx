import { useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { incorrect_otp } from '@/analytics/events/signIn';
import { SentCodeNote } from '@/auth/components/SentCodeNote';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import {
  codeRequestVariables,
  getAssessmentId,
  useTransactionGenerateOTP,
  useTransactionVerifyOTP,
} from '@/auth/payment/requests/transactionVerification';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { AUTHORIZATION_OTP_CONFIG, type DeliveryChannel, VERIFY_OTP_GQL_ERROR_CODES } from '@/auth/rules/otpConstants';
import { attemptsLeft, getAuthorizationChannel } from '@/auth/rules/otpHelpers';
import { OTP_BTM_SHEET } from '@/auth/rules/verificationOptionTables';
import { texts } from '@/auth/texts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { transactionSlice } from '@/services/state/transactionSlice';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { Toast } from '@/ui/overlays/Toast';
import { DigitSheet, type ProofProps } from './DigitSheet';
import { currentScreen, currentUseCase, reportAttempt } from './proofEvents';

interface VerifyOTPProps extends ProofProps {
  deliveryChannel: DeliveryChannel;
}

const codeLength = 6;
const { MAX_TRIES } = AUTHORIZATION_OTP_CONFIG;
const { ATTEMPT_EXCEED, WRONG_OTP, EXPIRE_OTP } = VERIFY_OTP_GQL_ERROR_CODES;

/** Verifies the owner's identity by a one-time code. */
export const VerifyOTP = ({
  sheetRef,
  source,
  deliveryChannel,
  onCompleted,
  onPressBackButton,
  showVerificationOptionsBottomSheet,
}: VerifyOTPProps) => {
  const failedTries = useRef(0);
  const [isUsedUp, setUsedUp] = useState(false);
  const [isResent, setResent] = useState(false);

  const report = (hasPassed: boolean) =>
    reportAttempt({
      authMethod: getAuthorizationChannel(deliveryChannel),
      source,
      hasPassed,
      failedAttemptCount: failedTries.current,
    });

  const onWrongCode = (isLast: boolean) => {
    const counted = { failed_attempt_counts: failedTries.current, flow: currentUseCase(source) };
    incorrect_otp({ parameters: { ...counted, ...currentScreen() } });
    view_popup({ parameters: { popup_name: popUpNames.VerifyOTPErrorPopup, ...currentScreen() } });
    if (!isLast) return entry.refuse(`${OTP_BTM_SHEET.errorMsg1}. ${attemptsLeft(MAX_TRIES - failedTries.current)}`);
    const { errorText, errorSubText } = OTP_BTM_SHEET.maxAttemptsReached;
    entry.refuse(`${errorText}. ${errorSubText}`);
    setUsedUp(true);
    showVerificationOptionsBottomSheet(isMPINSetup(source) || isMPINReset(source) ? 200 : 4500);
  };

  const onFailed = (code?: string | number, message?: string) => {
    const isWrong = code === WRONG_OTP || code === ATTEMPT_EXCEED;
    if (isWrong) failedTries.current++;
    report(false);
    if (isWrong) onWrongCode(code === ATTEMPT_EXCEED || failedTries.current >= MAX_TRIES);
    else entry.refuse(code === EXPIRE_OTP ? OTP_BTM_SHEET.otpExpired : message || texts.NETWORK_ERROR_MESSAGE);
  };

  const { verifyOTP, loading } = useTransactionVerifyOTP({
    onCompleted: () => {
      report(true);
      failedTries.current = 0;
      onCompleted();
    },
    onFailed,
    // The reason may mean a wrong code, so don't offer to send the same digits again.
    onProofUnchecked: (reason) => (reason ? entry.refuse(reason) : entry.fail(texts.CHECK_NETWORK_CONNECTION)),
  });

  const onVerifyOTP = (otp: string) => {
    click_button({ parameters: { button_name: ButtonNames.VERIFY_OTP, ...currentScreen() } });
    verifyOTP({
      variables: {
        ...codeRequestVariables(source),
        otp,
        assessmentId: getAssessmentId(source),
        service: read(transactionSlice.selectors.service),
      },
    });
  };
  const entry = useDigitEntry(codeLength, onVerifyOTP);

  const { generateOTP, loading: isSending } = useTransactionGenerateOTP({
    onCompleted: () => {
      failedTries.current = 0;
      entry.clear();
      setResent(true);
      Toast({ message: texts.REQUEST_OTP_SUCCESS, kind: 'good' });
    },
    onFailed: (message) => entry.fail(message || texts.REQUEST_OTP_FAILED),
  });

  const handleRequestNewOTP = () => {
    click_button({ parameters: { button_name: ButtonNames.RESEND_OTP, ...currentScreen() } });
    generateOTP({ variables: { ...codeRequestVariables(source), deliveryChannel } });
  };

  return (
    <DigitSheet
      sheetRef={sheetRef}
      entry={entry}
      title={OTP_BTM_SHEET.header}
      subtitle={
        <SentCodeNote mobile={String(keyValueStore.get(storageKeys.CONTACT_NO))} deliveryChannel={deliveryChannel} />
      }
      pending={(loading && texts.VERIFYING_OTP_PLEASE_WAIT) || (isSending && texts.REQUESTING_OTP_PLEASE_WAIT) || ''}
      isLocked={isUsedUp}
      onClose={onPressBackButton}
      onClosed={() => {
        // Reset these values, because the sheet opens again only for a new code.
        failedTries.current = 0;
        setUsedUp(false);
        setResent(false);
      }}
      testID="transaction-otp"
    >
      <ZTTextActionButton
        onPress={handleRequestNewOTP}
        showTime={isResent}
        timerRunOutHandler={() => setResent(false)}
        testID="transaction-otp-resend-btn"
      />
    </DigitSheet>
  );
};
