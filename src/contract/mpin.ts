/** The account's MPIN as the server knows it. */
export const MPIN_SETUP_STATUS = {
  ACTIVE: 'ACTIVE',
  FOR_NOMINATION: 'FOR_NOMINATION',
  DEVICE_VERIFICATION_PENDING: 'DEVICE_VERIFICATION_PENDING',
  DISABLED: 'DISABLED',
  RESET_REQUEST_PENDING: 'RESET_REQUEST_PENDING',
} as const;

export const MPIN_BLOCKED_TYPES = { REQUEST_FAILED: 'REQUEST_FAILED' } as const;
export const MPIN_VERIFICATION_SOURCES = { LOGIN: 'login' } as const;

/** The flow that events of a login name. */
export const loginFlow = 'Login';
