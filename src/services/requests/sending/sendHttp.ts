import { envConfig } from '@/core/settings/envConfig';
import { parseJSONObjectString } from '@/core/values/json';
import { unifyForm } from '@/core/values/unifyForms';
import { areCookiesKept } from '@/platform/storage/cookies';
import { type NetworkFailure, RequestFailure } from '@/services/requests/requestFailure';

interface HttpRequest {
  url: string;
  method: 'GET' | 'POST' | 'PATCH';
  headers: Readonly<Record<string, string>>;
  body?: string | FormData;
  /** Milliseconds until the app stops waiting for the answer. */
  timeout: number;
}

export interface HttpAnswer {
  status: number;
  /** The names of the headers are in lower case. */
  headers: Record<string, string>;
  text: string;
}

const headersOf = (reply: Response) => {
  const headers: Record<string, string> = {};
  reply.headers.forEach((value, name) => {
    headers[name.toLowerCase()] = value;
  });
  return headers;
};

const fail = (message: string, answer: Partial<NetworkFailure> = {}) =>
  new RequestFailure({ networkError: { message, headers: {}, ...answer } });

/** If a timer runs more than this many milliseconds after the planned time, the phone was asleep. */
const latest = 60_000;

/**
 * Calls `giveUp` after the timeout. If the phone has slept, the timeout starts again, so that the app can still read an
 * answer that arrived during the sleep.
 */
const limit = (giveUp: () => void, timeout: number) => {
  let timer: ReturnType<typeof setTimeout>;
  const start = () => {
    const due = Date.now() + timeout;
    timer = setTimeout(() => (Date.now() - due > latest ? start() : giveUp()), timeout);
  };
  start();
  return () => clearTimeout(timer);
};

/** Sends a request once and reads its whole answer, with any status. It fails if no answer comes in time. */
export const sendHttp = async ({ url, timeout, ...request }: HttpRequest): Promise<HttpAnswer> => {
  const abort = new AbortController();
  const stop = limit(() => abort.abort(), timeout);
  try {
    // A browser stores the cookie of the identity service only if it may send cookies, too.
    const credentials = areCookiesKept ? 'same-origin' : 'omit';
    const reply = await fetch(url, { ...request, credentials, signal: abort.signal });
    const text = await reply.text();
    // If the request is stopped, a phone returns the first part of the answer as if it were the whole answer.
    if (!abort.signal.aborted) return { status: reply.status, headers: headersOf(reply), text };
  } catch {
  } finally {
    stop();
  }
  throw abort.signal.aborted
    ? fail(envConfig.DEFAULT_TIMED_OUT_ERROR_MESSAGE, { statusCode: envConfig.HTTP_STATUS_CODE_TIMEOUT })
    : fail(envConfig.DEFAULT_NO_NETWORK_MESSAGE);
};

/** The failure for an answer that has an error status or doesn't come from the service. */
export const failureOf = ({ status, headers, text }: HttpAnswer) =>
  fail(envConfig.DEFAULT_ERROR_MESSAGE, {
    statusCode: status,
    headers,
    result: parseJSONObjectString(text, unifyForm),
  });
