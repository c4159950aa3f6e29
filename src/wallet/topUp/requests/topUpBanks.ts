import { restPaths } from '@/contract/paths/restPaths';
import type { TopUpBank } from '@/contract/records/topUp';
import { envConfig } from '@/core/settings/envConfig';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

/** The fees and limits for top-ups from each bank. It throws if they can't be loaded. */
export const getTopupBanks = async (): Promise<readonly TopUpBank[]> =>
  answered(
    (
      await sendSignedIn<readonly TopUpBank[] | null>({
        baseURL: envConfig.WALLETS_TOPUP_API_BASE_URL,
        path: restPaths.TOKARA_WALLET.GET_BANKS_FROM_WALLET,
      })
    ).data,
  );
