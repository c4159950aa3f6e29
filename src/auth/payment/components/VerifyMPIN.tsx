import { useRef, useState } from 'react';
import { view_popup } from '@/analytics/events/popups';
import { enter_mpin } from '@/analytics/events/signIn';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import {
  codeRequestVariables,
  getAssessmentId,
  useTransactionVerifyMPIN,
} from '@/auth/payment/requests/transactionVerification';
import { AUTHORIZATION_CHANNEL } from '@/auth/rules/otpConstants';
import { attemptsLeft } from '@/auth/rules/otpHelpers';
import { MPIN_BTM_SHEET } from '@/auth/rules/verificationOptionTables';
import { texts } from '@/auth/texts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { read } from '@/core/state/store';
import { transactionSlice } from '@/services/state/transactionSlice';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { DigitSheet, type ProofProps } from './DigitSheet';
import { currentScreen, reportAttempt } from './proofEvents';

interface VerifyMPINProps extends ProofProps {
  onPressForgotPassword: () => void;
}

const mpinLength = 4;

/** Verifies the owner's identity by their 4-digit password. The server counts the tries. */
export const VerifyMPIN = ({
  sheetRef,
  source,
  onCompleted,
  onPressBackButton,
  onPressForgotPassword,
  showVerificationOptionsBottomSheet,
}: VerifyMPINProps) => {
  const failedTries = useRef(0);
  const [isUsedUp, setUsedUp] = useState(false);

  const report = (hasPassed: boolean) =>
    reportAttempt({
      authMethod: AUTHORIZATION_CHANNEL.MPIN,
      source,
      hasPassed,
      failedAttemptCount: failedTries.current,
    });

  const { verifyMPIN, loading } = useTransactionVerifyMPIN({
    onCompleted: () => {
      report(true);
      enter_mpin({ parameters: { success: 'True', failed_attempt_counts: failedTries.current, ...currentScreen() } });
      onCompleted();
    },
    // The reason may mean a wrong MPIN, so don't offer to send the same digits again.
    onProofUnchecked: (reason) => (reason ? entry.refuse(reason) : entry.fail(texts.CHECK_NETWORK_CONNECTION)),
    onFailed: (refusal) => {
      failedTries.current++;
      report(false);
      if (!refusal) return entry.refuse(MPIN_BTM_SHEET.errorMsg);
      if (refusal.isInvalidAttemptsError) {
        const left = refusal.errCount;
        enter_mpin({ parameters: { success: false, failed_attempt_counts: left, ...currentScreen() } });
        return entry.refuse(`${MPIN_BTM_SHEET.errorMsg}. ${attemptsLeft(left)}`);
      }
      const { errorText, errorSubText } = MPIN_BTM_SHEET.maxAttemptsReached;
      view_popup({ parameters: { popup_name: popUpNames.VerifyMPINErrorPopup, ...currentScreen() } });
      entry.refuse(`${errorText}. ${errorSubText}`);
      setUsedUp(true);
      showVerificationOptionsBottomSheet(1500);
    },
  });

  const onVerifyMPIN = (mpin: string) =>
    verifyMPIN({
      variables: {
        ...codeRequestVariables(source),
        transactionType: read(transactionSlice.selectors.transactionType),
        mpin,
        assessmentId: getAssessmentId(source),
      },
    });
  const entry = useDigitEntry(mpinLength, onVerifyMPIN);

  return (
    <DigitSheet
      sheetRef={sheetRef}
      entry={entry}
      title={MPIN_BTM_SHEET.header}
      subtitle={MPIN_BTM_SHEET.subHeader}
      isMpin
      pending={loading ? texts.VERIFYING_MPIN_PLEASE_WAIT : ''}
      isLocked={isUsedUp}
      onClose={onPressBackButton}
      onClosed={() => setUsedUp(false)}
      testID="transaction-mpin"
    >
      <ZTTextActionButton
        textButtonHeader=""
        textButton={MPIN_BTM_SHEET.FORGOT_PASSWORD}
        onPress={onPressForgotPassword}
        testID="transaction-mpin-forgot-btn"
      />
    </DigitSheet>
  );
};
