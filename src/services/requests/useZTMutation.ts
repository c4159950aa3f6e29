import { type OperationOptions, useOperation } from './useOperation';

interface MutationOptions<Data, Variables> extends OperationOptions<Data, Variables> {
  /**
   * For a proof that makes the service finish a payment: it isn't repeated by itself, and no other leaves while it is
   * out. Payments themselves go through `usePayment`.
   */
  movesMoney?: boolean;
}

/**
 * A GraphQL mutation, sent with `queryData({ variables })`. A second tap while it is out does nothing; an answer without
 * content is a failure, unless it `mayAnswerNull`.
 */
export const useZTMutation = <Data = unknown, Variables extends object = object>({
  movesMoney,
  ...options
}: MutationOptions<Data, Variables>) => {
  const { queryMoreData: _, ...mutation } = useOperation(options, movesMoney);
  return mutation;
};
