import { Refusal } from '../../service';
import type { Channel } from '../store';
import { hour } from '../time';
import { localNumber, perWorld, type World } from '../world';

/** A code that was sent. It is valid for five minutes, and for three tries. */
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
 * After this many wrong tries within an hour, no new code is sent. The tries are counted separately for each phone
 * number and purpose.
 */
const wrongTries = 9;

export const sentCodes = perWorld((): SentCode[] => []);

/**
 * The purpose of a code for a customer begins with these words. If the customer owns a store too, wrong tries don't
 * block that store.
 */
export const customerPurpose = 'customer of ';

/** By default every code is this one, so that people who try the app by hand need no phone. */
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

/** Checks a typed code. Only the newest code for this phone number and purpose is accepted, and only once. */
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

/**
 * True if the owner has entered the newest code for this number and purpose, and the code is less than half an hour
 * old.
 */
export const wasVerified = (world: World, mobile: unknown, purpose: string) => {
  const sent = codesFor(world, mobile, purpose).at(-1);
  return Boolean(sent?.used && world.now() < sent.sentAt + 6 * lifetime);
};
