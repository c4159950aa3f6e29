/** Why an owner has to verify their identity, such as for a sign-up or a login. Events report this value. */
export const AUTHORIZATION_FLOW = {
  SIGN_UP: 'sign_up',
  OTP_10_DAY: 'otp_10_day',
  MPIN_10_DAY: 'mpin_10_day',
  TEN_DAY: '10_day',
  LOGIN: 'login',
} as const;
export type AuthorizationFlow = (typeof AUTHORIZATION_FLOW)[keyof typeof AUTHORIZATION_FLOW];
