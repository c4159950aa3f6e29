import { useEffect } from 'react';
import { withdrawDeals } from '@/checkout/components/success/afterOrder';
import { reportOrders } from '@/checkout/components/success/orderReport';
import { startOrderTour } from '@/checkout/components/success/waysOn';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PlacedOrder } from '@/contract/records/order';
import { isTOCRebatePromo } from '@/goods/rules/deals/kinds';
import { MerchantItem } from './MerchantItem';

interface SeveralOrdersProps {
  orderPayload: readonly MerchantOrderPayload[];
  response?: PlacedOrder;
}

/**
 * Finishes orders of several suppliers after they are placed. It removes used deals, reports the orders, and shows new
 * owners where to find their first order.
 */
export const recordOrders = (payloads: readonly MerchantOrderPayload[]) => {
  const deals = payloads.flatMap(({ selectedTOCVoucher: deal }) => (isTOCRebatePromo(deal) ? deal?.promotion_id : []));
  withdrawDeals(deals);
  reportOrders(payloads);
  startOrderTour();
};

/** The orders of several suppliers that were placed together. */
export const NextActionNudgeMultiOrderSuccess = ({ orderPayload, response }: SeveralOrdersProps) => {
  useEffect(() => {
    if (orderPayload.length) recordOrders(orderPayload);
  }, []);
  return orderPayload.map((payload) => (
    <MerchantItem key={payload.merchant_id} merchantOrderItem={payload} response={response} />
  ));
};
