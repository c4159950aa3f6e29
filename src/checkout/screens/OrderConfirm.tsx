import { ConfirmOrders } from '@/checkout/components/confirm/ConfirmOrders';
import { ConfirmSupplierOrder } from '@/checkout/components/confirm/ConfirmSupplierOrder';
import type { ScreenProps } from '@/core/feature';

/**
 * The screen where the owner checks an order. With a `merchantName`, it shows one supplier's order. Otherwise, it shows
 * all ticked orders of the cart.
 */
const OrderConfirm = ({ route: { params: context }, navigation }: ScreenProps<'OrderConfirm'>) =>
  context.merchantName === undefined ? (
    <ConfirmOrders context={context} navigation={navigation} />
  ) : (
    <ConfirmSupplierOrder context={context} navigation={navigation} />
  );

export default OrderConfirm;
