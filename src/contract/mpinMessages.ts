/**
 * Parts of the service's messages about a wrong MPIN, in Filipino and English. The number of tries left, or the time
 * until which it is blocked, stands between two of them; the app finds it by cutting them out.
 */
export const mpinMessageParts = {
  MAY: ['May', 'You have'],
  ERROR_MAY: ['Mali ang password. May', 'Wrong password. You have'],
  BESES_PA_PARA_SUBUKANG_MULI: ['beses pa para subukang muli', 'left to try again'],
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_1: ['Naka-block muna ang password mo hanggang', 'Your password is blocked until'],
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2: ['para sa seguridad ng account mo', 'to keep your account safe'],
} as const;
