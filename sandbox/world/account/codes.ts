import { Refusal } from '../../service';
import type { Channel } from '../store';
import { hour } from '../time';
import { localNumber, perWorld, type World } from '../world';

/** One-time codes last five minutes and three tries, and a new one ends the one before. Wrong tries add up. */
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
/** Wrong tries in an hour, over all codes of one number and purpose, after which no further code is sent. */
const wrongTries = 9;

export const sentCodes = perWorld((): SentCode[] => []);

/** What a store's customer proves by a code. Their number may be that of an owner, whose sign-in it leaves alone. */
export const customerPurpose = 'customer of ';

/** The code that everyone gets who tries the app by hand, without the phone of its store owners. */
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

/** Passes for the newest code of that number and purpose, once; refuses anything else as the service does. */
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

/** Whether that number has entered its newest code of this purpose, a short while ago. */
export const wasVerified = (world: World, mobile: unknown, purpose: string) => {
  const sent = codesFor(world, mobile, purpose).at(-1);
  return Boolean(sent?.used && world.now() < sent.sentAt + 6 * lifetime);
};
