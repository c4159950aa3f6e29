import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { getDeliveryFeeLabels, getFeeForAmount } from '@/goods/rules/cart/deliveryFee';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from './dataContext';

/** What a supplier asks for a delivery, and what it calls that; the maker's own shop when none is named. */
export const useGetDeliveryFee = ({
  merchant_id = envConfig.ZT_DEFAULT_MERCHANT_ID,
  cartAmount,
}: {
  merchant_id?: string;
  cartAmount?: number;
} = {}) => {
  const supplier = useShared(DataContext, ({ merchants }) => getMerchant(merchant_id, merchants)) ?? {};
  return { fee: getFeeForAmount(supplier, cartAmount), ...getDeliveryFeeLabels(supplier) };
};
