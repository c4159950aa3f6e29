import { Text, View } from 'react-native';
import { BonusCoinsView } from '@/catalog/components/price/BonusCoinsView';
import { PesoText } from '@/catalog/components/price/PesoText';
import { BonusCoinSource } from '@/contract/catalog';
import type { OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { ShopLogo } from './ShopLogo';

interface ShopProductCardProps {
  product: OnlineShopProduct;
  onPress: () => void;
  testID: string;
}

/** Shows the rebate of a product, if it has one. */
export const Rebate = ({ rebate }: Pick<OnlineShopProduct, 'rebate'>) => {
  const value = toNumber(rebate);
  if (!value) return null;
  return (
    <BonusCoinsView
      option={BonusCoinSource.ONLINE_SHOPPING}
      value={value}
      showDecimal={!Number.isInteger(value)}
      rebatefontSize={value > 1_000_000 ? 8 : 9}
    />
  );
};

export const ShopProductCard = ({ product, onPress, testID }: ShopProductCardProps) => {
  const styles = useStyles();
  const { title, image, price, rebate, merchant } = product;
  return (
    <TouchableOpacity
      style={styles.card}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={onPress}
      {...getID(testID)}
    >
      <ZTImage
        isFastImage
        source={{ uri: image }}
        imageFile={imageAssetNames.UNAVAILABLE_SKU}
        customStyles={styles.picture}
        resizeMode="cover"
      />
      <View style={styles.words}>
        <Text style={styles.title} numberOfLines={lineLimit(2)}>
          {title}
        </Text>
        <View style={styles.line}>
          <PesoText amount={getFormattedPesos(price)} style={styles.price} centavosStyle={styles.centavos} />
          <Rebate rebate={rebate} />
        </View>
        <ShopLogo name={merchant} />
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    width: 148,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  picture: { width: '100%', height: 99 },
  words: { flex: 1, gap: 4, padding: 8 },
  title: { ...Typography.regularText, minHeight: 32, fontSize: 12, lineHeight: 16, color: theme.textHigh },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
  centavos: { fontSize: 8 },
}));
