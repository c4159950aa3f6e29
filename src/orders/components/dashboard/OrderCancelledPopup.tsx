import { useRef } from 'react';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { activityTexts as texts } from '@/orders/activityTexts';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

/** Tells the owner, once, that their order is cancelled. */
export const OrderCancelledPopup = ({ isShown, onClose }: { isShown: boolean; onClose: () => void }) => {
  useViewComponentTTI({
    predicate: isShown,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_ORDER_CANCELLED_POPUP,
    shouldRemoveTTIKey: true,
    componentName: ttiComponentNames.ORDER_CANCELLATION.orderCancelledPopup,
  });
  return (
    <ZTFlashMessage
      title={texts.ORDER_HAS_BEEN_CANCELLED}
      numberOfLines={2}
      show={isShown}
      onClose={onClose}
      autoClose
    />
  );
};
