export const testIds = {
  GET_STARTED: {
    GET_STARTED_SCREEN: 'get-started-screen',
    CREATE_ACCOUNT: 'get-started-create-account-btn',
    LOG_IN: 'get-started-log-in-btn',
    CONTINUE_BUTTON: 'get-started-continue-btn',
  },
  SIGN_UP: {
    SIGN_UP_SCREEN: 'sign-up-screen',
    FORM: 'sign-up',
    CONTINUE_BUTTON: 'sign-up-continue-btn',
    ACCOUNT_EXISTS_SHEET: 'account-exists-sheet',
  },
  UNSERVICEABLE_WAITLIST: {
    TITLE: 'waitlist',
    LIST_TITLE: 'waitlist-list',
    SUPPLIER_INPUT: 'waitlist-supplier-input',
    JOIN_BUTTON: 'waitlist-join-btn',
  },
  LOGIN_SCREEN: {
    LOGIN_SCREEN_PAGE: 'login-screen',
    TXT_INPUT: 'login-number-input',
    BUTTON: 'login-btn',
    RECOVER_ACC_BUTTON: 'login-recover-account-btn',
  },
  RECOVERY_ACCOUNT_SCREEN: {
    RECOVERY_ACCOUNT: 'recovery-account',
    TXT_INPUT: 'recovery-account-number-input',
    FORGOT_NUMBER_BUTTON: 'recovery-account-forgot-number-btn',
    BUTTON: 'recovery-account-btn',
    NO_ACCOUNT_SHEET: 'recovery-no-account-sheet',
  },
  NEW_NUMBER_SCREEN: {
    TXT_INPUT: 'new-number-input',
    BUTTON: 'new-number-confirm-btn',
    CODE: 'new-number-code',
    RESEND_BUTTON: 'new-number-resend-btn',
    LOG_IN_BUTTON: 'number-changed-log-in-btn',
  },
  SECURITY_QUESTIONS_SCREEN: {
    SECURITY_QUESTIONS: 'security-questions',
    CONTINUE_BUTTON: 'security-questions-continue-btn',
  },
  ANSWER_CHECK_SCREEN: {
    ANSWER: 'security-answer',
    SUBMIT_BUTTON: 'security-answers-submit-btn',
    TRY_AGAIN_BUTTON: 'wrong-answer-try-again-btn',
    CALL_HOTLINE_BUTTON: 'wrong-answer-call-hotline-btn',
  },
  VERIFY_OTP_SCREEN: {
    VERIFY_OTP_TRY_AGAIN: 'verify-otp-try-again-btn',
    VERIFY_OTP_TRY_OTHER_METHODS: 'verify-otp-try-other-methods-btn',
  },
  MPIN_BUTTON: 'mpin-button',
  OTP_BUTTON: 'otp-button',
  VIBER_BUTTON: 'viber-button',
  OTP_VOICE_BUTTON: 'otp-voice-button',
} as const;
