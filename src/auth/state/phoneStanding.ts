import type { MpinStatus } from '@/auth/mpin/rules/mpinSummary';
import type { DeviceBlock } from '@/auth/rules/blockedDevice';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import type { DeviceStatus } from '@/auth/signIn/requests/useGetDeviceStatus';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { serviceNow } from '@/core/serviceClock';
import { outdateAnswers, sessionOperations, standingChanges } from '@/core/session';
import type { MpinCheck } from '@/core/session/gate';
import { getLiveAccessToken } from '@/core/session/tokens';
import { compareDates } from '@/core/values/dates';

/**
 * What the services have said of this phone: whether they have blocked it, whether the account knows it, and whether
 * they want the MPIN on it. Not known is never a "no", and an answer holds from when it was asked for.
 */

const { CONTACT_NO, DEVICE_STATUS_ACCOUNT, DEVICE_STATUS_ASKED, DEVICE_STATUS_TIMESTAMP } = storageKeys;
const { IS_DEVICE_BLOCKED, IS_DEVICE_WHITELISTED, IS_EXISTING_DEVICE, IS_NEW_DEVICE } = storageKeys;
const { MPIN_HELD, MPIN_STATUS, MPIN_STATUS_ASKED, MPIN_TIMESTAMP } = storageKeys;
const { ACTIVE, DEVICE_VERIFICATION_PENDING, RESET_REQUEST_PENDING } = MPIN_SETUP_STATUS;

// Questions

/** A question that is on its way to the services. */
export interface Question {
  askedAt: number;
  changes: number;
  /** The number of the account that asks; empty before a sign-in. */
  mobile: string;
}

const signedInNumber = () => (getLiveAccessToken() ? lastTenDigits(String(keyValueStore.get(CONTACT_NO))) : '');

export const newQuestion = (): Question => ({
  askedAt: Date.now(),
  changes: standingChanges(),
  mobile: signedInNumber(),
});

/** Whether nothing has happened since that its answer can't know of. */
export const isCurrent = ({ changes }: Question) => changes === standingChanges();

/** How the phone's clock stood when the question left, and how far behind that of the services it was. */
const clockOf = ({ askedAt }: Question) => JSON.stringify({ askedAt, behind: serviceNow() - Date.now() });

/** Once its time has come, and on a clock that was set back behind the last answer. */
const isDue = (nextTime: string, asked: string) => {
  const { askedAt = 0, behind = 0 } = keyValueStore.getJSONObject<{ askedAt: number; behind: number }>(asked);
  return Date.now() < askedAt || compareDates(Date.now() + behind, keyValueStore.get(nextTime));
};

// The phone

export const deviceBlock = () => keyValueStore.getJSONObject<DeviceBlock>(IS_DEVICE_BLOCKED);
export const isPhoneBlocked = () => deviceBlock().blocked === true;

/** The last account that has asked, and whether it knows this phone. */
interface AccountAnswer {
  mobile: string;
  isKnown: boolean;
}
const accountAnswer = () => keyValueStore.getJSONObject<AccountAnswer>(DEVICE_STATUS_ACCOUNT);

/**
 * True if the account with this number knows the phone. Only an answer to that account counts: before a sign-in, the
 * services can't tell for which account they are asked.
 */
export const isPhoneKnown = (number: string) => {
  const { mobile, isKnown } = accountAnswer();
  return isKnown === true && mobile === lastTenDigits(number);
};

/** Each account asks once after its sign-in, then whenever the last answer has run out. */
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
  const { mobile } = question;
  if (!mobile) return;
  const account: AccountAnswer = { mobile, isKnown: answer.isDeviceExisting ?? false };
  keyValueStore.set(DEVICE_STATUS_ACCOUNT, JSON.stringify(account));
};

/** Keeps what the check of an MPIN says of this phone. Whether a block still holds is asked when the owner comes back. */
export const keepDeviceBlock = (block: DeviceBlock) => {
  if (block.blocked === undefined) return;
  keyValueStore.set(IS_DEVICE_BLOCKED, JSON.stringify(block));
  if (!block.blocked) return;
  keyValueStore.set(DEVICE_STATUS_TIMESTAMP, '');
  outdateAnswers();
};

/** The MPIN was right on this phone. */
export const resetIsNewDeviceFlag = () => {
  keyValueStore.set(IS_NEW_DEVICE, false);
  outdateAnswers();
};

// The MPIN on it

export const storedMpinStatus = () => keyValueStore.getJSONObject<MpinStatus>(MPIN_STATUS);

/** What a status asks of the owner: by default the one that is known. */
export const mpinCheckOf = ({ status } = storedMpinStatus()): MpinCheck => {
  if (!status) return 'unknown';
  const isHeld = status === RESET_REQUEST_PENDING && keyValueStore.getBoolean(MPIN_HELD);
  return isHeld || status === DEVICE_VERIFICATION_PENDING ? 'held' : 'proved';
};

export const isMpinStatusDue = () => !storedMpinStatus().status || isDue(MPIN_TIMESTAMP, MPIN_STATUS_ASKED);

export const keepMpinStatus = (answer: MpinStatus, question: Question) => {
  // A held owner who asks to be called has proved nothing by it.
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

/** What a login by MPIN leaves on the phone. */
export const provedByLogin = statusAlone(ACTIVE);

/** The owner has entered the MPIN, or set a new one: this device is theirs. */
export const keepMpinProof = () => {
  keyValueStore.deleteItem(MPIN_HELD);
  keyValueStore.multiSet([statusAlone(ACTIVE)]);
  sessionOperations.setMPINVerified(true);
};

/** A call will follow. Until then the device counts as unproved, unless the server says otherwise. */
export const awaitMpinReset = () =>
  keyValueStore.multiSet([statusAlone(DEVICE_VERIFICATION_PENDING), [MPIN_TIMESTAMP, '']]);

/**
 * The services are asked anew about each account that signs in. Until they answer, an account that knew this phone still
 * does.
 */
export const forgetAccountStanding = () =>
  keyValueStore.multiRemove([DEVICE_STATUS_TIMESTAMP, MPIN_STATUS, MPIN_TIMESTAMP]);
