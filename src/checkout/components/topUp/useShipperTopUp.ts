import { useRef, useState } from 'react';
import { useRequestTopup } from '@/checkout/requests/useRequestTopup';
import type { TopUpRequest } from '@/contract/records/topUp';
import { TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { transformDateFormat } from '@/core/dates';
import { tellIfOffline } from '@/ui/components/Toast';
import { getTopUpRequestData } from '@/wallet/rules/getTopUpRequestData';

type Result = 'made' | 'failed' | 'notKnown';

/** Asks the rider who brings an order to collect cash for coins. */
export const useShipperTopUp = (deliveryDate?: string) => {
  const [hasBegun, setHasBegun] = useState(false);
  const [result, setResult] = useState<Result>();
  /** Sent again as it was, a request that did arrive is not made twice. */
  const open = useRef<TopUpRequest>(undefined);
  const { requestTopup, isRequesting } = useRequestTopup({
    onCompleted: () => {
      open.current = undefined;
      setResult('made');
    },
    onFailed: () => setResult('failed'),
    onUnknown: () => setResult('notKnown'),
  });

  const onRequestTopUp = async (requestedAmount: string) => {
    if (await tellIfOffline(false)) return;
    const { data } = getTopUpRequestData({
      requestedAmount,
      requestedDeliveryDate: transformDateFormat(deliveryDate),
      type: TOPUP_RECHARGE_TYPE.SHIPPER_TOP_UP_WITHOUT_FEE,
    });
    if (!data.from_account_id || !data.store_username) return;
    if (open.current?.amount !== data.amount) open.current = data;
    requestTopup({ data: open.current });
  };

  return {
    /** Its owner is at it: nothing may lead away by itself. */
    hasBegun,
    begin: () => setHasBegun(true),
    onRequestTopUp,
    isRequesting,
    result,
    closeResult: () => setResult(undefined),
    tryAgain: () => {
      setResult(undefined);
      if (open.current) onRequestTopUp(String(open.current.amount));
    },
  };
};

export type ShipperTopUp = ReturnType<typeof useShipperTopUp>;
