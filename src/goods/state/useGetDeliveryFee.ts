import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { getDeliveryFeeLabels, getFeeForAmount } from '@/goods/rules/cart/deliveryFee';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from './dataContext';

/**
 * A supplier's delivery fee, and the labels with which the app shows the fee. Without an id, the supplier is the app's
 * maker.
 */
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
