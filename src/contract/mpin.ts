/** States of the account's MPIN on the server. */
export const MPIN_SETUP_STATUS = {
  ACTIVE: 'ACTIVE',
  FOR_NOMINATION: 'FOR_NOMINATION',
  DEVICE_VERIFICATION_PENDING: 'DEVICE_VERIFICATION_PENDING',
  DISABLED: 'DISABLED',
  RESET_REQUEST_PENDING: 'RESET_REQUEST_PENDING',
} as const;

export const MPIN_BLOCKED_TYPES = { REQUEST_FAILED: 'REQUEST_FAILED' } as const;
export const MPIN_VERIFICATION_SOURCES = { LOGIN: 'login' } as const;

/** The name of the login flow in events. */
export const loginFlow = 'Login';
