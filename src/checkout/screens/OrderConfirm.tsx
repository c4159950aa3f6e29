import { ConfirmSupplierOrder } from '@/checkout/components/confirm/ConfirmSupplierOrder';
import type { ScreenProps } from '@/core/feature';

const OrderConfirm = ({ route, navigation }: ScreenProps<'OrderConfirm'>) => (
  <ConfirmSupplierOrder context={route.params} navigation={navigation} />
);

export default OrderConfirm;
