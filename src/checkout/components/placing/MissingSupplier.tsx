import { View } from 'react-native';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';

/** Shown in place of an order until its supplier is loaded. The order's sums need the supplier's terms. */
export const MissingSupplier = () => {
  const { status, isReloading, reload } = useGetMerchants();
  if (status === 'loading' || isReloading) return <ZTLoader />;
  return (
    <View style={styles.failed}>
      <LoadFailed text={texts.SUPPLIER_NOT_LOADED} onTryAgain={reload} />
    </View>
  );
};

const styles = { failed: { paddingHorizontal: 14 } };
