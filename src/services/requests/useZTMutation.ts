import { type OperationOptions, useOperation } from './useOperation';

interface MutationOptions<Data, Variables> extends OperationOptions<Data, Variables> {
  /**
   * For a proof that makes the service finish a payment. The app never repeats this mutation by itself, and sends no
   * second one while it is running. Payments themselves go through `usePayment`.
   */
  movesMoney?: boolean;
}

/**
 * A GraphQL mutation, sent with `queryData({ variables })`. A second tap while it is running does nothing. An answer
 * without content is a failure, unless `mayAnswerNull` is set.
 */
export const useZTMutation = <Data = unknown, Variables extends object = object>({
  movesMoney,
  ...options
}: MutationOptions<Data, Variables>) => {
  const { queryMoreData: _, ...mutation } = useOperation(options, movesMoney);
  return mutation;
};
