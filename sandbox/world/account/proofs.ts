import { Refusal } from '../../service';
import { type Channel, open, type Store } from '../store';
import { localTime } from '../time';
import { localNumber, type World } from '../world';
import { sendCode } from './codes';

const openChannels: Store['channels'] = { sms: open, viber: open, call: open };

/**
 * The ways in which the owner can prove who they are: codes and the MPIN. Each has its status. Without a store, there
 * are only codes, because the owner is still signing up.
 */
export const authMethods = (world: World, store?: Store) => {
  const block = (until: number) => (until > world.now() ? localTime(until) : null);
  const otp = Object.entries(store?.channels ?? openChannels).map(([channel, { status, blockedUntil }]) => [
    channel,
    { status, blocked: blockedUntil > world.now(), blockedUntil: block(blockedUntil) },
  ]);
  const mpin = store && {
    blocked: store.mpinBlockedUntil > world.now(),
    blocked_until: block(store.mpinBlockedUntil),
    status: store.mpinStatus,
  };
  return { otp: Object.fromEntries(otp), mpin: mpin ?? null };
};

/** Refuses a number that isn't the number of the signed-in store. */
export const refuseOtherNumber = (signedIn: Store | undefined, mobile: unknown) => {
  if (signedIn && localNumber(mobile) !== signedIn.mobile)
    throw new Refusal(['Hindi ito ang number mo.', 'This is not your number.']);
};

/** Sends a code by text message or call. Refuses the request if the store can't get codes in this way now. */
export const sendStoreCode = (
  world: World,
  store: Store | undefined,
  mobile: unknown,
  purpose: string,
  via?: string,
) => {
  const channel = (via || 'sms') as Channel;
  const { status, blockedUntil } = (store?.channels ?? openChannels)[channel] ?? {};
  if (status !== 'ACTIVE' || Number(blockedUntil) > world.now()) {
    throw new Refusal(['Hindi makapagpadala ng OTP dito ngayon.', 'No code can be sent this way now.']);
  }
  sendCode(world, mobile, purpose, channel);
  return { uuid: world.newId('code-') };
};
