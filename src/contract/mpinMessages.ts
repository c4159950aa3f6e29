/**
 * Parts of the service's messages about a wrong MPIN, in Filipino and English. The app removes these parts from a
 * message to get the number of tries left, or the time when the block ends.
 */
export const mpinMessageParts = {
  MAY: ['May', 'You have'],
  ERROR_MAY: ['Mali ang password. May', 'Wrong password. You have'],
  BESES_PA_PARA_SUBUKANG_MULI: ['beses pa para subukang muli', 'left to try again'],
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_1: ['Naka-block muna ang password mo hanggang', 'Your password is blocked until'],
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2: ['para sa seguridad ng account mo', 'to keep your account safe'],
} as const;
