import { appEventChannels, emitAppEvent } from '@/core/events';
import { BACK_IN_STOCK } from '@/goods/requests/productDocuments';
import { tellFailure } from '@/services/requests/tellFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

/** Has the store told once a product can be had again. Screens hear of it, the owner of a failure. */
export const useBackInStock = () => {
  const { queryData, loading } = useZTMutation<unknown, { productId: string }>({
    query: BACK_IN_STOCK,
    location: 'BACK_IN_STOCK',
    onCompleted: () => emitAppEvent(appEventChannels.ON_NOTIFY_ME_BUTTON_TAP),
    onError: tellFailure,
  });
  return { backInStock: (productId: string) => queryData({ variables: { productId } }), loading };
};
