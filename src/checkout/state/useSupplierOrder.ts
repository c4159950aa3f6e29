import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getMultiCartCheckoutPayload } from '@/cart/rules/checkoutPayloads';
import { myCartSlice } from '@/cart/state/myCartSlice';
import { getMerchant } from '@/catalog/rules/merchantHelpers';
import { DataContext } from '@/catalog/state/dataContext';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import type { VoucherRecord } from '@/contract/records/voucher';
import { useShared } from '@/core/sharedContext';
import { chosenDeal } from '@/vouchers/rules/chosenDeal';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';

interface Choices {
  /** The deal: '' for none yet, '-1' for no deal at all, or its id. */
  selectedTOCId?: string;
  deliveryDates?: readonly DeliveryDate[];
  appliedTOCCRPVouchers?: readonly VoucherRecord[];
}

const noDates: readonly DeliveryDate[] = [];
const noVouchers: readonly VoucherRecord[] = [];

/** What the cart holds of one supplier, as an order with the deal and the date that its owner has chosen. */
export const useSupplierOrder = (
  merchantId: string,
  { selectedTOCId = '', deliveryDates = noDates, appliedTOCCRPVouchers = noVouchers }: Choices = {},
): MerchantOrderPayload => {
  const entries = useSelector(myCartSlice.selectors.objProductList);
  const vouchers = useSelector(vouchersSlice.selectors.all);
  const merchant = useShared(DataContext, ({ merchants }) => getMerchant(merchantId, merchants));
  return useMemo(() => {
    const productList = Object.values(entries).filter(({ merchant_id }) => merchant_id === merchantId);
    const order = (selectedTOCVoucher?: VoucherRecord) =>
      getMultiCartCheckoutPayload(
        [{ ...merchant, id: merchantId, productList }],
        [
          {
            merchant_id: merchantId,
            isSelected: true,
            deliveryDates,
            promotion_id: selectedTOCId,
            appliedTOCCRPVouchers,
            selectedTOCVoucher,
          },
        ],
      )[0]!;
    return order(chosenDeal({ choice: selectedTOCId, merchantId, cart: order(), vouchers }));
  }, [entries, vouchers, merchant, merchantId, selectedTOCId, deliveryDates, appliedTOCCRPVouchers]);
};
