import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useRequestTopup } from '@/checkout/requests/useRequestTopup';
import { TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { formatDate } from '@/core/values/dates';
import { activeSpinMissionSlice } from '@/rewards/state/activeSpinMissionSlice';
import { typedSum } from '@/services/payments/useTerms';
import { warnIfOffline } from '@/ui/overlays/Toast';
import { getTopUpRequestData } from '@/wallet/rules/getTopUpRequestData';

type Result = 'made' | 'failed' | 'notKnown';

/** Lets the owner buy coins from the rider who delivers an order. The owner pays in cash. */
export const useShipperTopUp = (deliveryDate?: string) => {
  const [hasBegun, setHasBegun] = useState(false);
  // The prize wheel can lead to this offer, so no other screen may open by itself after the wheel has opened.
  const isWheelOpen = useSelector(activeSpinMissionSlice.selectors.isVisible);
  useEffect(() => {
    if (isWheelOpen) setHasBegun(true);
  }, [isWheelOpen]);
  const [result, setResult] = useState<Result>();
  const [isMade, setMade] = useState(false);
  const lastAmount = useRef('');
  const { requestTopup, isRequesting } = useRequestTopup({
    onCompleted: () => {
      setResult('made');
      setMade(true);
    },
    onFailed: () => setResult('failed'),
    onUnknown: () => setResult('notKnown'),
  });

  const onRequestTopUp = async (requestedAmount: string) => {
    if (await warnIfOffline(false)) return;
    const { data } = getTopUpRequestData({
      requestedAmount,
      requestedDeliveryDate: formatDate(deliveryDate),
      type: TOPUP_RECHARGE_TYPE.SHIPPER_TOP_UP_WITHOUT_FEE,
    });
    if (!data.from_account_id || !data.store_username) return;
    lastAmount.current = requestedAmount;
    requestTopup({ data, terms: typedSum });
  };

  return {
    /** True once the owner has tapped the form or seen the prize wheel. Then no other screen may open by itself. */
    hasBegun,
    begin: () => setHasBegun(true),
    onRequestTopUp,
    isRequesting,
    /** True after a successful request for coins. The form is then hidden, so that the owner doesn't ask twice. */
    isMade,
    result,
    closeResult: () => setResult(undefined),
    tryAgain: () => {
      setResult(undefined);
      if (lastAmount.current) onRequestTopUp(lastAmount.current);
    },
  };
};

export type ShipperTopUp = ReturnType<typeof useShipperTopUp>;
