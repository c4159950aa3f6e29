import { RequestFailure } from './requestFailure';

export interface HttpRequest {
  url: string;
  method: 'GET' | 'POST' | 'PATCH';
  headers: Readonly<Record<string, string>>;
  body?: string | FormData;
  /** Milliseconds until the request is given up. */
  timeout: number;
}

export interface HttpAnswer {
  status: number;
  /** By lower-case name. */
  headers: Record<string, string>;
  text: string;
}

export const timedOutStatus = 408;

const headersOf = (reply: Response) => {
  const headers: Record<string, string> = {};
  reply.headers.forEach((value, name) => {
    headers[name.toLowerCase()] = value;
  });
  return headers;
};

/** Sends a request once and reads its whole answer, whatever the status. Fails when no answer comes in time. */
export const sendHttp = async ({ url, timeout, ...request }: HttpRequest): Promise<HttpAnswer> => {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const reply = await fetch(url, { ...request, credentials: 'omit', signal: abort.signal });
    return { status: reply.status, headers: headersOf(reply), text: await reply.text() };
  } catch (cause) {
    const networkError = abort.signal.aborted
      ? { message: 'The service took too long to answer.', statusCode: timedOutStatus, headers: {} }
      : { message: String((cause as Error)?.message ?? cause), headers: {} };
    throw new RequestFailure({ networkError });
  } finally {
    clearTimeout(timer);
  }
};
