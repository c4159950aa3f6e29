import { createTexts } from '@/core/texts';

/** What owners read who set security questions, or who change the number of their account. */
export const accountSecurityTexts = createTexts({
  // The questions of a signed-in owner
  SIGURADUHING_SECURED_ANG_ACCOUNT: ['Protektahan ang account mo', 'Keep your account safe'],
  SECURITY_QUESTIONS_SUBTITLE: [
    'Kapag nagpalit ka ng number, ito ang patunay na sa iyo ang account.',
    'If you ever change your number, your answers prove that this account is yours.',
  ],
  ENTER_ANSWER: ['Isulat ang sagot', 'Write your answer'],
  SECURITY_QUESTIONS_TOAST_MESSAGE: [
    'Sagutin muna ang lahat ng kailangang tanong.',
    'Please answer all questions that are needed.',
  ],
  SOMETHING_WENT_WRONG_TRY_AGAIN: [
    'Hindi na-save ang mga sagot. Subukan ulit.',
    'Your answers were not saved. Try again.',
  ],
  QUESTIONS_FAILED: ['Hindi nakuha ang mga tanong.', 'The questions could not be loaded.'],

  // The old number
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
    'This number can’t be changed in the app. Call us and we will change it.',
  ],
  MPIN_FORGOTTEN: [
    'Tawagan kami. Tutulungan ka naming patunayan na sa iyo ang account.',
    'Call us and we will help you prove that this account is yours.',
  ],
  MPIN_NOT_CHECKED: [
    'Hindi na-check ang password mo. Bumalik at subukan ulit, o tawagan kami.',
    'Your password could not be checked. Go back to try again, or call us.',
  ],
  PROVE_IT_IS_YOURS: ['Patunayan muna na sa iyo ang account.', 'Please prove first that this account is yours.'],

  // The answers that prove the account
  SECURITY_QUESTIONS: ['Patunayan na ikaw ito', 'Prove that it is you'],
  TYPE_PREVIOUS_ANSWER: ['Ilagay ang mga sagot na ibinigay mo noon.', 'Enter the answers that you gave before.'],
  WRONG_ANSWER: ['Mali ang sagot', 'Wrong answer'],
  ANSWERS_NOT_CHECKED: ['Hindi na-check ang mga sagot. Subukan ulit.', 'Your answers were not checked. Try again.'],

  // The new number
  MAGPALIT_NG_NUMER: ['Ilagay ang bagong number', 'Enter your new number'],
  I_TYPE_ANG_BAGONG_NUMBER: ['Padadalhan namin ito ng code.', 'We will send it a code.'],
  OLD_MOBILE_NUMBER: ['Dating number', 'Old number'],
  NEW_MOBILE_NUMBER: ['Bagong mobile number', 'New mobile number'],
  OTP_SENDING: ['Ipinapadala ang OTP…', 'Sending your code…'],
  NUMBER_NOT_CHANGED: ['Hindi napalitan ang number. Subukan ulit.', 'Your number was not changed. Try again.'],
  NAPALITAN_NA_ANG_NUMBER: ['Napalitan na ang number mo', 'Your number is changed'],
  MAG_LOGIN_GAMIT_ANG_BAGONG_NUMBER: ['Mag-log in gamit ang bagong number.', 'Log in with your new number.'],
});
