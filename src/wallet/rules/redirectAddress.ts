import { envConfig } from '@/core/settings/envConfig';

type Parameters = Record<string, string | number | undefined>;

/** Returns the path and the parameters of a URL, so that the app can send a request to this URL itself. */
export const getPathParamsFromStringURL = (
  url = '',
  mobileNumber?: string | number,
  referenceNumber?: string | number,
): { path: string; requiredParams: Parameters } => {
  const [path = '', query = ''] = url.replace(envConfig.WALLETS_TOPUP_API_BASE_URL, '').split('?');
  const named = query
    .split('&')
    .map((piece) => piece.split('='))
    .map(([name = '', value]) => [name.replace(/\s/g, ''), value] as const)
    .filter(([name]) => name);
  return {
    path,
    requiredParams: {
      ...Object.fromEntries(named),
      mobile_no: mobileNumber || 0,
      reference_no: referenceNumber || 0,
    },
  };
};
