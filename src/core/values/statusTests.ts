import { statusCodes } from '@/contract/settings';
import { isObject } from './typeTests';

const { HTTP_STATUS_CODE_UNAUTHORIZED, HTTP_STATUS_CODE_FORBIDDEN } = statusCodes;

/** The status of a reply. The reply can also be the status itself. */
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

/** True if one of the errors says that the caller isn't signed in. */
export const isGQLUnAuthenticated = hasCode('UNAUTHENTICATED');
/** True if one of the errors is a fault of the service itself. */
export const isGQLFault = hasCode('INTERNAL_SERVER_ERROR');
