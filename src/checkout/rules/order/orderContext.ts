import type { OrderContext } from '@/checkout/routes';
import type { PaymentInProgress } from '@/contract/records/payment';

/** What the screens before the payment need to show the same order again: they lose all that isn't handed over. */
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
