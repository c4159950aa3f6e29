import { appEventChannels, emitAppEvent } from '@/core/events';
import { BACK_IN_STOCK } from '@/goods/requests/productDocuments';
import { tellFailure } from '@/services/requests/tellFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';

/**
 * Asks the server to tell the owner when a product is back in stock. If the request succeeds, the screens get an event.
 * If it fails, the owner gets a message.
 */
export const useBackInStock = () => {
  const { queryData, loading } = useZTMutation<unknown, { productId: string }>({
    query: BACK_IN_STOCK,
    location: 'BACK_IN_STOCK',
    onCompleted: () => emitAppEvent(appEventChannels.ON_NOTIFY_ME_BUTTON_TAP),
    onError: tellFailure,
  });
  return { backInStock: (productId: string) => queryData({ variables: { productId } }), loading };
};
