/** The way on which an owner is being authorised; it goes with the events of sign-in. */
export const AUTHORIZATION_FLOW = {
  SIGN_UP: 'sign_up',
  OTP_10_DAY: 'otp_10_day',
  MPIN_10_DAY: 'mpin_10_day',
  TEN_DAY: '10_day',
  LOGIN: 'login',
} as const;
export type AuthorizationFlow = (typeof AUTHORIZATION_FLOW)[keyof typeof AUTHORIZATION_FLOW];
