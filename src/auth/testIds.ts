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
  VERIFY_OTP_SCREEN: {
    VERIFY_OTP_TRY_AGAIN: 'verify-otp-try-again-btn',
    VERIFY_OTP_TRY_OTHER_METHODS: 'verify-otp-try-other-methods-btn',
  },
  MPIN_BUTTON: 'mpin-button',
  OTP_BUTTON: 'otp-button',
  VIBER_BUTTON: 'viber-button',
  OTP_VOICE_BUTTON: 'otp-voice-button',
} as const;
