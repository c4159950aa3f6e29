import { storageKeys } from '@/contract/names/storageKeys';
import type { ServiceSetting } from '@/contract/paths/services';
import { keyValueStore } from '@/core/keyValueStore';
import { getBearerAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { getEservicesRequestTimeout } from './getEservicesRequestTimeout';
import { type RestAnswer, sendRest } from './sendRest';

export interface APIRequest {
  requestType?: 'GET' | 'POST' | 'PATCH';
  /** The URL of one of the services in `envConfig`. */
  baseURL: (typeof envConfig)[ServiceSetting];
  path: string;
  /** For a GET, the query parameters of the URL. For all other requests, the body. */
  params?: unknown;
  isUrlEncoded?: boolean;
  contentType?: string;
  additionalHeaders?: Readonly<Record<string, string>>;
  /** False for requests that must not carry the user's token. */
  isSignedIn?: boolean;
}

type Headers = Readonly<Record<string, string | undefined>>;

/** Joins sets of headers. Later sets replace earlier ones, and a header without a value is left out. */
const joinHeaders = (...sets: readonly (Headers | undefined)[]) => {
  const joined: Record<string, string> = {};
  for (const [name, value] of sets.flatMap((set) => Object.entries(set ?? {})))
    if (value) joined[name.toLowerCase()] = value;
  return joined;
};

const usualUserAgent =
  'Mozilla/5.0 (Linux; Android 6.0.1; Nexus 5X Build/MMB29P) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/41.0.2272.96 Mobile Safari/537.36';

const { GEOCODING_BASE_URL, PLAY_STORE_ZT_BASE_URL } = envConfig;

export const isOwnService = (baseURL: string) => baseURL !== GEOCODING_BASE_URL && baseURL !== PLAY_STORE_ZT_BASE_URL;

/**
 * The headers that identify the sender of the request. Only the app's own services get the device's id and the sign-in.
 */
const identityFor = (baseURL: string, isSignedIn: boolean): Headers => {
  if (baseURL === PLAY_STORE_ZT_BASE_URL) return { 'user-agent': globalThis.navigator?.userAgent || usualUserAgent };
  if (!isOwnService(baseURL)) return {};
  const isInsurance = isSignedIn && baseURL === envConfig.INSURANCE_API_BASE_URL;
  return {
    ...envConfig.HTTP_HEADERS_FOR_MESSAGES,
    uuid: String(keyValueStore.get(storageKeys.DEVICE_ID)),
    authorization: isSignedIn ? getBearerAccessToken() : undefined,
    'x-app-id': isInsurance ? envConfig.INSURANCE_REGISTRATION_HEADER_X_APP_ID : undefined,
    'x-app-key': isInsurance ? envConfig.INSURANCE_REGISTRAION_HEADER_X_APP_KEY : undefined,
  };
};

const contentTypeFor = ({ requestType, baseURL, contentType, isUrlEncoded }: APIRequest) => {
  if (contentType) return contentType;
  if (isUrlEncoded) return 'application/x-www-form-urlencoded';
  return requestType !== 'GET' || baseURL === GEOCODING_BASE_URL ? 'application/json' : undefined;
};

/** Sends one REST request with the headers and the time limit of its service. */
export const initiateAPI = <Data = unknown>({
  requestType = 'GET',
  ...rest
}: APIRequest): Promise<RestAnswer<Data>> => {
  const request = { requestType, ...rest };
  const { baseURL, path, params, isUrlEncoded, additionalHeaders, isSignedIn = true } = request;
  const isGet = requestType === 'GET';
  const isInAddress = isGet || (isUrlEncoded && baseURL === GEOCODING_BASE_URL);
  return sendRest<Data>({
    method: requestType,
    baseURL,
    path,
    headers: joinHeaders(
      identityFor(baseURL, isSignedIn),
      { 'content-type': contentTypeFor(request) },
      additionalHeaders,
    ),
    params: isInAddress && params instanceof Object ? params : undefined,
    data: isGet ? undefined : params,
    timeout: getEservicesRequestTimeout(baseURL),
  });
};
