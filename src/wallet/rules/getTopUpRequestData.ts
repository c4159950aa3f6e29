import type { TopUpRequest } from '@/contract/records/topUp';
import { TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { toNumber } from '@/core/values/numbers';
import { getProfile } from '@/profile/rules/profile';

interface TopUpOrder {
  requestedAmount: number | string;
  /** The day when a rider collects the cash, such as "2027-01-05". */
  requestedDeliveryDate?: string;
  /** Details of the way to pay. They replace fields of the request with the same name. */
  extraInfo?: object;
  type?: number;
  /** The rider's fee. */
  collectionFee?: number;
  /** True if the rider also brings an order. */
  hasScheduledDelivery?: boolean;
  isNewFlow?: boolean;
  /** The fee of an online top-up. */
  serviceFee?: number;
}

const { SHIPPER_TOP_UP, SHIPPER_TOP_UP_WITHOUT_FEE, UNPLANNED_TOPUP } = TOPUP_RECHARGE_TYPE;

/** The fields that every top-up needs: the store, and an id for this top-up. */
const getTopUpBase = () => {
  const { id = '', username = '' } = getProfile().fmcg_profile?.account ?? {};
  return { from_account_id: id, store_username: username, c_order_id: String(Date.now()) };
};

/** The fields for a deposit. The owner sends the receipt of a deposit later. */
export const getTokaraTopUpData = async () => getTopUpBase();

export const getTopUpRequestData = ({
  requestedAmount,
  requestedDeliveryDate,
  extraInfo,
  type = SHIPPER_TOP_UP,
  collectionFee = 0,
  hasScheduledDelivery = true,
  isNewFlow = false,
  serviceFee,
}: TopUpOrder): { data: TopUpRequest } => {
  const data: TopUpRequest = {
    ...getTopUpBase(),
    amount: toNumber(requestedAmount),
    recharge_type_id: type,
    processing_fee: serviceFee || collectionFee,
    ...extraInfo,
  };
  if (type === UNPLANNED_TOPUP) return { data: { ...data, is_new_flow: isNewFlow } };
  if (type !== SHIPPER_TOP_UP && type !== SHIPPER_TOP_UP_WITHOUT_FEE) return { data };
  const hasFee = collectionFee > 0 || (type === SHIPPER_TOP_UP && !hasScheduledDelivery);
  return {
    data: {
      ...data,
      recharge_type_id: hasFee ? SHIPPER_TOP_UP : SHIPPER_TOP_UP_WITHOUT_FEE,
      date: requestedDeliveryDate,
      has_scheduled_delivery: hasScheduledDelivery,
      is_new_flow: isNewFlow,
    },
  };
};
