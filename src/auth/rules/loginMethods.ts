import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { AUTHORIZATION_DELIVERY_CHANNEL_STATUS } from './otpConstants';

type Time = string | null;

/** Which ways of proving who one is a store may use now, and until when the others are blocked. */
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

/** The answer about a login and the one about a payment name the end of an MPIN's block apart. */
export interface AuthMethodsAnswer {
  otp?: { sms?: Channel; viber?: Channel; call?: Channel } | null;
  mpin?: { status?: string; blocked?: boolean; blockedUntil?: string; blocked_until?: string } | null;
}

/** When the first of these blocked ways opens again: "Dec 23, 8:14 PM". Empty when it isn't known. */
export const firstOpening = (ways: readonly { blockedUntilTime?: Time }[]) =>
  formatDate(ways.flatMap(({ blockedUntilTime }) => blockedUntilTime || []).sort()[0], dateFormats.MMMDhmmA);

/** Before the first answer every way is hidden and blocked. */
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

/** One of which no block is told is open: the service refuses by itself. */
const channel = (told?: Channel) => ({
  show: told?.status === AUTHORIZATION_DELIVERY_CHANNEL_STATUS.ACTIVE,
  blocked: !told || Boolean(told.blocked),
  until: told?.blockedUntil ?? null,
});

/** While the service tells of no way at all, the MPIN may be tried. */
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
