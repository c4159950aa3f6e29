import type { LocalityRecord } from '@/contract/localities';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { isEmpty } from '@/core/values/isEmpty';
import { isUnAuthorizedWithoutForbidden } from '@/core/values/statusTests';
import { sqlUpsertLocality } from '@/services/database/localityQueries';
import { getRequestSignUp } from '@/services/requests/sending/getRequestSignUp';
import type { RestBody } from '@/services/requests/sending/sendRest';

interface LocalityAnswer {
  locality?: { list?: readonly LocalityRecord[] };
  last_updated_at?: string;
}

interface LocalityDownload {
  params?: object;
  /**
   * Called with true when the localities are stored, or with false if the answer is empty. If the service refuses the
   * request, this is called with the whole answer.
   */
  successApiCallback: (result: boolean | RestBody<LocalityAnswer>) => void;
  failApiCallback: (error: string) => void;
}

/** Updates the device's table of localities. */
export const getLocalityData = ({ params, successApiCallback, failApiCallback }: LocalityDownload) =>
  getRequestSignUp<LocalityAnswer>({
    path: 'locality',
    params,
    successCallback: async (reply) => {
      if (isUnAuthorizedWithoutForbidden(reply)) return successApiCallback(reply);
      if (isEmpty(reply)) return successApiCallback(false);
      const { locality, last_updated_at } = reply.data ?? {};
      const { error, message = '' } = await sqlUpsertLocality(locality?.list ?? []);
      // Store the time only after the table was updated, because the time shows how new the table is.
      if (error) return failApiCallback(message);
      if (last_updated_at) keyValueStore.set(storageKeys.LOCALITY_LAST_UPDATED_AT, last_updated_at);
      successApiCallback(true);
    },
    failCallback: ({ error }) => failApiCallback(error),
  });
