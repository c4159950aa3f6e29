import { statusCodes } from '@/contract/settings';
import { isObject } from './typeTests';

const { HTTP_STATUS_CODE_UNAUTHORIZED, HTTP_STATUS_CODE_FORBIDDEN } = statusCodes;

/** A status comes by itself, or within a reply. */
const statusOf = (reply: unknown) => Number(isObject(reply) ? (reply.statusCode ?? reply.status ?? reply.code) : reply);

export const isSuccess = (status: unknown) => Number(status) >= 200 && Number(status) < 300;
export const isUnAuthorizedWithoutForbidden = (reply: unknown) => statusOf(reply) === HTTP_STATUS_CODE_UNAUTHORIZED;
export const isUnAuthorized = (reply: unknown) =>
  isUnAuthorizedWithoutForbidden(reply) || statusOf(reply) === HTTP_STATUS_CODE_FORBIDDEN;

interface GraphQLErrorCodes {
  code?: unknown;
  extensions?: { code?: unknown };
}

const hasCode = (wanted: string) => (errors?: readonly GraphQLErrorCodes[] | null) =>
  errors?.some(({ code, extensions }) => [code, extensions?.code].includes(wanted)) ?? false;

/** An error of the list says that the caller's sign-in is missing or over. */
export const isGQLUnAuthenticated = hasCode('UNAUTHENTICATED');
/** An error of the list is a fault of the service itself. */
export const isGQLFault = hasCode('INTERNAL_SERVER_ERROR');
