import type { MpinStatus } from '@/auth/mpin/rules/mpinSummary';
import type { DeviceBlock } from '@/auth/rules/blockedDevice';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import type { DeviceStatus } from '@/auth/signIn/requests/useGetDeviceStatus';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { serviceNow } from '@/core/serviceClock';
import { discardPhoneAnswers, phoneChangeCount, sessionOperations } from '@/core/session';
import type { MpinCheck } from '@/core/session/gate';
import { getLiveAccessToken } from '@/core/session/tokens';
import { compareDates } from '@/core/values/dates';

/**
 * The services' answers about this phone: whether it is blocked, whether the account knows it, and whether the owner
 * has to enter the MPIN. Each answer has a time after which the app asks again.
 */

const { CONTACT_NO, DEVICE_STATUS_ACCOUNT, DEVICE_STATUS_ASKED, DEVICE_STATUS_TIMESTAMP } = storageKeys;
const { IS_DEVICE_BLOCKED, IS_DEVICE_WHITELISTED, IS_EXISTING_DEVICE, IS_NEW_DEVICE } = storageKeys;
const { MPIN_HELD, MPIN_STATUS, MPIN_STATUS_ASKED, MPIN_TIMESTAMP } = storageKeys;
const { ACTIVE, DEVICE_VERIFICATION_PENDING, RESET_REQUEST_PENDING } = MPIN_SETUP_STATUS;

/** A question to the services about this phone. */
export interface Question {
  askedAt: number;
  changes: number;
  /** The number of the signed-in account. Empty before a sign-in. */
  mobile: string;
}

const signedInNumber = () => (getLiveAccessToken() ? lastTenDigits(String(keyValueStore.get(CONTACT_NO))) : '');

export const newQuestion = (): Question => ({
  askedAt: Date.now(),
  changes: phoneChangeCount(),
  mobile: signedInNumber(),
});

/** True if the phone's status hasn't changed since the app asked the services about it. */
export const isCurrent = ({ changes }: Question) => changes === phoneChangeCount();

/** The phone's time when it asked the question, and how far its clock was behind the clock of the services. */
const clockOf = ({ askedAt }: Question) => JSON.stringify({ askedAt, behind: serviceNow() - Date.now() });

/** True if it is time to ask the services again, or if the phone's clock was set back after the last question. */
const isDue = (nextTime: string, asked: string) => {
  const { askedAt = 0, behind = 0 } = keyValueStore.getJSONObject<{ askedAt: number; behind: number }>(asked);
  return Date.now() < askedAt || compareDates(Date.now() + behind, keyValueStore.get(nextTime));
};

export const deviceBlock = () => keyValueStore.getJSONObject<DeviceBlock>(IS_DEVICE_BLOCKED);
export const isPhoneBlocked = () => deviceBlock().blocked === true;

/** The service's last answer: does the account with the number `mobile` know this phone? */
interface AccountAnswer {
  mobile: string;
  isKnown: boolean;
}
const accountAnswer = () => keyValueStore.getJSONObject<AccountAnswer>(DEVICE_STATUS_ACCOUNT);

/**
 * True if the account with this number knows the phone. The services can only answer this after the account has signed
 * in.
 */
export const isPhoneKnown = (number: string) => {
  const { mobile, isKnown } = accountAnswer();
  return isKnown === true && mobile === lastTenDigits(number);
};

/** Call it when the number of the signed-in account has changed. The last answer about this account then still holds. */
export const moveAccountAnswer = (oldNumber: string) => {
  const answer = accountAnswer();
  if (answer.mobile !== lastTenDigits(oldNumber)) return;
  const mobile = lastTenDigits(String(keyValueStore.get(CONTACT_NO)));
  keyValueStore.set(DEVICE_STATUS_ACCOUNT, JSON.stringify({ ...answer, mobile }));
};

/** True if the app has no answer for the signed-in account yet, or if the answer has expired. */
export const isDeviceStatusDue = () => {
  const mobile = signedInNumber();
  return (mobile !== '' && mobile !== accountAnswer().mobile) || isDue(DEVICE_STATUS_TIMESTAMP, DEVICE_STATUS_ASKED);
};

export const keepDeviceStatus = (answer: DeviceStatus, question: Question) => {
  const { isDeviceBlocked: blocked, msg: message, blockedTime, blockedUntil } = answer;
  keyValueStore.multiSet([
    [IS_DEVICE_BLOCKED, JSON.stringify({ blocked, message, blockedTime, blockedUntil })],
    [DEVICE_STATUS_TIMESTAMP, answer.nextCallTime],
    [DEVICE_STATUS_ASKED, clockOf(question)],
    [IS_EXISTING_DEVICE, answer.isDeviceExisting ?? false],
    [IS_NEW_DEVICE, answer.isDeviceExisting === false],
    [IS_DEVICE_WHITELISTED, answer.isDeviceWhitelisted ?? false],
  ]);
  // The app may have loaded the account's new number since it asked.
  const mobile = question.mobile && signedInNumber();
  if (!mobile) return;
  const account: AccountAnswer = { mobile, isKnown: answer.isDeviceExisting ?? false };
  keyValueStore.set(DEVICE_STATUS_ACCOUNT, JSON.stringify(account));
};

/**
 * Stores whether the check of an MPIN has blocked this phone. After a block, the app asks the services again when the
 * owner returns to the app.
 */
export const keepDeviceBlock = (block: DeviceBlock) => {
  if (block.blocked === undefined) return;
  keyValueStore.set(IS_DEVICE_BLOCKED, JSON.stringify(block));
  if (!block.blocked) return;
  keyValueStore.set(DEVICE_STATUS_TIMESTAMP, '');
  discardPhoneAnswers();
};

/** Call it when the owner has entered the right MPIN, or set a new one. The phone then no longer counts as new. */
export const resetIsNewDeviceFlag = () => {
  keyValueStore.set(IS_NEW_DEVICE, false);
  discardPhoneAnswers();
};

export const storedMpinStatus = () => keyValueStore.getJSONObject<MpinStatus>(MPIN_STATUS);

/**
 * True if the app stays locked while the owner waits for the call centre to reset the MPIN. If `MPIN_HELD` isn't
 * stored, the app stays locked only if the account doesn't know this phone.
 */
const isHeldDuringCall = () => keyValueStore.getBoolean(MPIN_HELD) ?? !isPhoneKnown(signedInNumber());

/** Returns whether the owner still has to enter the MPIN. Without an argument, the stored status decides. */
export const mpinCheckOf = ({ status } = storedMpinStatus()): MpinCheck => {
  if (!status) return 'unknown';
  const isHeld = status === RESET_REQUEST_PENDING && isHeldDuringCall();
  return isHeld || status === DEVICE_VERIFICATION_PENDING ? 'held' : 'proved';
};

/**
 * Checks again whether the owner has to enter the MPIN. Call it when the services have answered whether the account
 * knows this phone.
 */
export const recheckMpin = (check: MpinCheck) =>
  check === 'held' && storedMpinStatus().status === RESET_REQUEST_PENDING ? mpinCheckOf() : check;

export const isMpinStatusDue = () => !storedMpinStatus().status || isDue(MPIN_TIMESTAMP, MPIN_STATUS_ASKED);

export const keepMpinStatus = (answer: MpinStatus, question: Question) => {
  // The status `RESET_REQUEST_PENDING` doesn't show whether the owner has to enter the MPIN, so it doesn't change
  // `MPIN_HELD`.
  if (answer.status !== RESET_REQUEST_PENDING) {
    keyValueStore.set(MPIN_HELD, answer.status === DEVICE_VERIFICATION_PENDING);
  }
  keyValueStore.multiSet([
    [MPIN_STATUS, JSON.stringify(answer)],
    [MPIN_TIMESTAMP, answer.nextCallTime],
    [MPIN_STATUS_ASKED, clockOf(question)],
  ]);
};

const statusAlone = (status: string) => [MPIN_STATUS, JSON.stringify({ status })] as const;

/** The values that the phone stores once the owner has entered the right MPIN. */
export const mpinProofMarks = [statusAlone(ACTIVE), [MPIN_HELD, false]] as const;

/** Call it when the owner has entered the MPIN or set a new one. Both verify the owner on this phone. */
export const keepMpinProof = () => {
  // Delete the old value first, because a full phone may not store the new one.
  keyValueStore.deleteItem(MPIN_HELD);
  keyValueStore.multiSet(mpinProofMarks);
  sessionOperations.setMPINVerified(true);
};

/**
 * Call it after the owner has asked the call centre for a new MPIN. The app then stays locked until the owner has
 * entered an MPIN, or the server says that none is needed.
 */
export const awaitMpinReset = () =>
  keyValueStore.multiSet([statusAlone(DEVICE_VERIFICATION_PENDING), [MPIN_TIMESTAMP, '']]);

/**
 * Call it at each sign-in, so that the app asks the services again about this phone. Until they answer, a known phone
 * stays known. If the owner signs in with another number than the last time, an MPIN that was entered before no longer
 * counts, because it may have been the MPIN of another account.
 */
export const forgetPhoneAnswers = (number: string) => {
  // An answer that comes from now on may be about the former account.
  discardPhoneAnswers();
  const isOther = lastTenDigits(number) !== lastTenDigits(String(keyValueStore.get(CONTACT_NO)));
  // A login by password has no number. The account may be the same then, so a phone that was locked stays locked.
  const isForgotten = isOther && (number !== '' || keyValueStore.getBoolean(MPIN_HELD) === false);
  keyValueStore.multiRemove([
    DEVICE_STATUS_TIMESTAMP,
    MPIN_STATUS,
    MPIN_TIMESTAMP,
    ...(isForgotten ? [MPIN_HELD] : []),
  ]);
};
