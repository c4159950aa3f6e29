/**
 * Parts of the service's messages about a wrong MPIN, in Filipino and English. The app cuts these parts out of a
 * message. The number of tries that are left, or the time when the block ends, remains.
 */
export const mpinMessageParts = {
  MAY: ['May', 'You have'],
  ERROR_MAY: ['Mali ang password. May', 'Wrong password. You have'],
  BESES_PA_PARA_SUBUKANG_MULI: ['beses pa para subukang muli', 'left to try again'],
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_1: ['Naka-block muna ang password mo hanggang', 'Your password is blocked until'],
  MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2: ['para sa seguridad ng account mo', 'to keep your account safe'],
} as const;
