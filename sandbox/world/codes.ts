import { Refusal } from '../service';
import { inLanguage } from '../settings';
import type { Channel } from './stores';
import { localNumber, perWorld, type World } from './world';

/** One-time codes last five minutes and three tries, and a new one ends the one before. */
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
const tooOld = ['Luma na ang OTP. Pindutin ang Ipadala ulit.', 'This code is too old. Tap Resend.'] as const;

export const sentCodes = perWorld((): SentCode[] => []);

/** The code that everyone gets who tries the app by hand, without the phone of its store owners. */
export const usualCode = '123456';

export const sendCode = (world: World, mobile: unknown, purpose: string, channel: Channel = 'sms') => {
  const codes = sentCodes(world);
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

const refusal = (message: string, code: string, left?: number) =>
  new Refusal(message, { code, data: { code, remaining_verification_attempts: left } });

/** Passes for the newest code of that number and purpose, once; refuses anything else as the service does. */
export const checkCode = (world: World, mobile: unknown, purpose: string, code: unknown) => {
  const number = localNumber(mobile);
  const sent = sentCodes(world).findLast((one) => one.mobile === number && one.purpose === purpose);
  if (!sent || sent.used || world.now() > sent.sentAt + lifetime)
    throw refusal(inLanguage(world, tooOld), 'MS-OTP-006');
  if (sent.triesLeft > 0 && sent.code === String(code)) {
    sent.used = true;
    return;
  }
  if (sent.triesLeft > 1) throw refusal('Incorrect OTP', 'MS-OTP-004', --sent.triesLeft);
  sent.triesLeft = 0;
  const store = world.storeByMobile(number);
  if (store) store.channels[sent.channel] = { status: 'ACTIVE', blockedUntil: world.now() + blockedFor };
  throw refusal('Too many tries.', 'MS-OTP-005', 0);
};

/** Whether that number has entered its newest code of this purpose, a short while ago. */
export const wasVerified = (world: World, mobile: unknown, purpose: string) => {
  const number = localNumber(mobile);
  const sent = sentCodes(world).findLast((one) => one.mobile === number && one.purpose === purpose);
  return Boolean(sent?.used && world.now() < sent.sentAt + 6 * lifetime);
};
