import { Refusal } from '../../service';
import { type Channel, open, type Store } from '../store';
import { localTime } from '../time';
import type { World } from '../world';
import { sendCode } from './codes';

const openChannels: Store['channels'] = { sms: open, viber: open, call: open };

/** The ways to sign in with this number now. If the number has no account, a code can be sent for a sign-up. */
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

/** Sends a code by text message or call. Refuses if this way is closed for the store. */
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
