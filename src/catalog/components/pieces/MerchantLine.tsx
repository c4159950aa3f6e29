import { Text, View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { ZTImage } from '@/ui/components/ZTImage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/**
 * The supplier of a product, for lists with several suppliers. While the name loads, the line is empty but already has
 * its full height.
 */
export const MerchantLine = ({ merchantId }: { merchantId?: string }) => {
  const styles = useStyles();
  const { image, name } = useMerchant({ merchant_id: merchantId }).merchant;
  return (
    <View style={styles.merchant}>
      {name ? <ZTImage source={{ uri: String(image ?? '') }} customStyles={styles.logo} /> : null}
      <Text style={styles.name} numberOfLines={1}>
        {name || '\u00a0'}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 16, height: 16, borderRadius: 4 },
  name: { ...Typography.regularText, ...TextSize.note, flex: 1, color: theme.textLow },
}));
