import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

const { ACCESS_TOKEN_RESET_MPIN, REFRESH_TOKEN_RESET_MPIN } = storageKeys;

interface ResetTokens {
  accessToken?: string | null;
  refreshToken?: string | null;
}

/** Stores the tokens for setting a new MPIN without a sign-in. They can't be used for anything else. */
export const keepMpinResetTokens = (tokens?: ResetTokens | null) =>
  keyValueStore.multiSet([
    [ACCESS_TOKEN_RESET_MPIN, tokens?.accessToken ?? ''],
    [REFRESH_TOKEN_RESET_MPIN, tokens?.refreshToken ?? ''],
  ]);

export const dropMpinResetTokens = () => keyValueStore.multiRemove([ACCESS_TOKEN_RESET_MPIN, REFRESH_TOKEN_RESET_MPIN]);
