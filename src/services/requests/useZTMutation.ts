import { type OperationOptions, useOperation } from './useOperation';

interface MutationOptions<Data, Variables> extends OperationOptions<Data, Variables> {
  /** A request that moves money leaves once: it isn't repeated by itself, nor sent while the one before is still out. */
  movesMoney?: boolean;
}

/** A GraphQL mutation, sent with `queryData({ variables })`. */
export const useZTMutation = <Data = unknown, Variables extends object = object>(
  options: MutationOptions<Data, Variables>,
) => useOperation(options);
