import { OTP_MINUTES } from '@/contract/mobileNumbers';
import { createTexts } from '@/core/texts';

/** Texts of the MPIN screens. Owners know the MPIN as their 4-digit password. */
export const mpinTexts = createTexts({
  // Verifying the owner's identity
  HELLO: [(name: string) => `Kumusta, ${name}`, (name: string) => `Hello, ${name}`],
  ENTER_4_DIGITS: ['Ilagay ang 4-digit password mo.', 'Enter your 4-digit password.'],
  USE_ANOTHER_ACCOUNT: ['Gumamit ng ibang account', 'Use another account'],
  LEAVE_THIS_ACCOUNT: ['Iiwan mo ba ang account na ito?', 'Leave this account?'],
  CART_GOES: ['Mawawala ang laman ng cart mo.', 'Your cart will be emptied.'],
  ENTRIES_GO: ['Mawawala ang anumang hindi mo pa na-save.', 'Anything you have not saved will be gone.'],
  ILAGAY_ANG_TAMANG_4_DIGIT_PASSWORD: ['Ilagay ang tamang 4-digit password.', 'Enter the correct 4-digit password.'],

  // Choosing a new MPIN
  CREATE_4_DIGIT_PASSWORD: ['Gumawa ng 4-digit password', 'Create a 4-digit password'],
  MPIN_NOMINATION_NOTE_TEXT: [
    'Iwasan ang 1111 o 1234. Madali itong mahulaan.',
    'Avoid 1111 or 1234. They are easy to guess.',
  ],
  CONFIRM_PASSWORD: ['I-save ang password', 'Save my password'],
  NAKARANAS_TAYO_NG_ERROR: ['Hindi na-save ang password', 'We couldn’t save your password'],
  PAKI_SUBUKAN_ULIT_ANG_PAG_SETUP_NG_PASSWORD: [
    'Subukan ulit. Puwede mo rin itong gawin sa susunod.',
    'Please try again. You can also do it another time.',
  ],
  TRY_TO_SAVE_AGAIN: ['Subukan ulit para mabuksan ang app.', 'Please try again to open the app.'],
  SKIP_FOR_NOW: ['Laktawan muna', 'Skip for now'],

  // Asking for the code for a forgotten MPIN. The screen shows the mobile number between the two parts of the subtitle.
  VERIFY_YOUR_ACCOUNT: ['I-verify ang account mo', 'Verify your account'],
  VERIFY_YOUR_ACCOUNT_SUBTITLE1: ['Ipinadala namin ang OTP sa text ng ', 'We sent your code by text to '],
  VERIFY_YOUR_ACCOUNT_SUBTITLE2: ['.\nIlagay ito sa loob ng ', '.\nEnter it within '],
  NEW_CODE_BY: ['Nagpadala kami ng bagong OTP sa', 'We sent you a new code by'],
  EXPIRE_AFTER_5_MINS: [`\nIlagay ito sa loob ng ${OTP_MINUTES} minuto.`, `\nEnter it within ${OTP_MINUTES} minutes.`],

  // Getting help by phone
  PARA_SA_KARAGDAGANG_TANONG: ['May tanong ka? Tumawag sa ', 'Any questions? Call '],
  ANTAYIN_ANG_TAWAG_NG_CALL_CENTER_REPRESENTATIVE: [
    'Hintayin ang tawag ng call center',
    'Our call center will call you',
  ],

  // A blocked device
  PARA_SA_SECURITY_NG_IYONG_ACCOUNT: [
    'Para ligtas ang account mo, sarado muna ito rito.',
    'This keeps your account safe.',
  ],
  CAN_TRY_AGAIN_IN: ['Subukan ulit pagkalipas ng', 'You can try again in'],
  PARA_MA_UNBLOCK_MAAARING_SUBUKAN: ['Gusto mo itong buksan agad? Pumili:', 'To unblock it sooner, choose:'],
  KUNG_IKAW_AY_NAKAPAG_FILE_NG_TICKET: [
    'Humingi ka na ba ng tawag? Hintayin mo lang kami.',
    'Already asked for a call? We’ll call you soon.',
  ],
});
