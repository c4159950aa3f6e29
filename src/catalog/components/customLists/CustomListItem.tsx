import { memo } from 'react';
import { Text, View } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { ProductName } from '@/catalog/components/pieces/ProductName';
import { Price } from '@/catalog/components/price/Price';
import { getVariants } from '@/catalog/rules/cardState';
import type { CustomListTile } from '@/catalog/rules/customLists';
import { customListParameters } from '@/catalog/rules/listParameters';
import { iconNames } from '@/contract/names/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';
import { getBaseCRPRebate } from '@/goods/rules/deals/rebates';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface CustomListItemProps {
  item: CustomListTile;
  index: number;
  merchantId: string;
  screenName: string;
}

const CUSTOM_LIST_V2_BACKGROUNDS = ['#00786C', '#BF4118', '#DB1835', '#4E4B66', '#007358'] as const;

const openList = ({ idDetails: _, ...list }: CustomListTile, merchantId: string) => {
  if (!list.source && list.id) return navigate('ProductShelfUI', customListParameters({ ...list, id: list.id }));
  navigate('Products', {
    screen: 'ProductCatalog',
    params: { ...list, merchantId, customListData: { ids: list.ids } },
  });
};

const CustomListItemProduct = ({ product, onPress }: { product: ProductRecord; onPress: () => void }) => {
  const styles = useStyles();
  const { image, brand_image } = product;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.product} onPress={onPress}>
      <ImageThumbnail type="products" section="custom_list_carousel" image={image} brand_image={brand_image} />
      <View style={styles.words}>
        <ProductName product={product} style={styles.name} isOneLine />
        <View style={styles.prices}>
          <Price product={product} priceTextStyle={styles.price} slashedPriceTextStyle={styles.before} />
          {getBaseCRPRebate(product) ? (
            <ZTIcons icon={illustrationNames.ZT_COIN} width={18} height={18} iconStyle={{ margin: 0 }} />
          ) : null}
        </View>
      </View>
    </TouchableOpacity>
  );
};

/** One list in a supplier's shop, with some of its products. */
export const CustomListItem = memo(({ item, index, merchantId, screenName }: CustomListItemProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const name = item.title || item.customListName || '';
  const tell = (carousel_item_clicked?: string, others?: object) =>
    runEventClickCarouselItem({
      name_of_carousel: name,
      carousel_item_clicked,
      carousel_position: index,
      merchant_id: merchantId,
      current_screen_name: screenName,
      otherParameters: { type: 'custom_list_carousel', ...others },
    });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      style={[
        styles.tile,
        {
          width: scaledWithText(200),
          backgroundColor: CUSTOM_LIST_V2_BACKGROUNDS[index % CUSTOM_LIST_V2_BACKGROUNDS.length],
        },
      ]}
      onPress={() => {
        tell(item.id ?? name);
        openList(item, merchantId);
      }}
      {...getID(`custom-list-${index}`)}
    >
      <Text style={styles.title} numberOfLines={1}>
        {name.toUpperCase()}
      </Text>
      {item.idDetails.map((product, place) => (
        <CustomListItemProduct
          key={product.id}
          product={product}
          onPress={() => {
            tell(product.id, { item_position: place });
            navigate('Product', { products: updateCartWithLatestData(getVariants(product)), index: place });
          }}
        />
      ))}
      <View style={styles.more}>
        <Text style={styles.moreText}>{appStrings.VIEW_MORE}</Text>
        <FAIcon icon={iconNames.ARROW_RIGHT} size={10} color={theme.colorBGTextHigh} />
      </View>
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => {
  const white = theme.colorBGTextHigh;
  return {
    tile: { gap: 8, padding: 10, borderRadius: 12 },
    title: { ...Typography.boldText, ...TextSize.row, color: white },
    product: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
    words: { flex: 1 },
    name: { ...Typography.regularText, ...TextSize.note, color: white },
    prices: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    price: { ...Typography.boldText, ...TextSize.row, color: white },
    before: { fontSize: 10, lineHeight: 14, color: white },
    more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4, marginTop: 'auto' },
    moreText: { ...Typography.semiBoldText, ...TextSize.note, color: white },
  } as const;
});
