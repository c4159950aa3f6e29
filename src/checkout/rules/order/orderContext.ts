import type { OrderContext } from '@/checkout/routes';
import type { PaymentInProgress } from '@/contract/records/payment';

/**
 * The data with which the screens before the payment can show the same order again. They don't keep this data
 * themselves.
 */
export const orderContextOf = ({
  merchantId,
  merchantName,
  storeMinOrderAmount,
  hasMetMinAmount,
  hasExistingOrder,
  selectedTOCId,
  orderPayload,
}: PaymentInProgress): OrderContext => ({
  merchantId,
  merchantName,
  storeMinOrderAmount,
  hasMetMinAmount,
  hasExistingOrder,
  selectedTOCId,
  orderPayload,
});
