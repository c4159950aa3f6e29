import type { OrderContext } from '@/checkout/routes';
import type { PaymentInProgress } from '@/contract/records/payment';

/** The parameters for going back to an earlier step of the current order. */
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
