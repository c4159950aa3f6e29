import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentTime } from '@/analytics/timing';
import type { PendingTopUpDetails } from '@/contract/records/topUp';
import { CHARGING_TYPES } from '@/contract/topUps';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import type { Navigation } from '@/core/navigation';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { formatDate } from '@/core/values/dates';
import type { InboxMessageRecord } from '@/messages/state/messagesSlice';
import { tellFailure } from '@/services/requests/tellFailure';
import { useAsk } from '@/services/requests/useAsk';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { HeldRequest } from '@/wallet/rider/components/HeldRequest';
import { cancelRiderTopUp, getRiderTopUp } from '@/wallet/rider/requests/riderTopUps';
import { isTooLate } from '@/wallet/rider/rules/dateGroups';
import { withTerms } from '@/wallet/rider/rules/riderAmount';
import { getRechargeTypeById } from '@/wallet/rules/rechargeTypes';
import { topupListSlice } from '@/wallet/state/topupListSlice';
import { walletTestIds } from '@/wallet/testIds';
import { DisplayImageView } from './DisplayImageView';

interface RiderRequestProps {
  item: InboxMessageRecord;
  requestId: number | string;
  navigation: Navigation;
}

const { UNPLANNED_TOPUP_STATUS, CANCEL_TOPUP_REQUEST, FETCH_TOPUP_REQUEST_MESSAGE } = UNPLANNED_TOPUP;
const ids = walletTestIds.SHIPPER_TOPUP;
const usualCutOff = '16:00';

/**
 * The picture of a message about a top-up. A rider will collect the cash for this top-up. If the owner presses the
 * picture, they can change or cancel the top-up.
 */
export const RiderRequest = ({ item, requestId, navigation }: RiderRequestProps) => {
  const rechargeTypes = useSelector(topupListSlice.selectors.rechargeTypes);
  const { pending, ask, leave } = useAsk();
  const { pending: cancelling, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const [held, setHeld] = useState<PendingTopUpDetails>();

  const openResult = (request: PendingTopUpDetails, transactionStatus: string) => {
    setHeld(undefined);
    navigation.navigate('TopUpStack', {
      screen: 'TopUpTransactionStatusScreen',
      params: {
        transactionStatus,
        data: request,
        startTime: getCurrentTime(),
        isNewFlow: true,
        fromInbox: true,
        testIdPrefix: ids.PREFIX + (request.has_scheduled_delivery === false ? ids.TYPEB : ids.TYPEA),
      },
    });
  };

  const open = () => ask(FETCH_TOPUP_REQUEST_MESSAGE, () => getRiderTopUp(requestId), setHeld);

  const change = (request: PendingTopUpDetails) => {
    const { requested_delivery_date: date = '', cutoff_time = usualCutOff } = request;
    if (request.has_assigned_shipper || isTooLate(date, cutoff_time)) {
      return openResult(request, UNPLANNED_TOPUP_STATUS.FAILED_UPDATE);
    }
    setHeld(undefined);
    navigation.navigate('TopUpStack', {
      screen: 'TopUpAmountInputNew',
      params: {
        date: formatDate(date),
        rechargeType: withTerms(getRechargeTypeById(request.recharge_type_id, rechargeTypes), request),
        recentTopUpRequest: request,
        chargingType: request.charge_type ?? CHARGING_TYPES.FREE,
        has_scheduled_delivery: request.has_scheduled_delivery ?? true,
        fromInbox: true,
        startTime: getCurrentTime(),
      },
    });
  };

  const cancel = (request: PendingTopUpDetails) =>
    waitFor(CANCEL_TOPUP_REQUEST.loading, () =>
      cancelRiderTopUp(request).then((status) => tellInFront(() => openResult(request, status)), tellFailure),
    );

  return (
    <>
      <DisplayImageView item={item} onPress={open} />
      {held && !pending && !cancelling ? (
        <HeldRequest
          request={held}
          onChange={() => change(held)}
          onCancel={() => cancel(held)}
          onClose={() => setHeld(undefined)}
        />
      ) : null}
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
      <LoadingModal show={cancelling !== ''} message={cancelling} />
    </>
  );
};
