import { envConfig } from '@/core/settings/envConfig';
import { withoutNulls } from '@/core/values/json';
import { isSuccess } from '@/core/values/statusTests';
import { isObject } from '@/core/values/typeTests';
import { unifyForm } from '@/core/values/unifyForms';
import { sentOnce } from '@/platform/links/sentOnce';
import { wordsIn } from '@/services/requests/requestFailure';
import { timed } from './postTTI';
import { failureOf, type HttpAnswer, sendHttp } from './sendHttp';

/** The fields that every service puts around its answer. */
export interface RestBody<Data = unknown> {
  /** The request has arrived and was answered. */
  ok: boolean;
  /** False if the service has answered that it could not do its work. */
  success?: boolean | null;
  message?: string;
  data?: Data;
  code?: string | number;
  results?: unknown;
  plus_code?: unknown;
}

export interface RestAnswer<Data = unknown> {
  data: RestBody<Data>;
  status: number;
  headers: Record<string, string>;
}

interface RestRequest {
  method: 'GET' | 'POST' | 'PATCH';
  baseURL: string;
  path: string;
  /** The names of the headers are in lower case. */
  headers: Readonly<Record<string, string>>;
  /** The query parameters of the URL. */
  params?: object;
  /** The body: a record, a form, or a text that is ready to send. */
  data?: unknown;
  timeout?: number;
}

const usualTimeout = 5000;

/** Writes fields as in a URL or a form: "a=1&b=2". Absent fields are left out, and lists and records become JSON. */
const encodeFields = (fields: object = {}) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : String(value)])
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');

const addressOf = ({ baseURL, path, params }: RestRequest) => {
  const address = `${baseURL.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  const query = encodeFields(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
};

const bodyOf = ({ headers, data = {} }: RestRequest) => {
  if (typeof data === 'string' || data instanceof FormData) return data;
  return headers['content-type']?.includes('urlencoded') ? encodeFields(Object(data)) : JSON.stringify(data);
};

/**
 * Removes the content type from the headers of a form. The phone or browser adds the right content type, which also
 * names the boundary between the form's parts.
 */
const withoutContentType = ({ 'content-type': _, ...headers }: RestRequest['headers']) => headers;

const parse = (answer: HttpAnswer, isPage: boolean): object => {
  if (isPage || !answer.text.trim()) return { data: answer.text };
  try {
    const parsed: unknown = JSON.parse(answer.text);
    if (!isObject(parsed)) return { data: withoutNulls(parsed, unifyForm) };
    // Remove every null except `data` itself, because a null there means that the service has no data.
    const { data, ...about } = parsed;
    return { ...withoutNulls(about, unifyForm), data: withoutNulls(data, unifyForm) };
  } catch {
    // The answer isn't JSON, so it comes from a gateway or a Wi-Fi login page, not from the service.
    throw failureOf(answer);
  }
};

const pick = (fields: Partial<RestBody>) => {
  const { success, data, code, results, plus_code } = fields;
  const message = success === false ? wordsIn(fields) : fields.message;
  return { success, message, data, code, results, plus_code };
};

/** Sends one REST request. It fails if the answer's status isn't a success. */
export const sendRest = <Data = unknown>(request: RestRequest): Promise<RestAnswer<Data>> =>
  timed(request.method === 'GET' ? 'getRestData' : 'postRestData', async () => {
    const { method, headers, baseURL, timeout } = request;
    const body = method === 'GET' ? undefined : bodyOf(request);
    const answer = await sendHttp({
      url: addressOf(request),
      method,
      headers: {
        ...(typeof body === 'object' ? withoutContentType(headers) : headers),
        ...(method !== 'GET' && sentOnce),
      },
      body,
      timeout: timeout || usualTimeout,
    });
    // If the connection breaks while the phone reads an answer, the text may be empty.
    const isCutOff = method === 'GET' && !answer.text && answer.status !== 204;
    if (!isSuccess(answer.status) || isCutOff) throw failureOf(answer);
    // Some servers write the name of the status into an answer that has no content.
    const isEmpty = method !== 'GET' && /^(ok|created|accepted)$/i.test(answer.text.trim());
    const fields = isEmpty ? { data: '' } : parse(answer, baseURL === envConfig.PLAY_STORE_ZT_BASE_URL);
    return { data: { ...pick(fields), ok: true } as RestBody<Data>, status: answer.status, headers: answer.headers };
  });
