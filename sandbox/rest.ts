import type { HonoRequest } from 'hono';
import { Envelope, Refusal } from './service';
import { inLanguage } from './settings';
import type { World } from './world/world';

const readText = (text: string): Record<string, unknown> => {
  try {
    return Object(JSON.parse(text));
  } catch {
    return Object.fromEntries(new URLSearchParams(text));
  }
};

/** Reads the record in a JSON body. An empty body counts as an empty record. */
export const readRecord = async <T extends object>(request: HonoRequest): Promise<T> => {
  const value = await request
    .text()
    .then((text) => JSON.parse(text || '{}'))
    .catch(() => undefined);
  if (value && typeof value === 'object' && !Array.isArray(value)) return value;
  throw new Refusal('The body has to be a JSON record.');
};

/**
 * Reads the fields of a body. The header may name the wrong format, so the text itself decides whether it is JSON or a
 * form.
 */
export const readBody = async (request: HonoRequest): Promise<Record<string, unknown>> => {
  if (request.method === 'GET') return {};
  const type = request.header('content-type') ?? '';
  if (type.startsWith('image/')) return { file: await request.arrayBuffer() };
  if (!/multipart\/form-data;.*boundary/i.test(type)) return readText(await request.text());
  return request.parseBody().catch(() => {
    throw new Refusal('The form could not be read.');
  });
};

export const answerRest = async (work: () => unknown, world: World): Promise<Response> => {
  try {
    const result = await work();
    if (result instanceof Response) return result;
    const fields = result instanceof Envelope ? result.fields : { data: result };
    return Response.json({ ok: true, success: true, message: '', code: 200, data: null, ...fields });
  } catch (error) {
    return refuse(error, world);
  }
};

export const refuse = (error: unknown, world?: World): Response => {
  if (!(error instanceof Refusal)) {
    console.error(error);
    return refuse(new Refusal(['May problema sa amin.', 'Something went wrong on our side.'], { status: 500 }), world);
  }
  const { status = 400, code = status, data = null, headers, reason, fields } = error.details;
  const message = world ? inLanguage(world, error.words) : error.message;
  const why = reason ? { error: { message, ...reason } } : { message };
  return Response.json({ ok: false, success: false, message, code, data, error: why, ...fields }, { status, headers });
};
