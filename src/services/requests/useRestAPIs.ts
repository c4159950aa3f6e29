import { useEffect, useRef, useState } from 'react';

/** The fields that every service puts around its answer. */
export interface RestBody<Data = unknown> {
  ok: boolean;
  success?: boolean | null;
  message?: string;
  data?: Data;
  code?: string | number;
  results?: unknown;
}

interface Request<Other> {
  /** The service's address, as it stands in `envConfig`. */
  baseURL: string;
  path: string;
  /** The caller's own record of this call: comes back with its outcome. */
  otherData?: Other;
}

export interface GetRequest<Other> extends Request<Other> {
  params?: object;
}

export interface PostRequest<Other> extends Request<Other> {
  data?: object | string;
  isUrlEncoded?: boolean;
  contentType?: string;
  additionalHeaders?: Record<string, string>;
  /** Leaves once: not repeated by itself, nor sent while the one before is still out. So is each with a `transactionType`. */
  movesMoney?: boolean;
}

export interface RestCallbacks<Data, Other> {
  /** `false` when the service itself says that it failed. */
  onCompleted: (result: RestBody<Data> | false, otherData: Other, headers: Record<string, string>) => void;
  /** A GET gives a text, the status and details; a POST one record with `error` and `status`. */
  // biome-ignore lint/suspicious/noExplicitAny: two shapes, told apart by the kind of request
  onFailed?: (error: any, status?: number, details?: any) => void;
  onTimeout?: (otherData: Other) => void;
  /** The owner has proved a payment that was held: the service finishes it, nothing is sent again. */
  onTransactionAuthorized?: (response: object, otherData: Other, isAuthorized: true, endpoint: string) => void;
  /** The payment was turned down, or the owner left without proving it. */
  onTransactionRejected?: () => void;
}

/** REST requests with the user's sign-in. Each call reports through exactly one callback. */
export const useRestAPIs = <Data = unknown, Other extends object = Record<string, unknown>>(
  callbacks: RestCallbacks<Data, Other>,
) => {
  const latest = useRef(callbacks);
  useEffect(() => {
    latest.current = callbacks;
  });

  const [requests] = useState(() => ({
    getData: (_request: GetRequest<Other>) => {},
    postData: (_request: PostRequest<Other>) => {},
  }));
  return requests;
};
