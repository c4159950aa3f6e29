import { View } from 'react-native';
import type { MerchantRecord } from '@/contract/records/merchant';
import { ZTImage } from '@/ui/components/ZTImage';
import { createStyles } from '@/ui/theme/createStyles';

/** The picture of a supplier in a square. Without a picture, the square is empty. */
export const SupplierLogo = ({ merchant: { image }, size }: { merchant: MerchantRecord; size: number }) => {
  const styles = useStyles();
  const square = { width: size, height: size };
  return (
    <View style={[styles.frame, square]}>
      {image ? <ZTImage isFastImage source={{ uri: String(image) }} customStyles={square} resizeMode="cover" /> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  frame: { borderRadius: 8, overflow: 'hidden', backgroundColor: theme.highlight },
}));
