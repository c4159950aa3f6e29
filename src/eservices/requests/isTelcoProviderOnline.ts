import { eServicePaths } from '@/contract/eServicePaths';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface Answer {
  telcoProviderDetail?: { status?: string | number };
}

/** Whether a seller of load is online now. It throws when that can't be learned. */
export const isTelcoProviderOnline = async (key: string): Promise<boolean> => {
  const { data } = await sendSignedIn<Answer | null>({
    baseURL: envConfig.TELCO_API_BASE_URL,
    path: eServicePaths.telco.GET_PROVIDER_STATUS,
    params: { key },
  });
  return toNumber(data?.data?.telcoProviderDetail?.status) !== 0;
};
