import { type OperationOptions, useOperation } from './useOperation';

interface MutationOptions<Data, Variables> extends OperationOptions<Data, Variables> {
  /**
   * Leaves once for each time the owner asks: it isn't repeated by itself, and a second tap while it is out does
   * nothing.
   */
  movesMoney?: boolean;
}

/** A GraphQL mutation, sent with `queryData({ variables })`. */
export const useZTMutation = <Data = unknown, Variables extends object = object>({
  movesMoney,
  ...options
}: MutationOptions<Data, Variables>) => {
  const { queryMoreData: _, ...mutation } = useOperation(options, movesMoney);
  return mutation;
};
