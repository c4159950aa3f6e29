import { createTexts } from '@/core/texts';

const texts = createTexts({
  SETUP_FAILED: ['Hindi na-save ang password. Subukan ulit.', 'We couldn’t save your password. Please try again.'],
  RESET_FAILED: [
    (reason: string) => `Hindi napalitan ang password.\n${reason}`,
    (reason: string) => `Your password is unchanged.\n${reason}`,
  ],
  TOO_MANY_TRIES: ['Naabot mo na ang limit ng subok', 'You’ve used all your tries'],
});

export const CHANGE_MPIN_ERROR_MODAL = {
  failedTitle: texts.RESET_FAILED,
  maxAttemptsReachedTitle: texts.TOO_MANY_TRIES,
};

export const VERIFY_MPIN_PASSWORD_BOTTOM_SHEET = createTexts({
  TITLE_TEXT: ['Tandaan ang password na ito', 'Remember this password'],
  NOTE_TEXT: ['Hihingin ito kapag nagbabayad ka.', 'You’ll need it when you pay.'],
});

export const EDIT_MOBILE_NUMBER_MESSAGES = createTexts({
  /** Also shown if the owner enters their current number again. */
  NUMBER_MATCH_ERROR: ['May account na ang number na ito.', 'This number already has an account.'],
  INVALID_NUMBER_ERROR: ['Ilagay ang tamang mobile number', 'Enter a valid mobile number'],
});

/** Shown if a request with the MPIN fails and the server gives no reason. */
export const MPIN_SETUP_ERROR = texts.SETUP_FAILED;
