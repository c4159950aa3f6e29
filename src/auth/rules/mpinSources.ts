/** Why the MPIN screens were opened. */
export const MPIN_SOURCES = {
  LOGIN: 'login',
  EDIT_MOBILE_NUMBER: 'edit_mobile_number',
  CREATE: 'create',
  VERIFICATION: 'verification',
  MPIN_RESET: 'mpin_reset',
  RISK_AUTH: 'risk_auth',
  SECURITY_QUESTIONS: 'security_questions',
} as const;
