import type { DeviceBlock } from '@/auth/rules/blockedDevice';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';

const { IS_DEVICE_BLOCKED, DEVICE_STATUS_TIMESTAMP, MPIN_HELD, MPIN_STATUS, MPIN_TIMESTAMP } = storageKeys;
const { ACCESS_TOKEN_RESET_MPIN, REFRESH_TOKEN_RESET_MPIN } = storageKeys;

/** Keeps what the server says of this device. Whether a block still holds is asked at the next start. */
export const keepDeviceBlock = (block: DeviceBlock) => {
  keyValueStore.set(IS_DEVICE_BLOCKED, JSON.stringify(block));
  if (block.blocked) keyValueStore.set(DEVICE_STATUS_TIMESTAMP, '');
};

const keepMpinStatus = (status: string) => keyValueStore.set(MPIN_STATUS, JSON.stringify({ status }));

/** The owner has entered the MPIN, or set a new one: this device is theirs. */
export const keepMpinProof = () => {
  keyValueStore.deleteItem(MPIN_HELD);
  keepMpinStatus(MPIN_SETUP_STATUS.ACTIVE);
  sessionOperations.setMPINVerified(true);
};

/** A call will follow. Until then the device counts as unproved, unless the server says otherwise at the next start. */
export const awaitMpinReset = () => {
  keepMpinStatus(MPIN_SETUP_STATUS.DEVICE_VERIFICATION_PENDING);
  keyValueStore.set(MPIN_TIMESTAMP, '');
};

/** What was known of one account's MPIN says nothing about the next. */
export const forgetMpinStatus = () => keyValueStore.multiRemove([MPIN_STATUS, MPIN_TIMESTAMP]);

interface ResetTokens {
  accessToken?: string | null;
  refreshToken?: string | null;
}

/** Lets an owner who isn't signed in set a new MPIN, and do nothing else. */
export const keepMpinResetTokens = (tokens?: ResetTokens | null) =>
  keyValueStore.multiSet([
    [ACCESS_TOKEN_RESET_MPIN, tokens?.accessToken ?? ''],
    [REFRESH_TOKEN_RESET_MPIN, tokens?.refreshToken ?? ''],
  ]);

export const dropMpinResetTokens = () => keyValueStore.multiRemove([ACCESS_TOKEN_RESET_MPIN, REFRESH_TOKEN_RESET_MPIN]);
