import { isGQLUnAuthenticated } from '@/core/values/statusTests';
import { log, recordError } from '@/platform/vendors/crashReports';
import { runSignedIn } from './runSignedIn';
import { ownToken, sendGraphQL } from './sending/sendGraphQL';

const deviceQueries = ['GET_APP_CONFIG', 'GET_DEVICE_STATUS'];
/** The app doesn't open before these have ended. */
export const startUpQueries = [...deviceQueries, 'GET_FEATURE_FLAGS'];
/** Neither does it before this one; but where the sign-in is lost, nobody needs its answer any more. */
const awaitedQueries = [...startUpQueries, 'GET_MPIN_STATUS'];
const startUpTimeout = 10_000;

interface Operation {
  /** The document's text. */
  query: string;
  variables?: object;
  /** The operation's name in reports. */
  location: string;
  movesMoney?: boolean;
}

/** Sends one GraphQL operation with the user's sign-in, from anywhere. */
export const runOperation = <Data>({ query, variables, location, movesMoney }: Operation): Promise<Data> => {
  const timeout = awaitedQueries.includes(location) ? startUpTimeout : undefined;
  return runSignedIn({
    send: () => sendGraphQL<Data>({ query, variables, timeout }),
    location,
    isWithSignIn: !ownToken(query),
    isExpired: ({ graphQLErrors }) => isGQLUnAuthenticated(graphQLErrors),
    movesMoney,
    isOfDevice: deviceQueries.includes(location),
    onFailure: (failure) => {
      log(`${query.trimStart().startsWith('mutation') ? 'ZTMutation' : 'ZTLazyQuery'}: ${location} - ${failure}`);
      recordError(failure);
    },
  });
};
