import { type OperationOptions, useOperation } from './useOperation';

/** A GraphQL query, sent with `queryData({ variables })`. Nothing is ever answered from a cache. */
export const useZTLazyQuery = <Data = unknown, Variables extends object = object>(
  options: OperationOptions<Data, Variables>,
) => useOperation(options);
