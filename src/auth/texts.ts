import { mpinMessageParts } from '@/contract/mpinMessages';
import { hotlineNumber } from '@/core/hotline';
import { createTexts } from '@/core/texts';

export const texts = createTexts({
  ...mpinMessageParts,

  // The verification methods
  TEXT: ['text', 'text'],
  VIBER: ['Viber', 'Viber'],
  VOICE_CALL: ['tawag', 'voice call'],
  FOUR_DIGIT_PASSWORD: ['4-digit password', '4-digit password'],
  PASSWORD_UNAVAILABLE: ['Hindi muna magagamit ang password', 'Password not available yet'],
  OTP_VIA_TEXT: ['OTP sa text', 'Code by text'],
  OTP_VIA_TEXT_UNAVAILABLE: ['Hindi muna magagamit ang text', 'Text not available yet'],
  OTP_VIA_VIBER: ['OTP sa Viber', 'Code by Viber'],
  VIBER_UNAVAILABLE: ['Hindi muna magagamit ang Viber', 'Viber not available yet'],
  OTP_VIA_VOICE_CALL: ['OTP sa tawag', 'Code by voice call'],
  VOICE_CALL_UNAVAILABLE: ['Hindi muna magagamit ang tawag', 'Voice call not available yet'],
  MPIN: ['MPIN', 'MPIN'],
  PAY_WITH_COD_INSTEAD: ['Cash na lang pagdating ng order', 'Pay cash on delivery instead'],
  USE_OTHER_METHODS_TRY_AGAIN: ['Gumamit muna ng ibang paraan.', 'Use another way for now.'],
  VERIFICATION_OPTIONS_SUB_HEADER_1: [
    'Para ligtas ang pera mo, patunayan na ikaw ito. Pumili ng paraan:',
    'To keep your money safe, prove it is you. Choose a way:',
  ],
  VERIFICATION_OPTIONS_MPIN_SETUP_1: [
    'Bago gumawa ng password, patunayan na ikaw ito. Pumili ng paraan:',
    'Before you create a password, prove it is you. Choose a way:',
  ],
  VERIFICATION_OPTIONS_SUB_HEADER_2: [
    'May mga paraan na hindi muna magagamit:',
    'Some of the ways are not available yet:',
  ],
  ALL_PROOFS_BLOCKED: [
    (until: string) =>
      `Naka-block muna ang lahat ng paraan${until && ` hanggang ${until}`}. Puwede ka ring tumawag sa ${hotlineNumber}.`,
    (until: string) =>
      `All the ways are blocked${until ? ` until ${until}` : ' for now'}. You can also call ${hotlineNumber}.`,
  ],
  VERIFY_TO_CONTINUE: ['Patunayan na ikaw ito', 'Prove it is you'],
  GO_BACK_TO_HOME_SCREEN: ['Bumalik sa home', 'Go back home'],

  // One-time codes
  ENTER_OTP: ['Ilagay ang OTP', 'Enter the code'],
  FETCH_SUB_TITLE_VERIFY_OTP: ['Ipinadala namin ito sa', 'We sent it to'],
  VIA: ['via', 'by'],
  ILAGAY_ITO_SA_LOOB_NG: ['Ilagay ito sa loob ng', 'Enter it within'],
  MINUTO: ['minuto.', 'minutes.'],
  MAY_PROBLEMA_SA_OTP: ['May problema sa OTP?', 'Trouble with the code?'],
  MAAARING_SUBUKAN_ANG_IBANG: ['Gumamit muna ng ibang paraan para mag-log in.', 'Use another way to log in for now.'],
  HUMINGI_NG_TULONG_SA_ZENTARO: ['Nahihirapan ka bang mag-log in?', 'Trouble logging in?'],
  REQUEST_HELP: ['Humingi ng tulong', 'Get help'],
  VERIFY: ['I-verify', 'Verify'],
  INCORRECT_OTP: ['Mali ang OTP', 'Wrong code'],
  INCORRECT_OTP_DESCRIPTION: ['I-check ang text at subukan ulit.', 'Check the text and try again.'],
  INCORRECT_OTP_VOICE_CALL_DESCRIPTION: [
    'Pakinggan ulit ang tawag at subukan ulit.',
    'Listen to the call once more and try again.',
  ],
  OTP_EXPIRED: ['Luma na ang OTP. Pindutin ang Ipadala ulit.', 'This code is too old. Tap Resend.'],
  MAX_ATTEMPTS_FOR_OTP_REACHED: ['Naubos na ang subok sa OTP', 'No tries left for this code'],
  CALL_ME: ['Tawagan ako', 'Call me'],
  SEND_OTP_VIA_VOICE_CALL_TO: ['Tatawagan ka namin sa', 'We’ll call you at'],
  call_INSTRUCTION: ['Sagutin ang tawag at pakinggan ang OTP.', 'Answer the call and listen to the code.'],
  SEND_OTP_VIA_VIBER: ['Ipadala sa Viber', 'Send by Viber'],
  SEND_OTP_VIA_VIBER_TO: ['Ipapadala ang OTP sa Viber ng', 'We’ll send the code by Viber to'],
  VIBER_INSTRUCTION: ['Buksan ang Viber para makita ang OTP.', 'Open Viber to see the code.'],
  REQUESTING_OTP_PLEASE_WAIT: ['Kumukuha ng OTP…', 'Getting your code…'],
  VERIFYING_OTP_PLEASE_WAIT: ['Chine-check ang OTP…', 'Checking your code…'],
  REQUEST_OTP_SUCCESS: ['Naipadala na ang OTP', 'Your code is on its way'],
  REQUEST_OTP_FAILED: ['Hindi naipadala ang OTP.', 'We couldn’t send the code.'],
  REQUEST_OTP_FAILED_LOGIN_ERROR: [
    'Hindi naipadala ang OTP. Mag-log in ulit.',
    'We couldn’t send the code. Please log in again.',
  ],
  CHECK_YOUR_SMS_INBOX: ['I-check ang mga text mo.', 'Check your text messages.'],
  OTP_ERROR: ['Hindi na-check ang OTP:', 'We couldn’t check the code:'],
  WE_ARE_LOGGING_YOU_OUT: ['ila-log out ka muna namin', 'we are logging you out'],
  ENTERED_A_WRONG_OTP_LOGGING_YOU_OUT: [
    'Mali ang OTP. Ila-log out ka muna namin.',
    'Wrong code. We are logging you out.',
  ],
  INVALID_OTP_YOU_ENTERED_WRONG_OTP: ['Mali ang OTP. Subukan ulit.', 'Wrong code. Please try again.'],
  CANNOT_PROCEED_REQUEST_TRY_RE_LOG_IN: ['Hindi natuloy. Mag-log in ulit.', "That didn't work. Please log in again."],

  // The 4-digit password
  ENTER_PASSWORD: ['Ilagay ang password', 'Enter your password'],
  INCORRECT_PASSWORD: ['Mali ang password', 'Wrong password'],
  MPIN_BTM_SHEET_SUB_HEADER: ['Ang 4-digit password ng account mo', 'The 4-digit password of your account'],
  MAX_ATTEMPTS_FOR_PASSWORD_REACHED: ['Naubos na ang subok sa password', 'No tries left'],
  FORGOT_PASSWORD: ['Nakalimutan ang password?', 'Forgot your password?'],
  VERIFYING_MPIN_PLEASE_WAIT: ['Chine-check ang password…', 'Checking your password…'],
  PASSWORD_BLOCKED_UNTIL: [
    (until: string) => `Naka-block ang password mo hanggang ${until}.`,
    (until: string) => `Your password is blocked until ${until}.`,
  ],
  CREATE_A_NEW_ONE: ['Gumawa ng bago, o bumalik mamaya.', 'Create a new one, or come back later.'],
  CODES_USED_UP: [
    (until: string) =>
      `Naubos na ang subok mo sa OTP sa text. Puwede ulit ${until ? `simula ${until}` : 'mamaya'}, o tumawag sa ${hotlineNumber}.`,
    (until: string) =>
      `You’ve used up your codes by text. Try again ${until ? `after ${until}` : 'later'}, or call ${hotlineNumber}.`,
  ],

  // A blocked device
  HOURS: [
    (hours: string | number) => `${hours} oras`,
    (hours: string | number) => `${hours} ${Number(hours) === 1 ? 'hour' : 'hours'}`,
  ],
  PARA_SA_IYONG_SEGURIDAD_TOVRANI: ['Tawagan muna kami', 'Please call us first'],
  BINLOCK_MUNA_NAMIN_ANG_DEVICE_MO: ['Naka-block muna ang phone na ito', 'This phone is blocked for now'],
  TRY_TO_LOG_IN_AGAIN: ['Subukang mag-log in ulit mamaya', 'Try to log in again later'],

  // Failed requests
  CHECK_NETWORK_CONNECTION: ['I-check ang internet mo at subukan ulit.', 'Check your internet and try again.'],
  NETWORK_ERROR_MESSAGE: ['Hindi ito natuloy.', "That didn't work."],
  OTP_FAILED_CACHING_STATE: ['Hindi makuha ang account mo:', 'Your account couldn’t be loaded:'],
});
