import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { purchasePayload } from '@/checkout/rules/order/purchasePayload';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useShared } from '@/core/state/sharedContext';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { storedDealVouchers } from '@/goods/state/storedDealVouchers';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';

type Choices = Pick<PaymentInProgress, 'merchantId' | 'selectedTOCId' | 'orderPayload' | 'deliveryDatesData'>;

/** One supplier's order from the goods in the cart, with the deal and the date that the owner has chosen so far. */
export const useSupplierOrder = ({
  merchantId = '',
  selectedTOCId,
  orderPayload,
  deliveryDatesData,
}: Choices): MerchantOrderPayload => {
  const { productList } = useCartDataPerMerchant({ merchantId });
  const vouchers = useSelector(storedDealVouchers);
  const merchant = useShared(DataContext, ({ merchants }) => getMerchant(merchantId, merchants));
  return useMemo(
    () =>
      purchasePayload({
        purchase: { selectedTOCId, orderPayload, deliveryDatesData },
        merchant: merchant ?? { id: merchantId },
        // Without a supplier, `productList` has the whole cart, so leave it out.
        productList: merchantId ? productList : [],
        vouchers,
      }),
    [productList, vouchers, merchant, merchantId, selectedTOCId, orderPayload, deliveryDatesData],
  );
};
