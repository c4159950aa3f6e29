import { useState } from 'react';
import type { APIRequest } from './initiateAPI';
import { asksForProof, onRestAPICompleted, type PaymentData, type RestCallbacks } from './onRestAPICompleted';
import type { RequestFailure } from './requestFailure';
import { SignInLost } from './runSignedIn';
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
      const outcome = await sendSignedIn<Data>(call, movesMoney).then(
        (response) => ({ response }),
        (err: RequestFailure) => ({ err }),
      );
      const end = () => void paymentsOut.delete(path);
      if (!('err' in outcome && asksForProof(outcome.err))) end();
      if ('err' in outcome && outcome.err instanceof SignInLost) return;
      onRestAPICompleted({ ...outcome, requestType, movesMoney, endPoint: path, otherData, caller, onReleased: end });
    };

    return {
      getData: ({ otherData, ...call }: GetCall<Other>) => {
        request({ ...call, requestType: 'GET' }, otherData ?? ({} as Other));
      },
      postData: ({ otherData, data, movesMoney, ...call }: PostCall<Other>) => {
        const { transactionType, service }: PaymentData = otherData ?? {};
        const isPayment = movesMoney ?? Boolean(transactionType || service);
        request({ ...call, params: data, requestType: 'POST' }, otherData ?? ({} as Other), isPayment);
      },
    };
  });
  return requests;
};
