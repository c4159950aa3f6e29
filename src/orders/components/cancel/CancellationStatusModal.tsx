import { useRef } from 'react';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { cancelTexts as texts } from '@/orders/cancelTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';

interface CancellationStatusModalProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  onPressCTA?: () => void;
}

/** Tells the owner that an order couldn't be cancelled. */
export const CancellationStatusModal = ({ visible, setVisible, onPressCTA }: CancellationStatusModalProps) => {
  useViewComponentTTI({
    predicate: visible,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_ORDER_CANCELLED_POPUP,
    shouldRemoveTTIKey: true,
    componentName: ttiComponentNames.ORDER_CANCELLATION.orderCancelledPopup,
  });
  const close = () => setVisible(false);
  return (
    <Dialog
      isDark
      isVisible={visible}
      onCloseModal={close}
      width="90%"
      picture={<ZTIcons icon={illustrationNames.FAILED} />}
      title={texts.NAGKA_PROBLEMA_SA_INYONG_REQUEST}
      message={texts.PASENSYA_NA_PO_PWEDE_MONG_SUBUKAN_ULIT}
      primary={{
        label: texts.GO_BACK_TO_MY_ORDERS,
        onPress: () => {
          close();
          onPressCTA?.();
        },
      }}
      testID="cancellation-status-modal"
    />
  );
};
