import { dateTexts } from '@/checkout/dateTexts';
import { processGetDeliveryDatesResponse } from '@/checkout/rules/dates/deliveryDates';
import type { DeliveryDate } from '@/contract/records/order';
import { recordError } from '@/platform/vendors/crashReports';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { Toast } from '@/ui/overlays/Toast';
import { GET_DELIVERY_DATE } from './deliveryDateDocuments';

interface Answer {
  response?: readonly DeliveryDate[] | null;
}
interface Merchant {
  merchant_id?: string;
}

interface DeliveryDateCallbacks {
  handleOnCompleGetDeliveryDate: (dates: DeliveryDate[]) => unknown;
  /** Runs if no answer came. The caller tells the owner about the lost connection. */
  setShowError?: (isShown: true) => unknown;
  /** Runs after each failure, with an empty list. */
  handleOnErrorGetDeliveryDate?: (dates: DeliveryDate[]) => unknown;
  /** In milliseconds. Dates that another screen loaded are reused up to this age. */
  maxAge?: number;
}

export const useGetDeliveryDates = ({
  handleOnCompleGetDeliveryDate,
  setShowError,
  handleOnErrorGetDeliveryDate,
  maxAge = 0,
}: DeliveryDateCallbacks) => {
  const { queryData, loading, called, data, error } = useZTLazyQuery<Answer, Merchant>({
    query: GET_DELIVERY_DATE,
    location: 'GET_DELIVERY_DATE',
    maxAge,
    onCompleted: ({ response }) => {
      const dates = processGetDeliveryDatesResponse(response);
      if (!dates.length) Toast({ message: dateTexts.DELIVERY_DATES_FETCHED_EMPTY });
      return handleOnCompleGetDeliveryDate(dates);
    },
    onError: ({ networkError }) => {
      handleOnErrorGetDeliveryDate?.([]);
      if (networkError) setShowError?.(true);
    },
  });
  const refetchDeliveryDays = async (options: { variables?: Merchant } = {}) => {
    if (options.variables?.merchant_id) await queryData(options);
    else recordError(new Error('get_delivery_dates falsey GQL arguments'));
  };
  return {
    refetchDeliveryDays,
    loading,
    called,
    refetchDeliveryDaysData: data,
    refetchDeliveryDaysError: error,
  };
};
