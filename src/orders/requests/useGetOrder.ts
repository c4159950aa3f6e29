import type { OrderRecord } from '@/contract/records/order';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { GET_ORDER } from './orderDocuments';

export interface OrderAnswer {
  /** Empty if the store doesn't have this order. */
  response?: OrderRecord | null;
}

/** One of the two ids is enough. */
export interface OrderIds {
  id?: string;
  reference_id?: string;
}

interface Callbacks {
  successCallback?: (answer: OrderAnswer) => unknown;
  errorCallback?: (error: RequestFailure) => unknown;
}

/** Loads one order in its current state. */
export const useGetOrder = ({ successCallback, errorCallback }: Callbacks = {}) => {
  const { queryData, loading } = useZTLazyQuery<OrderAnswer, OrderIds>({
    query: GET_ORDER,
    location: 'GET_ORDER',
    onCompleted: successCallback,
    onError: errorCallback,
  });
  return { getOrder: queryData, getOrderLoading: loading };
};
