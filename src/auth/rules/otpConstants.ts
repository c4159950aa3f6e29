import { texts } from '@/auth/texts';
import { nameTable } from '@/contract/names/nameTable';
import { appStrings } from '@/core/appStrings';

/** The reasons for which the app requests a one-time code. */
export const OTP_REQUEST_TYPE = nameTable([
  'login',
  'mpin_reset',
  'phone_verification',
  'TOVRA_ORDERING',
  'PASSWORD_RESET',
  'signup',
  'ESERVICES',
  'MPIN',
]);

/** The ways to send a one-time code to the owner. */
export const OTP_DELIVERY_CHANNEL = nameTable(['call', 'sms', 'viber']);
export type DeliveryChannel = keyof typeof OTP_DELIVERY_CHANNEL;

interface DeliveryConfig {
  label: string;
  /** The texts of the dialog that asks the owner to confirm before the code is sent. */
  promptModalConfig?: { TITLE: string; PRIMARY_CTA: string; SECONDARY_CTA: string; INSTRUCTION: string };
}

export const OTP_DELIVERY_CONFIG: Readonly<Record<DeliveryChannel, DeliveryConfig>> = {
  call: {
    label: texts.VOICE_CALL,
    promptModalConfig: {
      TITLE: texts.SEND_OTP_VIA_VOICE_CALL_TO,
      PRIMARY_CTA: texts.CALL_ME,
      SECONDARY_CTA: appStrings.USE_OTHER_METHODS,
      INSTRUCTION: texts.call_INSTRUCTION,
    },
  },
  viber: {
    label: texts.VIBER,
    promptModalConfig: {
      TITLE: texts.SEND_OTP_VIA_VIBER_TO,
      PRIMARY_CTA: texts.SEND_OTP_VIA_VIBER,
      SECONDARY_CTA: appStrings.USE_OTHER_METHODS,
      INSTRUCTION: texts.VIBER_INSTRUCTION,
    },
  },
  sms: { label: texts.TEXT },
};

/** Payments for which owners may have to verify their identity. */
export const TRANSACTION_TYPES = nameTable(['TELCO_LOAD', 'WALLETS_CASHIN', 'WALLETS_REMITTANCE', 'BAYAD_PAYMENT']);

export const OTP_TRANSACTION_TYPE = nameTable(['TOVRA_ORDERING', 'mpin']);
export const AUTHORIZATION_DELIVERY_CHANNEL_STATUS = nameTable(['ACTIVE', 'INACTIVE']);

/** The names of the verification methods in events. They are the same in every language. */
export const AUTHORIZATION_CHANNEL = {
  MPIN: '4-digit password',
  OTP_VIA_SMS: 'OTP via text',
  OTP_VIA_CALL: 'OTP via voice call',
  OTP_VIA_VIBER: 'OTP via viber',
} as const;

/** Limits and messages for wrong codes. */
export const AUTHORIZATION_OTP_CONFIG = {
  MAX_TRIES: 3,
  /** How many hours a login stays blocked if the service's answer doesn't say it. */
  MAX_HOURS_UNBLOCKED: 4,
  ERRORS: {
    INVALID_OTP: texts.INCORRECT_OTP_DESCRIPTION,
    INVALID_OTP_VOICE_CALL: texts.INCORRECT_OTP_VOICE_CALL_DESCRIPTION,
  },
} as const;

/** Why a code was refused. */
export const VERIFY_OTP_GQL_ERROR_CODES = {
  ATTEMPT_EXCEED: 'MS-OTP-005',
  WRONG_OTP: 'MS-OTP-004',
  EXPIRE_OTP: 'MS-OTP-006',
  BLOCK_LISTED: 'MS-OTP-002',
} as const;
