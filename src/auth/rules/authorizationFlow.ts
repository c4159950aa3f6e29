/** The flows in which an owner can be authorised. The events of a sign-in report them. */
export const AUTHORIZATION_FLOW = {
  SIGN_UP: 'sign_up',
  OTP_10_DAY: 'otp_10_day',
  MPIN_10_DAY: 'mpin_10_day',
  TEN_DAY: '10_day',
  LOGIN: 'login',
} as const;
export type AuthorizationFlow = (typeof AUTHORIZATION_FLOW)[keyof typeof AUTHORIZATION_FLOW];
