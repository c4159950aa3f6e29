import { isObject } from '@/core/values/typeTests';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';

/**
 * Asks a service about one payment. Returns null if the service doesn't have the payment. Returns an empty record if
 * the answer has no status.
 */
export const askStatus = async <Status extends object>(
  baseURL: APIRequest['baseURL'],
  path: string,
  params: object,
): Promise<Partial<Status> | null> => {
  const { success, data } = (await sendWithRawAnswer<Status | null>({ baseURL, path, params })).data;
  if (success === false) return {};
  return data === null || isObject(data) ? data : {};
};
