import { restPaths } from '@/contract/paths/restPaths';
import type { TopUpBank } from '@/contract/records/topUp';
import { envConfig } from '@/core/settings/envConfig';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

/** What a top-up from each bank costs, and its limits. It throws when that can't be had. */
export const getTopupBanks = async (): Promise<readonly TopUpBank[]> =>
  answered(
    (
      await sendSignedIn<readonly TopUpBank[] | null>({
        baseURL: envConfig.WALLETS_TOPUP_API_BASE_URL,
        path: restPaths.TOKARA_WALLET.GET_BANKS_FROM_WALLET,
      })
    ).data,
  );
