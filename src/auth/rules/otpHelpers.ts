import { texts } from '@/auth/texts';
import { appStrings } from '@/core/appStrings';
import { isNonEnglish } from '@/core/texts';
import type { RequestFailure } from '@/services/requests/requestFailure';
import {
  AUTHORIZATION_CHANNEL,
  AUTHORIZATION_OTP_CONFIG,
  OTP_DELIVERY_CHANNEL,
  TRANSACTION_TYPES,
} from './otpConstants';

export const isOTPFromCall = (channel?: string) => channel === OTP_DELIVERY_CHANNEL.call;
const isOTPFromViber = (channel?: string) => channel === OTP_DELIVERY_CHANNEL.viber;

/** The name under which events report how a code was sent. */
export const getAuthorizationChannel = (channel?: string) => {
  if (isOTPFromCall(channel)) return AUTHORIZATION_CHANNEL.OTP_VIA_CALL;
  return isOTPFromViber(channel) ? AUTHORIZATION_CHANNEL.OTP_VIA_VIBER : AUTHORIZATION_CHANNEL.OTP_VIA_SMS;
};

export const isFromTelcoTransaction = (type?: string) => type === TRANSACTION_TYPES.TELCO_LOAD;
export const isFromBillPayTransaction = (type?: string) => type === TRANSACTION_TYPES.BAYAD_PAYMENT;
export const isFromWalletCashInTransaction = (type?: string) => type === TRANSACTION_TYPES.WALLETS_CASHIN;
export const isFromRemittanceTransaction = (type?: string) => type === TRANSACTION_TYPES.WALLETS_REMITTANCE;

/** For example "2 tries left". If `left` is empty, the text has no number. */
export const attemptsLeft = (left: number | '' = '') =>
  `${left} ${Number(left) === 1 ? appStrings.ATTEMPT : appStrings.ATTEMPTS} ${appStrings.LEFT}`.trim();

/** The error under the digits of a wrong code. */
export const wrongCode = (left?: number) =>
  left ? `${texts.INCORRECT_OTP}. ${attemptsLeft(left)}` : texts.INCORRECT_OTP;

/** Tells the owner what to check after a wrong code. */
export const getInvalidOTPReason = (channel?: string) => {
  const { INVALID_OTP, INVALID_OTP_VOICE_CALL } = AUTHORIZATION_OTP_CONFIG.ERRORS;
  return isOTPFromCall(channel) ? INVALID_OTP_VOICE_CALL : INVALID_OTP;
};

/**
 * The number of tries left. In languages other than English, the text first says what the owner should check. If the
 * number isn't known, the text says only that.
 */
export const generateInvalidOTPTrialsMessage = (left?: number, channel = '') =>
  left === undefined
    ? getInvalidOTPReason(channel)
    : `${isNonEnglish() ? getInvalidOTPReason(channel) : ''}\n\n${attemptsLeft(left)}`;

const firstError = (error?: Partial<RequestFailure> | null) => error?.graphQLErrors?.[0];

/** One of VERIFY_OTP_GQL_ERROR_CODES. */
export const getOTPVerificationErrorCode = (error?: Partial<RequestFailure> | null) =>
  firstError(error)?.data?.code ?? firstError(error)?.code;

export const getOTPErrorRemainingVerificationAttempts = (error?: Partial<RequestFailure> | null) =>
  firstError(error)?.data?.remaining_verification_attempts as number | undefined;
