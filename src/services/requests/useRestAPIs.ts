import { useState } from 'react';
import { type APIRequest, initiateAPI } from './initiateAPI';
import { asksForProof, onRestAPICompleted, type PaymentData, type RestCallbacks } from './onRestAPICompleted';
import type { RequestFailure } from './requestFailure';
import { runSignedIn, SignInLost } from './runSignedIn';
import { isRestSignInExpired } from './signedInGet';
import { useCaller } from './useCaller';

interface Call<Other> {
  /** The service's address, as it stands in `envConfig`. */
  baseURL: string;
  path: string;
  /** The caller's own record of this call: comes back with its outcome. */
  otherData?: Other;
}

export interface GetCall<Other> extends Call<Other> {
  params?: object;
}

export interface PostCall<Other>
  extends Call<Other>,
    Pick<APIRequest, 'isUrlEncoded' | 'contentType' | 'additionalHeaders'> {
  data?: object | string;
  /**
   * Leaves once for each time the owner asks: it isn't repeated by itself, and a second tap while it is out does
   * nothing, also while its owner has still to prove it. So does each call with a `transactionType`.
   */
  movesMoney?: boolean;
}

/** REST requests with the user's sign-in. Each call reports through exactly one callback. */
export const useRestAPIs = <Data = unknown, Other extends object = Record<string, unknown>>(
  callbacks: RestCallbacks<Data, Other>,
) => {
  const caller = useCaller(callbacks);

  const [requests] = useState(() => {
    const paymentsOut = new Set<string>();

    const request = async (
      call: APIRequest & { requestType: 'GET' | 'POST' },
      otherData: Other,
      movesMoney = false,
    ) => {
      const { requestType, path } = call;
      if (!path || (movesMoney && paymentsOut.has(path))) return;
      if (movesMoney) paymentsOut.add(path);
      const isHeard = caller.begin();
      const outcome = await runSignedIn({
        send: () => initiateAPI<Data>(call),
        location: path,
        isExpired: isRestSignInExpired(call.baseURL),
        movesMoney,
      }).then(
        (response) => ({ response }),
        (err: RequestFailure) => ({ err }),
      );
      const end = () => void paymentsOut.delete(path);
      if (!('err' in outcome && asksForProof(outcome.err))) end();
      if ('err' in outcome && outcome.err instanceof SignInLost) return;
      if (isHeard()) {
        onRestAPICompleted({ ...outcome, requestType, endPoint: path, otherData, caller, onReleased: end });
      }
    };

    return {
      getData: ({ otherData, ...call }: GetCall<Other>) => {
        request({ ...call, requestType: 'GET' }, otherData ?? ({} as Other));
      },
      postData: ({ otherData, data, movesMoney, ...call }: PostCall<Other>) => {
        const isPayment = movesMoney ?? !!(otherData as PaymentData | undefined)?.transactionType;
        request({ ...call, params: data, requestType: 'POST' }, otherData ?? ({} as Other), isPayment);
      },
    };
  });
  return requests;
};
