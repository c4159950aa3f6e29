import type { HonoRequest } from 'hono';
import { Envelope, Refusal } from './service';

const readText = (text: string): Record<string, unknown> => {
  try {
    return Object(JSON.parse(text));
  } catch {
    return Object.fromEntries(new URLSearchParams(text));
  }
};

/** Fields of a body, by what it is rather than by what its header says. */
export const readBody = async (request: HonoRequest): Promise<Record<string, unknown>> => {
  if (request.method === 'GET') return {};
  const type = request.header('content-type') ?? '';
  if (type.startsWith('image/')) return { file: await request.arrayBuffer() };
  return /multipart\/form-data;.*boundary/i.test(type) ? request.parseBody() : readText(await request.text());
};

export const answerRest = async (work: () => unknown): Promise<Response> => {
  try {
    const result = await work();
    if (result instanceof Response) return result;
    const fields = result instanceof Envelope ? result.fields : { data: result };
    return Response.json({ ok: true, success: true, message: '', code: 200, data: null, ...fields });
  } catch (error) {
    return refuse(error);
  }
};

export const refuse = (error: unknown): Response => {
  if (!(error instanceof Refusal)) {
    console.error(error);
    return refuse(new Refusal('Something went wrong on our side.', { status: 500 }));
  }
  const { status = 400, code = status, data = null, headers } = error.details;
  const { message } = error;
  return Response.json({ ok: false, success: false, message, code, data, error: { message } }, { status, headers });
};
