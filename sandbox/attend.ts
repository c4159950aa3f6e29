import type { ServerResponse } from 'node:http';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';
import { type LoggedRequest, requestLog } from './requestLog';
import { refuse } from './rest';
import { type Call, Refusal } from './service';
import { type TroubleKind, takeTrouble, waitInTrouble } from './trouble';
import { makeUntidy } from './untidy';
import { settleParcels } from './world/orders/parcels';
import { day } from './world/time';
import { settleDeposits } from './world/wallet/topUps';

export type Env = { Bindings: { outgoing?: ServerResponse } };

const gatewayPage = '<!doctype html><title>Gateway</title><h1>Please try again later</h1>';

/** For these kinds of trouble, the service doesn't do its work, and the caller gets one of these answers. */
const insteadOfWork: { [K in TroubleKind]?: () => Response } = {
  serverError: () => refuse(new Refusal('The service is not available.', { status: 503 })),
  notJson: () => new Response(gatewayPage, { headers: { 'content-type': 'text/html' } }),
  reject: () => refuse(new Refusal('This payment was turned down.', { headers: { 'x-risk-state': 'REJECT' } })),
};

interface AnswerBody {
  data?: unknown;
}

const unknownErrorDetails = { message: 'Unexpected state 7731', code: 'UPSTREAM_7731' };

/**
 * For these kinds of trouble, the service does its work, but the caller gets one of these answers instead of the real
 * one.
 */
const afterWork: { [K in TroubleKind]?: (isGraphql: boolean, response: Response) => Response | Promise<Response> } = {
  unknownError: (isGraphql) =>
    isGraphql
      ? Response.json({ data: null, errors: [unknownErrorDetails] })
      : refuse(new Refusal(unknownErrorDetails.message, { code: unknownErrorDetails.code })),
  nullAnswer: async (isGraphql, response) => {
    const body = (await response.json()) as AnswerBody;
    const nulls = Object.fromEntries(Object.keys(Object(body.data)).map((field) => [field, null]));
    return Response.json({ ...body, data: isGraphql ? nulls : null });
  },
};

/** Logs a request and answers it. If a test has set trouble for this request, the trouble happens here. */
export const attend = async (
  c: Context<Env>,
  call: Call,
  entry: Pick<LoggedRequest, 'names' | 'service' | 'fields'>,
  work: (trouble?: TroubleKind) => Promise<Response>,
) => {
  const logged: LoggedRequest = { ...entry, headers: Object.fromEntries(call.headers), at: call.world.now() };
  requestLog(call.world).push(logged);
  if (call.visitor) {
    settleParcels(call.world, call.visitor);
    settleDeposits(call.world, call.visitor);
  }
  const { kind, wait = 3000 } = takeTrouble(call.world, entry.names) ?? {};
  const hangUp = () => {
    c.env.outgoing?.destroy();
    return RESPONSE_ALREADY_SENT;
  };
  if (kind === 'slow') await waitInTrouble(call.world, c.req.raw.signal, wait);
  if (kind === 'noAnswer') {
    await waitInTrouble(call.world, c.req.raw.signal, day);
    return hangUp();
  }
  let response = (kind && insteadOfWork[kind]?.()) ?? (await work(kind));
  if (kind === 'answerLost') return hangUp();
  if (kind && response.ok) response = (await afterWork[kind]?.(entry.service === 'API_URI', response)) ?? response;
  response = await makeUntidy(call.world, entry, response);
  logged.status = response.status;
  // The header has the time of the world's clock, because a test may have moved that clock.
  response.headers.set('date', new Date(call.world.now()).toUTCString());
  return response;
};
