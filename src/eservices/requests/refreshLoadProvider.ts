import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { LoadProvider } from '@/contract/records/eServiceProvider';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { updateTelcoMerchantData } from '@/eservices/state/savedServices';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface Answer {
  telcoProviderDetail?: { status?: string | number };
}

/** Loads the current status of a provider that was down. If the request fails, the old status stays. */
export const refreshLoadProvider = async (provider: LoadProvider): Promise<LoadProvider> => {
  try {
    const { data } = await sendSignedIn<Answer | null>({
      baseURL: envConfig.TELCO_API_BASE_URL,
      path: eServicePaths.telco.GET_PROVIDER_STATUS,
      params: { key: provider.key },
    });
    const status = toNumber(data?.telcoProviderDetail?.status);
    updateTelcoMerchantData({ id: provider.id, status: status !== 0 });
    return { ...provider, status: String(status) };
  } catch {
    return provider;
  }
};
