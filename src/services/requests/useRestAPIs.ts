import { useState } from 'react';
import type { APIRequest } from './initiateAPI';
import {
  asksForProof,
  judgeAnswer,
  onRestAPICompleted,
  type PaymentData,
  type RestCallbacks,
  type RestFailure,
  toRestFailure,
} from './onRestAPICompleted';
import type { RequestFailure } from './requestFailure';
import { SignInLost } from './runSignedIn';
import type { RestBody } from './sendRest';
import { sendSignedIn } from './sendSignedIn';
import { useCaller } from './useCaller';

interface Call<Other> extends Pick<APIRequest, 'baseURL' | 'path'> {
  /** The caller's own record of this call: comes back with its outcome. */
  otherData?: Other;
}

interface GetCall<Other> extends Call<Other> {
  params?: object;
}

interface PostCall<Other> extends Call<Other>, Pick<APIRequest, 'isUrlEncoded' | 'contentType' | 'additionalHeaders'> {
  data?: object | string;
  /**
   * Leaves once for each time the owner asks: it isn't repeated by itself, and a second tap while it is out does
   * nothing, also while its owner has still to prove it. So does each call whose `otherData` names a
   * `transactionType` or a `service`.
   */
  movesMoney?: boolean;
}

/** The answer's body, or why there is none. */
export type RestOutcome<Data> = (RestBody<Data> & { error?: undefined }) | { data?: undefined; error: RestFailure };

/** What its owner may still have to prove has no outcome to wait for: only its callbacks are told. */
const noOutcome = () => new Promise<never>(() => {});

/**
 * REST requests with the user's sign-in. Each call reports through exactly one callback, and all but payments give their
 * outcome to whoever waits for it.
 */
export const useRestAPIs = <Data = unknown, Other extends object = Record<string, unknown>>(
  callbacks: RestCallbacks<Data, Other> = {},
) => {
  const caller = useCaller(callbacks);

  const [requests] = useState(() => {
    const paymentsOut = new Set<string>();

    const request = async (
      call: APIRequest & { requestType: 'GET' | 'POST' },
      otherData: Other,
      movesMoney = false,
    ): Promise<RestOutcome<Data>> => {
      const { requestType, path } = call;
      if (!path || (movesMoney && paymentsOut.has(path))) return noOutcome();
      if (movesMoney) paymentsOut.add(path);
      const outcome = await sendSignedIn<Data>(call, movesMoney)
        .then(judgeAnswer)
        .then(
          (response) => ({ response }),
          (err: RequestFailure) => ({ err }),
        );
      const end = () => void paymentsOut.delete(path);
      if (!('err' in outcome && asksForProof(outcome.err))) end();
      if (!('err' in outcome && outcome.err instanceof SignInLost))
        onRestAPICompleted({ ...outcome, requestType, movesMoney, endPoint: path, otherData, caller, onReleased: end });
      if (movesMoney) return noOutcome();
      return 'err' in outcome ? { error: toRestFailure(outcome.err) } : outcome.response.data;
    };

    return {
      getData: ({ otherData, ...call }: GetCall<Other>) =>
        request({ ...call, requestType: 'GET' }, otherData ?? ({} as Other)),
      postData: ({ otherData, data, movesMoney, ...call }: PostCall<Other>) => {
        const { transactionType, service }: PaymentData = otherData ?? {};
        const isPayment = movesMoney ?? Boolean(transactionType || service);
        return request({ ...call, params: data, requestType: 'POST' }, otherData ?? ({} as Other), isPayment);
      },
    };
  });
  return requests;
};
