import { createTexts } from '@/core/texts';

/** Texts for owners who set security questions, or who change the number of their account. */
export const accountSecurityTexts = createTexts({
  // Security questions that a signed-in owner answers for the first time
  SIGURADUHING_SECURED_ANG_ACCOUNT: ['Protektahan ang account mo', 'Keep your account safe'],
  SECURITY_QUESTIONS_SUBTITLE: [
    'Kapag nagpalit ka ng number, ito ang patunay na sa iyo ang account.',
    'If you ever change your number, your answers prove that this account is yours.',
  ],
  ENTER_ANSWER: ['Isulat ang sagot', 'Enter your answer'],
  SECURITY_QUESTIONS_TOAST_MESSAGE: [
    'Sagutin muna ang lahat ng kailangang tanong.',
    'Please answer all the required questions.',
  ],
  SOMETHING_WENT_WRONG_TRY_AGAIN: [
    'Hindi na-save ang mga sagot. Subukan ulit.',
    'We couldn’t save your answers. Try again.',
  ],
  QUESTIONS_FAILED: ['Hindi makuha ang mga tanong.', 'The questions couldn’t be loaded.'],

  // Finding the account by its old number
  NAGPALIT_AKO_NG_NUMBER: ['Nagpalit ka ba ng number?', 'Did you change your number?'],
  I_TYPE_ANG_NUMBER_NA_GAMIT_NG_IYONG_ACCOUNT: [
    'Ilagay ang dating number ng account mo.',
    'Enter the old number of your account.',
  ],
  OLD_NUMBER: ['Dating mobile number', 'Old mobile number'],
  FORGOT_PHONE_NUMBER: ['Hindi ko na tanda ang dating number', 'I forgot my old number'],
  VERIFYING_NUMBER: ['Chine-check ang number…', 'Checking the number…'],
  CHANGE_NEEDS_A_CALL: [
    'Hindi ito mapapalitan dito sa app. Tawagan kami para mapalitan ang number mo.',
    'This number can’t be changed in the app. Call us and we’ll change it for you.',
  ],
  MPIN_FORGOTTEN: [
    'Tawagan kami. Tutulungan ka naming patunayan na sa iyo ang account.',
    'Call us and we’ll help you prove that this account is yours.',
  ],
  MPIN_NOT_CHECKED: [
    'Hindi na-check ang password mo. Bumalik at subukan ulit, o tawagan kami.',
    'We couldn’t check your password. Go back to try again, or call us.',
  ],
  PROVE_IT_IS_YOURS: ['Patunayan muna na sa iyo ang account.', 'First, please prove that this account is yours.'],

  // The screen that checks the owner's answers
  SECURITY_QUESTIONS: ['Patunayan na ikaw ito', 'Prove it’s you'],
  TYPE_PREVIOUS_ANSWER: ['Ilagay ang mga sagot na ibinigay mo noon.', 'Enter the answers you gave before.'],
  WRONG_ANSWER: ['Mali ang sagot', 'Wrong answer'],
  ANSWERS_NOT_CHECKED: ['Hindi na-check ang mga sagot. Subukan ulit.', 'We couldn’t check your answers. Try again.'],

  // Entering the new number
  MAGPALIT_NG_NUMER: ['Ilagay ang bagong number', 'Enter your new number'],
  I_TYPE_ANG_BAGONG_NUMBER: ['Padadalhan namin ito ng OTP.', 'We’ll send it a code.'],
  OLD_MOBILE_NUMBER: ['Dating number', 'Old number'],
  NEW_MOBILE_NUMBER: ['Bagong mobile number', 'New mobile number'],
  OTP_SENDING: ['Ipinapadala ang OTP…', 'Sending your code…'],
  NUMBER_NOT_CHANGED: ['Hindi napalitan ang number. Subukan ulit.', 'We couldn’t change your number. Try again.'],
  NAPALITAN_NA_ANG_NUMBER: ['Napalitan na ang number mo', 'Your number has been changed'],
  MAG_LOGIN_GAMIT_ANG_BAGONG_NUMBER: ['Mag-log in gamit ang bagong number.', 'Log in with your new number.'],
});
