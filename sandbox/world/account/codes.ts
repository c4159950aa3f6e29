import { Refusal } from '../../service';
import type { Channel } from '../store';
import { hour } from '../time';
import { localNumber, perWorld, type World } from '../world';

/** A code is valid for five minutes and three tries. A new code replaces the last one, but wrong tries still add up. */
interface SentCode {
  mobile: string;
  purpose: string;
  channel: Channel;
  code: string;
  sentAt: number;
  triesLeft: number;
  used: boolean;
}

const lifetime = 5 * 60_000;
const tries = 3;
const blockedFor = 15 * 60_000;
/**
 * After so many wrong tries within an hour, no further code is sent. All codes for one number and purpose count
 * together.
 */
const wrongTries = 9;

export const sentCodes = perWorld((): SentCode[] => []);

/**
 * The purpose of codes for a store's customers. If an owner has the same number, wrong codes here don't block the
 * owner's sign-in.
 */
export const customerPurpose = 'customer of ';

/** Everybody who tries the app by hand gets this code, because they don't have the store owners' phones. */
export const usualCode = '123456';

const codesFor = (world: World, mobile: unknown, purpose: string) => {
  const number = localNumber(mobile);
  return sentCodes(world).filter((one) => one.mobile === number && one.purpose === purpose);
};

export const sendCode = (world: World, mobile: unknown, purpose: string, channel: Channel = 'sms') => {
  const codes = sentCodes(world);
  const earlier = codesFor(world, mobile, purpose);
  const wrong = earlier
    .slice(earlier.findLastIndex(({ used }) => used) + 1)
    .filter(({ sentAt }) => sentAt > world.now() - hour)
    .reduce((sum, { triesLeft }) => sum + tries - triesLeft, 0);
  if (wrong >= wrongTries) {
    throw new Refusal([
      'Maraming maling OTP. Subukan ulit pagkalipas ng isang oras.',
      'Too many wrong codes. Try again in an hour.',
    ]);
  }
  const code = world.freshCodes ? `${654_321 + codes.length * 1_117}` : usualCode;
  codes.push({
    mobile: localNumber(mobile),
    purpose,
    channel,
    code,
    sentAt: world.now(),
    triesLeft: tries,
    used: false,
  });
};

const refusal = (words: Refusal['words'], code: string, left?: number) =>
  new Refusal(words, { code, data: { code, remaining_verification_attempts: left } });

/** Accepts the newest code for that number and purpose, once. Refuses any other code, as the service does. */
export const checkCode = (world: World, mobile: unknown, purpose: string, code: unknown) => {
  const sent = codesFor(world, mobile, purpose).at(-1);
  if (!sent || sent.used || world.now() > sent.sentAt + lifetime)
    throw refusal(['Luma na ang OTP. Pindutin ang Ipadala ulit.', 'This code is too old. Tap Resend.'], 'MS-OTP-006');
  if (sent.triesLeft > 0 && sent.code === String(code)) {
    sent.used = true;
    return;
  }
  if (sent.triesLeft > 1) throw refusal('Incorrect OTP', 'MS-OTP-004', --sent.triesLeft);
  sent.triesLeft = 0;
  const store = purpose.startsWith(customerPurpose) ? undefined : world.storeByMobile(mobile);
  if (store) store.channels[sent.channel] = { status: 'ACTIVE', blockedUntil: world.now() + blockedFor };
  throw refusal(['Naubos na ang mga subok.', 'No tries left.'], 'MS-OTP-005', 0);
};

/** True if the newest code for that number and purpose was entered, and was sent less than half an hour ago. */
export const wasVerified = (world: World, mobile: unknown, purpose: string) => {
  const sent = codesFor(world, mobile, purpose).at(-1);
  return Boolean(sent?.used && world.now() < sent.sentAt + 6 * lifetime);
};
