import { Text, View } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { Price } from '@/catalog/components/price/Price';
import { BonusCoinSource } from '@/contract/catalog';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getDiscountedPrice, getFormattedPesos } from '@/core/values/money';
import { withSize } from '@/core/values/textHelpers';
import { getProductName } from '@/goods/rules/products/getProductName';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';

interface BannerItemProps {
  /** Without a `singleItem`, the tile shows the pictures of these products. */
  products?: readonly ProductRecord[];
  singleItem?: ProductRecord | VoucherRecord;
  onPress?: () => void;
  screenName?: string;
}

const isVoucher = (item: ProductRecord | VoucherRecord): item is VoucherRecord => 'rule_type' in item;

/** The label for screen readers. A product's tile needs one, because only its picture shows the name. */
const labelOf = (item?: ProductRecord | VoucherRecord) => {
  if (!item || isVoucher(item)) return undefined;
  return `${withSize(getProductName(item), item.size)}, ${getFormattedPesos(getDiscountedPrice(item.price, item.discountRate))}`;
};

/** A tile of a banner. It shows one product or voucher on sale, or small pictures of several products. */
export const BannerItem = ({ products = [], singleItem, onPress, screenName }: BannerItemProps) => {
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  if (!singleItem && !products.length) return null;

  const press = () => {
    const family = singleItem && !isVoucher(singleItem) && singleItem.mother_product_id;
    runEventClickCarouselItem({
      name_of_carousel: CarouselNames.SEVEN_AM_FLASH_SALE,
      carousel_item_clicked: singleItem ? family || singleItem.id : ButtonNames.SEVEN_AM_DEALS.AND_MANY_MORE,
      current_screen_name: screenName,
    });
    onPress?.();
  };
  const picture = ({ id, image, brand_image }: ProductRecord, size: number) => (
    <ImageThumbnail
      key={id}
      type="products"
      section="horizontal_list"
      image={image}
      brand_image={brand_image}
      customStyles={{ width: size, height: size, borderRadius: 8 }}
    />
  );
  const draw = () => {
    if (!singleItem)
      return (
        <>
          <View style={styles.more}>{products.map((product) => picture(product, products.length > 1 ? 36 : 76))}</View>
          <Text style={styles.text} numberOfLines={2}>
            {texts.AND_MANY_MORE_DEALS}
          </Text>
        </>
      );
    if (isVoucher(singleItem))
      return (
        <>
          <ZTImage source={{ uri: singleItem.voucher_image }} customStyles={styles.voucher} />
          <Text style={styles.value}>{singleItem.voucher_value}</Text>
          <Text style={styles.text} numberOfLines={1}>
            {singleItem.voucher_description}
          </Text>
        </>
      );
    return (
      <>
        {picture(singleItem, 76)}
        <Price product={singleItem} />
        <View style={styles.coins}>
          <BonusCoins product={singleItem} option={BonusCoinSource.FLASH_SALE_ITEM} />
        </View>
      </>
    );
  };
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel={labelOf(singleItem)}
      onPress={press}
    >
      {draw()}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    alignItems: 'center',
    gap: 4,
    width: 104,
    minHeight: 128,
    paddingTop: 30,
    paddingBottom: 8,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  more: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4, width: 76 },
  voucher: { width: 76, height: 56, borderRadius: 8 },
  value: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.note, textAlign: 'center', color: theme.textMid },
  coins: { position: 'absolute', top: 2, right: 4 },
}));
