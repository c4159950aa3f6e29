import { ConfirmOrders } from '@/checkout/components/confirm/ConfirmOrders';
import { ConfirmSupplierOrder } from '@/checkout/components/confirm/ConfirmSupplierOrder';
import type { ScreenProps } from '@/core/feature';

/** The last look at what is ordered: of one supplier, who is then named, or of all that are ticked in the cart. */
const OrderConfirm = ({ route: { params: context }, navigation }: ScreenProps<'OrderConfirm'>) =>
  context.merchantName === undefined ? (
    <ConfirmOrders context={context} navigation={navigation} />
  ) : (
    <ConfirmSupplierOrder context={context} navigation={navigation} />
  );

export default OrderConfirm;
