import { useState } from 'react';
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
      const outcome = await sendWithRawAnswer<Data>(call)
        .then(judgeAnswer)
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
