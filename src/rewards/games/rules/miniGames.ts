import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { texts } from '@/rewards/games/texts';

const coinCatch = { path: 'mini-game/collect-the-coins/?account_id=', title: texts.BLOCKS_GAME };
const matchYourVudarur = { path: 'mini-game/blocks/?account_id=', title: texts.MATCH_YOUR_VUDARUR_GAME };

/** Stores that take payments by their own QR code get a different game. */
export const gameFor = (qrphCount: unknown) => (toNumber(qrphCount) > 0 ? matchYourVudarur : coinCatch);

/** The URL of the signed-in store's game. */
export const gameAddress = ({ path }: { path: string }) =>
  envConfig.MINI_GAME_BASE_URL + path + keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);

/** True for the URL that the game opens if the owner wants to know more about payments by QR code. */
export const isRedirect = (url: string, game: { path: string }) => url === `${gameAddress(game)}#redirect`;
