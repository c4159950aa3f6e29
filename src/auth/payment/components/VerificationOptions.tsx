import type { RefObject } from 'react';
import { ScrollView, Text } from 'react-native';
import { AuthMethodButton } from '@/auth/components/AuthMethodButton';
import { earliestOpening, type LoginMethods } from '@/auth/rules/loginMethods';
import { isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { getVerificationOptions } from '@/auth/rules/verificationOptionList';
import { VERIFICATION_OPTIONS } from '@/auth/rules/verificationOptionTables';
import { texts } from '@/auth/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { SheetHeader } from './SheetHeader';
import { useNextStep } from './useNextStep';

interface VerificationOptionsProps {
  /** The parent opens the sheet with this ref. */
  sheetRef: RefObject<BottomSheet | null>;
  authMethods: LoginMethods;
  /** One of MPIN_SOURCES if the owner is setting a password. A payment has no source. */
  source?: string;
  onPressVerifyOTP: () => void;
  onPressVerifyViberOTP: () => void;
  onPressVerifyMPIN: () => void;
  onVoiceOTPPress: () => void;
  onPressForgotPassword: () => void;
  onPressGoHome: () => void;
  onClose: () => void;
  /** The message about the failure that led the owner back to this sheet. */
  errorModalMsg: string;
  setErrorModalMsg: (message: string) => void;
}

const { SUB_HEADER_1, SUB_HEADER_2, SUB_HEADER_MPIN_SETUP_1, FORGOT_PASSWORD } = VERIFICATION_OPTIONS;
const errorShownFor = 2500;

/** Lets the owner choose a verification method. */
export const VerificationOptions = ({
  sheetRef,
  authMethods,
  source,
  onPressForgotPassword,
  onPressGoHome,
  onClose,
  errorModalMsg,
  setErrorModalMsg,
  ...press
}: VerificationOptionsProps) => {
  const styles = useStyles();
  const appTheme = useTheme();
  const { mpinBlocked, smsOTPBlocked, viberOTPBlocked } = authMethods;
  const isForMpin = isMPINSetup(source) || isMPINReset(source);
  const isAllBlocked = mpinBlocked && smsOTPBlocked && viberOTPBlocked;
  const next = useNextStep();
  const hideError = () => setErrorModalMsg('');

  // A blocked MPIN doesn't matter if the owner is setting a new one.
  const hasBlocked = smsOTPBlocked || (mpinBlocked && !isForMpin);
  const options = getVerificationOptions({ ...press, authMethods, source, appTheme }).filter(
    (option) => option !== false,
  );
  const isNoneOpen = options.every(({ show, disabled }) => !show || disabled);

  const subheader = () => {
    if (isNoneOpen) return texts.ALL_PROOFS_BLOCKED(earliestOpening(options.filter(({ show }) => show)));
    if (hasBlocked) return SUB_HEADER_2;
    return isForMpin ? SUB_HEADER_MPIN_SETUP_1 : SUB_HEADER_1;
  };

  const setupHeight = authMethods.callOTPShow ? 396 : 320;

  return (
    <ZTBottomSheet
      isBare
      ref={sheetRef}
      maxHeight={isForMpin ? setupHeight : 430}
      onBackgroundClose={null}
      onRequestClose={onClose}
      testID="verification-options"
    >
      <ErrorModal
        isError={errorModalMsg !== ''}
        errorMsg={{ errorText: errorModalMsg }}
        onPressCrossMark={hideError}
        onShowErrorModal={() => next.take(hideError, errorShownFor)}
      />
      <SheetHeader title={texts.VERIFY_TO_CONTINUE} onClose={onClose} closeTestID="verification-options-close-btn" />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.subheader}>{subheader()}</Text>
        {options.map((option) => (
          <AuthMethodButton key={option.testID} {...option} source={source} />
        ))}
        {!isForMpin && isAllBlocked && (
          <LargeButton
            label={texts.GO_BACK_TO_HOME_SCREEN}
            onPress={onPressGoHome}
            buttonTestID="verification-options-home-btn"
          />
        )}
        {!isForMpin && !isAllBlocked && (
          <LargeButton
            isPlain
            label={FORGOT_PASSWORD}
            onPress={onPressForgotPassword}
            buttonTestID="verification-options-forgot-btn"
          />
        )}
      </ScrollView>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  subheader: { ...customStyles.bottomSheet.message(theme), paddingBottom: 16, textAlign: 'center' },
}));
