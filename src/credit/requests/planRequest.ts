import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { Numeric } from '@/contract/records/values';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';

/** Asks for an installment plan with all its bills, paid or not. The answer is an `InstallmentBillSummary`. */
export const planRequest = (planId: Numeric | undefined) => ({
  baseURL: envConfig.VELORA_API_BASE_URL,
  path: restPaths.MY_LEDRA.INSTALLMENT_BILL_SUMMARY,
  params: {
    account_id: keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID),
    ledra_installment_credit_info_id: toNumber(planId),
  },
});
