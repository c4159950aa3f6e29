import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { AUTHORIZATION_DELIVERY_CHANNEL_STATUS } from './otpConstants';

type Time = string | null;

/** The verification methods. Each one can be hidden, or blocked until a certain time. */
export interface LoginMethods {
  smsOTPShow: boolean;
  smsOTPBlocked: boolean;
  smsOTPBlockedUntil: Time;
  viberOTPShow: boolean;
  viberOTPBlocked: boolean;
  viberOTPBlockedUntil: Time;
  callOTPShow: boolean;
  callOTPBlocked: boolean;
  callOTPlockedUntil: Time;
  mpinShow: boolean;
  mpinBlocked: boolean;
  mpinBlockedUntil: Time;
  mpinStatus?: string | null;
}

interface Channel {
  status?: string;
  blocked?: boolean;
  blockedUntil?: string;
}

/** For the MPIN, the service sends `blockedUntil` before a login, but `blocked_until` before a payment. */
export interface AuthMethodsAnswer {
  otp?: { sms?: Channel; viber?: Channel; call?: Channel } | null;
  mpin?: { status?: string; blocked?: boolean; blockedUntil?: string; blocked_until?: string } | null;
}

/**
 * The earliest time at which the owner can use one of the blocked methods again, such as "Dec 23, 8:14 PM". Empty if no
 * time is known.
 */
export const earliestOpening = (ways: readonly { blockedUntilTime?: Time }[]) =>
  formatDate(ways.flatMap(({ blockedUntilTime }) => blockedUntilTime || []).sort()[0], dateFormats.MMMDhmmA);

/** Used until the server has answered. Every verification method is hidden and blocked. */
export const noLoginMethods: LoginMethods = {
  smsOTPShow: false,
  smsOTPBlocked: true,
  smsOTPBlockedUntil: null,
  viberOTPShow: false,
  viberOTPBlocked: true,
  viberOTPBlockedUntil: null,
  callOTPShow: false,
  callOTPBlocked: true,
  callOTPlockedUntil: null,
  mpinShow: false,
  mpinBlocked: true,
  mpinBlockedUntil: null,
};

const { FOR_NOMINATION, DEVICE_VERIFICATION_PENDING, DISABLED, RESET_REQUEST_PENDING } = MPIN_SETUP_STATUS;
const unavailable: readonly unknown[] = [FOR_NOMINATION, DEVICE_VERIFICATION_PENDING, DISABLED, RESET_REQUEST_PENDING];

/**
 * Reads what the service says about one way to send a code. The way counts as blocked if the service says so, or if the
 * service doesn't list it.
 */
const channel = (told?: Channel) => ({
  show: told?.status === AUTHORIZATION_DELIVERY_CHANNEL_STATUS.ACTIVE,
  blocked: !told || Boolean(told.blocked),
  until: told?.blockedUntil ?? null,
});

/** If the whole answer is missing, the owner may still try the MPIN. */
export const toLoginMethods = (answer?: AuthMethodsAnswer | null): LoginMethods => {
  const { otp, mpin } = answer ?? {};
  const [sms, viber, call] = [otp?.sms, otp?.viber, otp?.call].map(channel) as [Way, Way, Way];
  const mpinShow = (!answer || Boolean(mpin)) && !unavailable.includes(mpin?.status);
  return {
    smsOTPShow: sms.show,
    smsOTPBlocked: sms.blocked,
    smsOTPBlockedUntil: sms.until,
    viberOTPShow: viber.show,
    viberOTPBlocked: viber.blocked,
    viberOTPBlockedUntil: viber.until,
    callOTPShow: call.show,
    callOTPBlocked: call.blocked,
    callOTPlockedUntil: call.until,
    mpinShow,
    mpinBlocked: !mpinShow || Boolean(mpin?.blocked),
    mpinBlockedUntil: (mpinShow && (mpin?.blockedUntil ?? mpin?.blocked_until)) || null,
    mpinStatus: mpin?.status ?? null,
  };
};
type Way = ReturnType<typeof channel>;
