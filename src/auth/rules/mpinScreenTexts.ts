import { mpinTexts } from '@/auth/mpinTexts';
import { texts } from '@/auth/texts';
import { OTP_MINUTES } from '@/contract/mobileNumbers';
import { appStrings } from '@/core/appStrings';
import { hotlineNumber } from '@/core/hotline';
import { createTexts } from '@/core/texts';
import { lastTenDigits } from './sentNumber';
import { verifyOtpTexts } from './verifyOtpTexts';

/**
 * Texts for an owner who has forgotten the MPIN. On a phone that is new to the account, the app shows `TITLE` and
 * `LABEL`. On any other phone, it shows `TITLE_AUTH` and `LABEL_AUTH`.
 */
export const FORGOT_PASSWORD_MODAL_DATA = createTexts({
  HEADER: ['Nakalimutan ang password?', 'Forgot your password?'],
  TITLE: ['Tatawagan ka namin para mapalitan ang password mo.', 'We’ll call you to reset your password.'],
  LABEL: ['Palitan ang password', 'Reset password'],
  TITLE_AUTH: ['Magpapadala kami ng OTP para patunayan na ikaw ito.', 'We’ll send a code to check it’s you.'],
  LABEL_AUTH: ['Ipadala ang OTP', 'Send the code'],
});

/** Shown after the owner has asked for a call. */
export const FORGOT_PASSWORD_SCREEN_DATA = {
  ...createTexts({
    IMAGE: ['question', 'question'],
    HEADING: ['Tatawagan ka namin', 'We will call you'],
    MESSAGE: [
      'Hintayin lamang po ang tawag mula sa amin para matulungan kayong palitan ang password.',
      'Please wait for our call. We will help you reset your password.',
    ],
    MESSAGE_FILETICKET: [
      'Natanggap namin ang request mo. Tatawagan ka namin sa loob ng 12 oras.',
      'We got your request and will call you within 12 hours.',
    ],
  }),
  HEADING_AUTH: texts.FORGOT_PASSWORD,
};

export const CHANGE_MPIN_FORGOT_PASSWORD = createTexts({
  HEADING: ['Tulong sa password', 'Help with your password'],
  SUB_HEADING: ['Paano ka namin matutulungan?', 'How can we help you?'],
});

/** Shown if the MPIN could not be replaced. It says who can help. */
export const PASSWORD_RESET_FAILED = {
  ...createTexts({
    HEADING: ['Hindi napalitan ang password', 'We couldn’t reset your password'],
    SUB_HEADING: ['Matutulungan ka namin.', 'We can help you.'],
    MESSAGE: ['Pumili ng paraan:', 'Choose a way:'],
  }),
  options: {
    customer: createTexts({
      label: ['Tawagan ako', 'Call me back'],
      subLabel: [
        'Hintayin ang tawag ng call center sa loob ng 12 oras',
        'Our call center will call you within 12 hours',
      ],
    }),
    tel: createTexts({
      label: [`Tumawag sa ${hotlineNumber}`, `Call ${hotlineNumber}`],
      subLabel: ['Para matulungan ka agad', 'To get help right away'],
    }),
  },
};

/** Texts for entering the new MPIN again. */
export const PIN_CONFIRMATION_DATA = createTexts({
  DEFAULT_ERROR: ['Hindi na-save ang password. Subukan ulit.', 'We couldn’t save your password. Please try again.'],
  DEFAULT_TOP_TEXT: ['Ilagay ulit ang bagong password', 'Enter your new password again'],
  DEFAULT_SUCCESS: ['Na-save ang password', 'Your password is saved'],
  DEFAULT_LOADING: ['Sine-save ang password…', 'Saving your password…'],
  MISMATCH_MPIN_ERROR: [
    'Hindi magkapareho ang password. Subukan ulit.',
    'The passwords don’t match. Please try again.',
  ],
  PIN_CONFIRMATION_NOTE: ['Huwag itong sabihin kahit kanino.', 'Don’t share it with anyone.'],
  PIN_CONFIRMATION_TITLE: ['Kumpirmahin ang 4-digit password', 'Confirm your 4-digit password'],
  PW_DID_NOT_MATCH: ['Hindi magkapareho ang password', 'The passwords don’t match'],
});

/** Texts of the screen that asks for the MPIN. */
export const VERIFICATION_SCREEN_DATA = {
  ...createTexts({
    DEFAULT_ERROR: ['Mali ang password.', 'Wrong password.'],
    DEFAULT_SUCCESS: ['Tama ang password', 'Password confirmed'],
    subTitle: ['Ang 4-digit password ng account mo', 'The 4-digit password of your account'],
    resetPassword: ['Palitan ang password', 'Reset password'],
    SUSPICIOUS_ACTIVITY: ['May kakaibang nangyari sa account mo', 'Something unusual happened on your account'],
    MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_3: [
      'Gumamit ng ibang paraan o bumalik mamaya.',
      'Use another way, or come back later.',
    ],
  }),
  DEFAULT_LOADING: texts.VERIFYING_MPIN_PLEASE_WAIT,
  title: texts.ENTER_PASSWORD,
  forgotPassword: texts.FORGOT_PASSWORD,
  INCORRECT_PASSWORD: texts.INCORRECT_PASSWORD,
  MPIN_ATTEMPT_BE_MESSAGE_TEMPLATE: texts.BESES_PA_PARA_SUBUKANG_MULI,
  MPIN_ATTEMPT_BE_REPALCE_TEXT_1: texts.MAY,
  MPIN_ATTEMPT_BE_REPALCE_TEXT_2: texts.BESES_PA_PARA_SUBUKANG_MULI,
  MAX_ATTEMPTS_REACHED: texts.MAX_ATTEMPTS_FOR_PASSWORD_REACHED,
  MPIN_ATTEMPT_EXCEEDED_BLOCK__TEXT_1: texts.MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_1,
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2: texts.MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2,
};

export const PASSWORD_RESET_MODAL_DATA = createTexts({
  DEFAULT_ERROR: ['Subukan ulit mamaya, o humingi ng tulong.', 'Please try again later, or ask for help.'],
});

export const RESET_FAILURE_MODAL_DATA = createTexts({
  PRIMARY_CTA: ['Mag-log in ulit', 'Log in again'],
  SECONDARY_CTA: ['Humingi ng tulong', 'Get help'],
});

export const MPIN_COMMON_MESSAGES = {
  ...createTexts({
    RESET_REQUEST_LOADING: ['Ipinapadala ang request mo…', 'Sending your request…'],
    RESET_REQUEST_SUCCESS: ['Natanggap namin ang request mo', 'We got your request'],
  }),
  GENERATE_OTP_MESSAGE: texts.REQUESTING_OTP_PLEASE_WAIT,
};

export const CHANGE_PASSWORD_SCREEN_DATA = {
  ...createTexts({
    HEADING: ['Pinapalitan na ang password mo', 'Your password is being reset'],
    MESSAGE: ['Tatawagan ka namin sa loob ng 12 oras.', 'We will call you within 12 hours.'],
  }),
  IMAGE: appStrings.PENDING.toLowerCase(),
};

export const PRIVATE_OTP_MPIN_SCREEN_DATA = {
  ...createTexts({
    GENERATE_OTP_MESSAGE: ['Kumukuha ng OTP…', 'Getting your code…'],
    VERIFICATION_SUCCESSFUL: ['Tama ang OTP', 'Code confirmed'],
  }),
  VERIFY_OTP_MESSAGE: texts.VERIFYING_OTP_PLEASE_WAIT,
  OTP_EXPIRED: texts.OTP_EXPIRED,
};

const { VERIFY_YOUR_ACCOUNT, VERIFY_YOUR_ACCOUNT_SUBTITLE1, VERIFY_YOUR_ACCOUNT_SUBTITLE2 } = mpinTexts;

/** Shows only the first and the last digits of the number. */
const sentTo = (start: string, end: string) =>
  `${VERIFY_YOUR_ACCOUNT_SUBTITLE1}${start}****${end}${VERIFY_YOUR_ACCOUNT_SUBTITLE2}${OTP_MINUTES} ${texts.MINUTO}`;

/** Texts of the screen that asks for the code of a forgotten MPIN. */
export const mpinOtpScreenTexts = {
  title: VERIFY_YOUR_ACCOUNT,
  verifyOtpTitle: texts.ENTER_OTP,
  subTitle: (mobile: string) => {
    const digits = lastTenDigits(mobile);
    return sentTo(digits.slice(0, 3), digits.slice(7));
  },
  subTitle2: mpinTexts.EXPIRE_AFTER_5_MINS,
  textButtonHeader: appStrings.WALANG_NATANGGAP_NA_OTP,
  textButton: appStrings.RESEND,
  verify: texts.VERIFY,
} as const;

/** Texts for signed-in owners who verify their number again. */
export const privateVerifyOtpTexts = {
  title: VERIFY_YOUR_ACCOUNT,
  subTitle: (number: string) => sentTo(number.slice(0, 3), number.slice(7)),
  resendButton: verifyOtpTexts.resendButton,
} as const;
