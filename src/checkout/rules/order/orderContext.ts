import type { OrderContext } from '@/checkout/routes';
import type { PaymentInProgress } from '@/contract/records/payment';

/** The parameters with which an earlier screen can show the current order again. */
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
