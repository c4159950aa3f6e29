import { hotlineNumber } from '@/core/hotline';
import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

export const signInTexts = createTexts({
  // The first screen
  GUMAWA_NG_ACCOUNT: ['Gumawa ng account', 'Create an account'],

  // The screen that asks for the account
  LOGIN_TO: ['Mag-log in sa', 'Log in to'],
  SIGN_IN_SCREEN_DEFAULT: ['Gamitin ang mobile number ng tindahan mo.', 'Use the mobile number of your store.'],
  SIGN_IN_SCREEN_TITLE: ['Gamitin ang mobile number ng account mo.', 'Use the mobile number of your account.'],
  MOBILE_NUMBER_SAMPLE: ['(917) 123 4567', '(917) 123 4567'],
  TEN_DIGITS_PLEASE: [
    `Ilagay ang 10 numero pagkatapos ng ${envConfig.MOBILE_NUMBER_PREFIX}.`,
    `Enter the 10 digits after ${envConfig.MOBILE_NUMBER_PREFIX}.`,
  ],
  DID_YOU_CHANGE_YOUR_NUMBER: ['Nagpalit ka ba ng number?', 'Did you change your number?'],
  RECOVER_ACCOUNT: ['I-recover ang account ko', 'Recover my account'],
  LOG_IN: ['Mag-log in', 'Log in'],
  SIGNING_UP: ['Pinapapasok ka na…', 'Signing you in…'],
  LOGIN_VIA_USERNAME: ['Gumamit ng username', 'Use your username'],
  LOGIN_VIA_OTP: ['Gumamit ng mobile number', 'Use your mobile number'],
  USER_NAME: ['Username', 'Username'],
  USER_NAME_SAMPLE: ['Hal. rosa.store', 'E.g. rosa.store'],
  PASSWORD: ['Password', 'Password'],
  PASSWORD_SAMPLE: ['Ilagay ang password', 'Enter your password'],
  SHOW_PASSWORD: ['Ipakita ang password', 'Show password'],
  HIDE_PASSWORD: ['Itago ang password', 'Hide password'],
  FILL_IN_BOTH: ['Ilagay ang username at password.', 'Enter your username and password.'],
  INVALID_ACCOUNT_DETAILS: ['Mali ang username o password.', 'Wrong username or password.'],

  // A number without an account
  WALA_KA_PANG_ACCOUNT: ['Wala ka pang account', 'You don’t have an account yet'],
  SIGURADUHIN_NA_TAMA: ['I-check ang number, o gumawa ng account.', 'Check the number, or create an account.'],
  THIS_ACCOUNT_DOES_NOT_EXIST: ['Walang account ang number na ito', 'There’s no account with this number'],

  // The verification methods
  HOW_TO_LOG_IN: ['Pumili ng paraan', 'Choose how to log in'],
  TRY_AGAIN_AT: ['Subukan ulit nang', 'Try again at'],
  METHODS_FAILED: ['Hindi makuha ang mga paraan para mag-log in.', 'The ways to log in couldn’t be loaded.'],
  NO_METHOD_NOW: [
    'Hindi ka muna makakapag-log in gamit ang number na ito. Tawagan kami para matulungan ka.',
    'You can’t log in with this number right now. Call us and we’ll help you.',
  ],

  ALL_WAYS_BLOCKED: [
    (until: string) =>
      `Naka-block muna ang lahat ng paraan para mag-log in${until && ` hanggang ${until}`}. Puwede mo rin kaming tawagan.`,
    (until: string) =>
      `All the ways to log in are blocked${until ? ` until ${until}` : ' for now'}. You can also call us.`,
  ],
  SESSION_HAS_ENDED: [
    'Para ligtas ang account mo, mag-log in ulit.',
    'To keep your account safe, please log in again.',
  ],
  YOU_KEEP_YOUR_CART: [
    'Kung ito pa rin ang account mo, hindi mawawala ang cart mo.',
    'If it’s still the same account, you’ll keep your cart.',
  ],
  LOG_IN_WITH_NEW_PASSWORD: [
    'Na-save na ang bagong password. Mag-log in ulit.',
    'Your new password is saved. Log in to continue.',
  ],

  // A login by an agent's QR code
  AGENT_WITH_YOU: ['May kasama kang agent?', 'Is one of our agents with you?'],
  SCAN_AGENT_CODE: ['I-scan ang QR code niya', 'Scan the agent’s QR code'],
  AGENT_CODE_TITLE: ['I-scan ang QR code ng agent', 'Scan the agent’s QR code'],
  MOVE_THE_CAMERA_SLIGHTLY: [
    'Itapat ang camera sa QR code at igalaw nang kaunti.',
    'Point the camera at the QR code and move it slightly.',
  ],
  HINDI_MA_VERIFY_ANG_QR_CODE: ['Hindi ma-verify ang QR code', 'We couldn’t verify the QR code'],
  MAY_ERROR_SA_PAGBASA_NG_QR_CODE: [
    'May problema sa pagbasa ng QR code. I-scan ulit.',
    'We couldn’t read the QR code. Scan it again.',
  ],
  No_QR_CODE_SCANNED: ['Walang nakitang QR code.', 'No QR code was found.'],
  INVALID_DATA: ['Walang laman ang QR code.', 'The QR code is empty.'],
  INVALID_CODE: ['Hindi ito QR code ng agent.', 'This isn’t an agent’s QR code.'],

  // Getting help by phone
  HELP_IS_A_CALL_AWAY: [
    `Tawagan ang ${envConfig.app}. Tutulungan ka namin.`,
    `Call ${envConfig.app} and we’ll help you.`,
  ],
  CALL_ZENTARO_HOTLINE: [`Tumawag sa ${hotlineNumber}`, `Call ${hotlineNumber}`],

  // Why a sign-in stops
  PHONE_IS_FULL: ['Puno na ang phone mo', 'Your phone is full'],
  MAKE_ROOM: [
    'Magbura ng ilang picture o app, saka mag-log in ulit.',
    'Delete some pictures or apps, then log in again.',
  ],
  DEVICE_ALREADY_LINKED: ['May ibang account na sa phone na ito', 'This phone is linked to another account'],
  CALL_THE_HOTLINE_TO_UNLINK: [
    'Tumawag sa hotline para magamit ang account mo rito.',
    'Call our hotline to use your account here.',
  ],
  MAX_MOBILE_DEVICE_REACHED: ['Naabot na ang dami ng phone ng account', 'Your account is on too many phones'],
  CALL_HOTLINE: ['Tumawag sa', 'Call'],
  HOTLINE_NUMBER: [hotlineNumber, hotlineNumber],
  PARA_MATULUNGAN_NG_CUSTOMER_REP: ['para matulungan ka namin.', 'and we’ll help you.'],
  BINLOCK_KA_MUNA_NAMIN: ['Naka-block muna ang login mo', 'Your login is blocked for now'],
  HINDI_KA_MUNA_MAKAKAPAG_LOGIN: ['Hindi ka muna makakapag-log in nang', 'You can’t log in for'],
  BECAUSE_OF_WRONG_OTP: ['dahil sa mga maling OTP.', 'because of too many wrong codes.'],
  CAN_TRY_AGAIN_IN: ['Subukan ulit sa', 'Try again on'],
  O_TUMAWAG_SA: [' o tumawag sa', ' or call the'],
  TUMAWAG_SA: ['Tumawag sa', 'Call the'],
  HOTLINE_PARA_MAGPA_UNBLOCK: ['hotline para mabuksan ito.', 'hotline to unblock it.'],
});
