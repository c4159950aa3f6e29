import { type OperationOptions, useOperation } from './useOperation';

/** A GraphQL query, sent with `queryData({ variables })`. Without a `maxAge`, each call asks the service. */
export const useZTLazyQuery = <Data = unknown, Variables extends object = object>(
  options: OperationOptions<Data, Variables>,
) => useOperation(options);
