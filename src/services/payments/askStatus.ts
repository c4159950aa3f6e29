import { isObject } from '@/core/values/typeTests';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import { sendUnjudged } from '@/services/requests/sendSignedIn';

/** What a service says of one payment: null when it has none. An answer that says neither leaves the end open. */
export const askStatus = async <Status extends object>(
  baseURL: APIRequest['baseURL'],
  path: string,
  params: object,
): Promise<Partial<Status> | null> => {
  const { success, data } = (await sendUnjudged<Status | null>({ baseURL, path, params })).data;
  if (success === false) return {};
  return data === null || isObject(data) ? data : {};
};
