import { type Call, Refusal, type Service, unauthenticated } from '../../service';
import { inLanguage } from '../../settings';
import { refuseOtherNumber } from '../../world/account/proofs';
import { storeOfMpinReset } from '../../world/account/tokens';
import { mpinTries, type Store } from '../../world/store';
import { localTime } from '../../world/time';
import { noAccount, perWorld } from '../../world/world';

const schema = `
  type MpinStatus { status: String show_mpin_setup: Boolean next_call_time: String message: String }
  type MpinReminder { show_reminder: Boolean }
  type MpinResetRequest { message: String last_reset: String }
  type DeviceStatus {
    is_device_blocked: Boolean next_call_time: String msg: String blocked_time: Int blocked_until: String
    is_device_existing: Boolean is_device_whitelisted: Boolean
  }
  extend type Query {
    get_device_status(bypass: Boolean): DeviceStatus
    get_mpin_status: MpinStatus
    get_mpin_setup_reminder: MpinReminder
  }
  extend type Mutation {
    set_mpin(mpin: String, mobile_number: String, device_intelligence: JSON): Acknowledgement
    reset_mpin(mpin: String, mobile_number: String, device_intelligence: JSON): Acknowledgement
    request_mpin_reset_by_mobile(mobile_number: String): MpinResetRequest
    request_mpin_reset: MpinResetRequest
    skip_mpin_setup_reminder: Acknowledgement
  }
`;

const checkAgainAfter = 15 * 60_000;
const remindersSkipped = perWorld(() => new Set<string>());

interface NewMpin {
  mpin?: string;
  mobile_number?: string;
}

const saveMpin = (call: Call, { mpin, mobile_number }: NewMpin, store = call.store) => {
  refuseOtherNumber(store, mobile_number);
  if (!/^\d{4}$/.test(String(mpin))) throw new Refusal(['May 4 na numero ang password.', 'A password has 4 digits.']);
  Object.assign(store, { mpin, mpinStatus: 'ACTIVE', mpinTriesLeft: mpinTries, mpinBlockedUntil: 0 });
  return { message: inLanguage(call.world, ['Naka-save na ang password mo.', 'Your password is saved.']) };
};

const requestReset = ({ world }: Call, store: Store) => {
  // The owner only asks us to call. This doesn't verify the phone, so `DEVICE_VERIFICATION_PENDING` stays.
  if (store.mpinStatus !== 'DEVICE_VERIFICATION_PENDING') store.mpinStatus = 'RESET_REQUEST_PENDING';
  const message = inLanguage(world, ['Tatawagan ka namin sa loob ng 12 oras.', 'We will call you within 12 hours.']);
  return { message, last_reset: localTime(world.now()) };
};

export default {
  schema,
  graphql: {
    get_device_status: (_: object, { world }: Call) => ({
      is_device_blocked: world.device.blocked,
      next_call_time: localTime(world.now() + checkAgainAfter),
      msg: world.device.message,
      blocked_time: world.device.blockedTime,
      blocked_until: world.device.blockedUntil,
      is_device_existing: world.device.existing,
      is_device_whitelisted: world.device.whitelisted,
    }),
    get_mpin_status: (_: object, { world, store }: Call) => ({
      status: store.mpinStatus,
      show_mpin_setup: store.mpinStatus !== 'DISABLED',
      next_call_time: localTime(world.now() + checkAgainAfter),
      message: inLanguage(world, [
        'Ilagay ang password mo para magamit ang account sa phone na ito.',
        'Enter your password to use your account on this phone.',
      ]),
    }),
    get_mpin_setup_reminder: (_: object, { world, store }: Call) => ({
      show_reminder: store.mpinStatus === 'FOR_NOMINATION' && !remindersSkipped(world).has(store.username),
    }),
    skip_mpin_setup_reminder: (_: object, { world, store }: Call) => {
      remindersSkipped(world).add(store.username);
      return { message: 'OK' };
    },
    set_mpin: (args: NewMpin, call: Call) => saveMpin(call, args),
    reset_mpin: (args: NewMpin, call: Call) => {
      const store = call.visitor ?? storeOfMpinReset(call.world, call.headers);
      if (!store) throw unauthenticated();
      return saveMpin(call, args, store);
    },
    request_mpin_reset_by_mobile: ({ mobile_number }: { mobile_number?: string }, call: Call) => {
      refuseOtherNumber(call.visitor, mobile_number);
      const store = call.world.storeByMobile(mobile_number);
      if (!store) throw new Refusal(noAccount);
      return requestReset(call, store);
    },
    request_mpin_reset: (_: object, call: Call) => requestReset(call, call.store),
  },
} satisfies Service;
