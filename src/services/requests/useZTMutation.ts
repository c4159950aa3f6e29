import { type OperationOptions, useOperation } from './useOperation';

interface MutationOptions<Data, Variables> extends OperationOptions<Data, Variables> {
  /**
   * Set it for a verification that makes the service finish a payment. The app then never repeats this mutation by
   * itself. Payments themselves go through `usePayment`.
   */
  movesMoney?: boolean;
}

/**
 * A GraphQL mutation, sent with `queryData({ variables })`. A second tap while it runs does nothing. The answer may be
 * empty. If you need its content, read it by `answered` in `onCompleted`.
 */
export const useZTMutation = <Data = unknown, Variables extends object = object>({
  movesMoney,
  ...options
}: MutationOptions<Data, Variables>) => {
  const { queryMoreData: _, ...mutation } = useOperation(options, movesMoney);
  return mutation;
};
