import {
  CHANGE_MPIN_FORGOT_PASSWORD,
  FORGOT_PASSWORD_MODAL_DATA,
  FORGOT_PASSWORD_SCREEN_DATA,
  PASSWORD_RESET_FAILED,
} from '@/auth/rules/mpinScreenTexts';
import { texts } from '@/auth/texts';
import { MPIN_BLOCKED_TYPES } from '@/contract/mpin';
import { appSecurityUseCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { MPIN_SOURCES } from './mpinSources';
import {
  isFromBillPayTransaction,
  isFromRemittanceTransaction,
  isFromTelcoTransaction,
  isFromWalletCashInTransaction,
} from './otpHelpers';

const is = (expected: string) => (source?: string) => source === expected;

export const isMPINLogin = is(MPIN_SOURCES.LOGIN);
export const isMPINReset = is(MPIN_SOURCES.MPIN_RESET);
export const isMPINSetup = is(MPIN_SOURCES.CREATE);
export const isMPINVerification = is(MPIN_SOURCES.VERIFICATION);
export const isEditMobileNumber = is(MPIN_SOURCES.EDIT_MOBILE_NUMBER);
export const isRiskAuth = is(MPIN_SOURCES.RISK_AUTH);

/**
 * Despite its name, returns true if the MPIN is too easy to guess. Such an MPIN has four equal digits, or digits that
 * rise or fall one by one.
 */
export const checkIsValidMPIN = (mpin: string | number) => {
  const digits = [...String(mpin).slice(0, 4)].map(Number);
  const steps = digits.slice(1).map((digit, index) => digit - (digits[index] as number));
  return steps.length === 3 && [0, 1, -1].some((step) => steps.every((taken) => taken === step));
};

/** Why the owner has to verify their identity, such as for a payment. Events report this value. */
export const getAppSecurityUseCaseValue = ({
  source,
  transactionType,
}: {
  source?: string;
  transactionType?: string;
}) => {
  if (isMPINSetup(source)) return appSecurityUseCases.CreatePassword;
  if (isMPINReset(source)) return appSecurityUseCases.ResetPassword;
  if (isFromTelcoTransaction(transactionType)) return appSecurityUseCases.Telco;
  if (isFromBillPayTransaction(transactionType)) return appSecurityUseCases.BillsPay;
  if (isFromWalletCashInTransaction(transactionType)) return appSecurityUseCases.CashIn;
  return isFromRemittanceTransaction(transactionType) ? appSecurityUseCases.Remittance : '';
};

/** The content of the screen for a blocked device, or for failed security questions. */
export const getScreenObject = (blockedType = '', isDeviceBlocked = false) =>
  blockedType === MPIN_BLOCKED_TYPES.REQUEST_FAILED
    ? {
        screenName: 'Request Failed',
        metaDataParam: { current_screen_category: 'SECURITY QUESTIONS VERIFICATION FAILURE' },
        heading: texts.PARA_SA_IYONG_SEGURIDAD_TOVRANI,
        image: 'security_questions_icon',
      }
    : {
        screenName: 'Device Blocked',
        metaDataParam: { current_screen_category: screenNames.MPIN.CurrentScreenCategory },
        heading: isDeviceBlocked ? texts.BINLOCK_MUNA_NAMIN_ANG_DEVICE_MO : texts.TRY_TO_LOG_IN_AGAIN,
        image: 'block',
      };

export const getForgotPasswordModalData = (isNewDevice: boolean) => {
  const { HEADER, TITLE, LABEL, TITLE_AUTH, LABEL_AUTH } = FORGOT_PASSWORD_MODAL_DATA;
  return isNewDevice
    ? { header: HEADER, title: TITLE, label: LABEL }
    : { header: HEADER, title: TITLE_AUTH, label: LABEL_AUTH };
};

export const getForgotPasswordScreenData = () => ({
  heading: FORGOT_PASSWORD_SCREEN_DATA.HEADING,
  message: FORGOT_PASSWORD_SCREEN_DATA.MESSAGE,
});

export const getChangeMpinForgotPassword = () => ({
  heading: CHANGE_MPIN_FORGOT_PASSWORD.HEADING,
  message: CHANGE_MPIN_FORGOT_PASSWORD.SUB_HEADING,
});

export const getPasswordResetScreenData = () => ({
  heading: PASSWORD_RESET_FAILED.HEADING,
  message: PASSWORD_RESET_FAILED.SUB_HEADING,
});
