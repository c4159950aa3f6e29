import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { PesoText } from '@/catalog/components/price/PesoText';
import type { OnlineShopProduct } from '@/contract/records/eServiceProvider';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { shopTexts as texts } from '@/eservices/shops/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getSolidIcon } from '@/ui/icons/iconFamilies';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { ShopLogo } from './ShopLogo';
import { Rebate } from './ShopProductCard';

interface ShopProductSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  product?: OnlineShopProduct;
  onOpen: () => void;
  onClose: () => void;
}

const Rating = ({ rating = 0, reviews = 0 }: Pick<OnlineShopProduct, 'rating' | 'reviews'>) => {
  const styles = useStyles();
  const filled = Math.round(rating);
  return (
    <View style={styles.line} accessible accessibilityLabel={`${rating} / 5`}>
      {[1, 2, 3, 4, 5].map((star) => (
        <FAIcon
          key={star}
          icon={star <= filled ? getSolidIcon('star') : 'star'}
          size={16}
          color={star <= filled ? styles.star.color : styles.text.color}
        />
      ))}
      <Text style={styles.text}>{texts.REVIEWS(reviews)}</Text>
    </View>
  );
};

/** Shows the details of a product, and a button that opens its shop. */
export const ShopProductSheet = ({ sheetRef, product, onOpen, onClose }: ShopProductSheetProps) => {
  const styles = useStyles();
  const { title, image, price, rebate, merchant = '', rating, reviews } = product ?? {};
  return (
    <ZTBottomSheet ref={sheetRef} maxHeight={460} onBackgroundClose={onClose}>
      <View style={styles.sheet}>
        <ZTImage
          source={{ uri: image }}
          imageFile={imageAssetNames.UNAVAILABLE_SKU}
          customStyles={styles.picture}
          resizeMode="contain"
        />
        <Text style={styles.title} numberOfLines={3} accessibilityRole="header">
          {title}
        </Text>
        <View style={styles.line}>
          <PesoText amount={getFormattedPesos(price)} style={styles.price} />
          <Rebate rebate={rebate} />
        </View>
        <View style={styles.line}>
          <ShopLogo name={merchant} size={24} />
          <Text style={styles.text}>{merchant}</Text>
          {rating ? <Rating rating={rating} reviews={reviews} /> : null}
        </View>
        <LargeButton label={texts.BUY_AT(merchant)} onPress={onOpen} buttonTestID="shop-product-open" />
        <LargeButton isPlain label={appStrings.CLOSE} onPress={onClose} buttonTestID="shop-product-close" />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { gap: 10, paddingHorizontal: 14, paddingBottom: 14 },
  picture: { alignSelf: 'center', width: 140, height: 140, borderRadius: 8 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 24, color: theme.textHigh },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  star: { color: theme.warningBase },
}));
