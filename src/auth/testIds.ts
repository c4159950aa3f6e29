export const testIds = {
  OTP_BUTTON: 'otp-button',
  VIBER_BUTTON: 'viber-button',
  OTP_VOICE_BUTTON: 'otp-voice-button',
} as const;
