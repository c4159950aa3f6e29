import { useEffect, useRef, useState } from 'react';
import { useConfirmCancelOrder } from '@/analytics/events/orders';
import { setTTIStartTime } from '@/analytics/timing';
import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { ORDER_STATUSES } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { CancellationReason, ParcelRecord } from '@/contract/records/order';
import { useFocusCheck } from '@/core/screenFocus';
import { cancelTexts as texts } from '@/orders/cancelTexts';
import { navigateToActivityDashboard } from '@/orders/components/openActivities';
import { type Cancellation, cancelOrder, settleCancellation } from '@/orders/requests/cancelOrder';
import { parcelStatus } from '@/orders/rules/orderStatusDisplay';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { CancellationStatusModal } from './CancellationStatusModal';
import { CancelOrderBottomSheet } from './CancelOrderBottomSheet';
import { CancelReportView } from './CancelReportView';
import { PreCancelOrderBottomSheet } from './PreCancelOrderBottomSheet';

interface OrderActionsProps {
  orderId?: string;
  parcel: ParcelRecord;
  /** Loads the order again after the owner has tried to cancel it. */
  onChanged: () => void;
  onLeave: () => void;
  testID?: string;
}

/** Lets the owner get help with a parcel, or cancel it. To cancel, the owner first gives a reason. */
export const OrderActions = ({ orderId = '', parcel, onChanged, onLeave, testID = '' }: OrderActionsProps) => {
  const precaution = useRef<BottomSheet>(null);
  const reasons = useRef<BottomSheet>(null);
  const [step, setStep] = useState<'sending' | Cancellation>();
  const reasonId = useRef('');
  const isInFront = useFocusCheck();
  const isParcelShown = useRef(true);
  useEffect(
    () => () => {
      isParcelShown.current = false;
    },
    [],
  );
  const { runConfirmCancelOrder } = useConfirmCancelOrder();
  const { id = '', reference_id, merchant_id, payment, status } = parcel;

  // If the service's answer got lost, the order loads again, and its new status shows whether it is cancelled.
  const isFoundCancelled = step === 'unknown' && isOrderParcelCancelled(status);
  useEffect(() => {
    if (isFoundCancelled) setStep(settleCancellation());
  }, [isFoundCancelled]);

  const wait = async (outcome: Promise<Cancellation>) => {
    setStep('sending');
    const reached = await outcome;
    setStep(reached);
    onChanged();
    if (isParcelShown.current && isInFront()) {
      if (reached === 'cancelled') navigateToActivityDashboard({ showOrderCancelledPopup: true });
    } else if (reached === 'cancelled') Toast({ message: texts.ORDER_CANCELLED, kind: 'good' });
    else Toast({ message: reached === 'refused' ? texts.NAGKA_PROBLEMA_SA_INYONG_REQUEST : texts.NOT_KNOWN_YET });
  };
  const proceed = (reason?: CancellationReason) => {
    closeBottomSheetByRef(reasons);
    if (!reason?.id || !reason.message || step === 'sending') return;
    runConfirmCancelOrder({
      parameters: {
        order_status: ORDER_STATUSES.CANCELLED,
        order_id: reference_id ?? '',
        reason: reason.message,
        current_screen_name: screenNames.OrderInvoiceActivity,
      },
    });
    setTTIStartTime({ key: storageKeys.TTI_START_ORDER_CANCELLED_POPUP });
    reasonId.current = reason.id;
    wait(cancelOrder(id, orderId, reason.id));
  };
  const isByCard = payment?.method === PAYMENT_METHODS.CARD;
  return (
    <>
      {step === 'unknown' && (
        <LoadFailed
          isSmall
          text={texts.NOT_KNOWN_YET}
          onTryAgain={() => wait(cancelOrder(id, orderId, reasonId.current))}
        />
      )}
      <CancelReportView
        id={orderId}
        referenceId={reference_id}
        status={parcelStatus(parcel).name}
        parcels={[parcel]}
        onCancel={() => showBottomSheetByRef(isByCard ? precaution : reasons)}
        isCancelling={step === 'sending'}
        testID={testID}
      />
      <PreCancelOrderBottomSheet
        sheetRef={precaution}
        onPressProceed={() => {
          closeBottomSheetByRef(precaution);
          showBottomSheetByRef(reasons, 1000);
        }}
      />
      <CancelOrderBottomSheet ref={reasons} merchantId={merchant_id} onProceed={proceed} modalID={testID} />
      <CancellationStatusModal
        visible={step === 'refused'}
        setVisible={(isVisible) => isVisible || setStep(undefined)}
        onPressCTA={onLeave}
      />
    </>
  );
};
