import { useState } from 'react';
import { holdTransaction, isHeld } from '@/services/payments/heldTransaction';
import {
  judgeAnswer,
  onRestAPICompleted,
  type RestCallbacks,
  type RestFailure,
  toRestFailure,
} from './onRestAPICompleted';
import { RequestFailure } from './requestFailure';
import { SignInLost } from './runSignedIn';
import type { APIRequest } from './sending/initiateAPI';
import type { RestBody } from './sending/sendRest';
import { sendWithRawAnswer } from './sendSignedIn';
import { useCaller } from './useCaller';

interface Call<Other> extends Pick<APIRequest, 'baseURL' | 'path'> {
  /** A record that isn't sent. The callbacks get it together with the outcome of this call. */
  otherData?: Other;
}

interface GetCall<Other> extends Call<Other> {
  params?: object;
}

interface PostCall<Other> extends Call<Other>, Pick<APIRequest, 'isUrlEncoded' | 'contentType' | 'additionalHeaders'> {
  data?: object | string;
}

/** The body of the answer, or the failure. */
type RestOutcome<Data> = (RestBody<Data> & { error?: undefined }) | { data?: undefined; error: RestFailure };

/** Asks the owner to verify a request that the back end holds back. Resolves to true if the owner has done so. */
const verify = (endpoint: string, { networkError }: RequestFailure) =>
  new Promise<boolean>((resolve) => {
    const end = (isVerified: boolean) => () => resolve(isVerified);
    const riskId = networkError?.headers['x-risk-id'];
    holdTransaction({ endpoint, riskId, onAuthorized: end(true), onRejected: end(false), onUnsettled: end(false) });
  });

/**
 * Sends REST requests with the user's sign-in. Each call runs the callback for its outcome, and also returns the
 * outcome. If the sign-in is lost, no callback runs. For payments, use `usePayment`, because this hook may send a
 * request more than once.
 */
export const useRestAPIs = <Data = unknown, Other extends object = Record<string, unknown>>(
  callbacks: RestCallbacks<Data, Other> = {},
) => {
  const caller = useCaller(callbacks);

  const [requests] = useState(() => {
    const request = async (
      call: APIRequest & { requestType: 'GET' | 'POST' },
      otherData = {} as Other,
    ): Promise<RestOutcome<Data>> => {
      const { requestType, path } = call;
      if (!path) return { error: toRestFailure(new RequestFailure({})) };
      const send = () => sendWithRawAnswer<Data>(call).then(judgeAnswer);
      const outcome = await send()
        .catch(async (err: RequestFailure) => {
          // The back end keeps no answer for a request that was held back, so ask again.
          if (isHeld(err) && (await verify(path, err))) return send();
          throw err;
        })
        .then(
          (response) => ({ response }),
          (err: RequestFailure) => ({ err }),
        );
      if (!('err' in outcome && outcome.err instanceof SignInLost))
        onRestAPICompleted({ ...outcome, requestType, otherData, callbacks: caller.callbacks });
      return 'err' in outcome ? { error: toRestFailure(outcome.err) } : outcome.response.data;
    };

    return {
      getData: ({ otherData, ...call }: GetCall<Other>) => request({ ...call, requestType: 'GET' }, otherData),
      postData: ({ otherData, data, ...call }: PostCall<Other>) =>
        request({ ...call, params: data, requestType: 'POST' }, otherData),
    };
  });
  return requests;
};
