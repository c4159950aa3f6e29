import { useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { navigate } from '@/core/navigation';
import { toNumber } from '@/core/values/numbers';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { DumbNoNetworkModal } from '@/ui/modals/DumbNoNetworkModal';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';
import { DiscountTag } from './DiscountTag';

interface FlashSaleProductProps {
  /** The product or the pack that is on promotion. */
  product?: ProductRecord;
  /** The whole product, if `product` is only one of its packs. */
  singleProduct?: ProductRecord;
  /** Shown instead of a product. */
  voucher?: VoucherRecord;
  index: number;
  isSevenAmDeals: boolean;
  isOnSale: boolean;
  productID: string;
  screenName: string;
}

/** A deal in a row of deals. A press on a voucher opens all deals, and a press on a product opens its details. */
export const FlashSaleProduct = ({
  product,
  singleProduct = product,
  voucher,
  index,
  isSevenAmDeals,
  isOnSale,
  productID,
  screenName: current_screen_name,
}: FlashSaleProductProps) => {
  const styles = useStyles();
  const [isOffline, setOffline] = useState(false);
  const productBlockId = useSelector(suggestionProductBlockSlice.selectors.productBlock).id;
  const { runEventClickCarouselItem } = useClickCarouselItem();

  const navigateToSuperDeals = () => {
    const carousel_position = index + 1;
    const button_name = `${ButtonNames.SEVEN_AM_DEALS.SEVEN_AM_DEALS_BANNER_SKU}${carousel_position}`;
    click_button({ parameters: { button_name, current_screen_name } });
    runEventClickCarouselItem({
      name_of_carousel: CarouselNames.SEVEN_AM_FLASH_SALE,
      carousel_item_clicked: voucher?.id,
      carousel_position,
      productBlockId,
      current_screen_name,
    });
    openSuperDeals(VOUCHER_TAB_KEYS.VUDARUR, { isSevenAmDealsVisible: isSevenAmDeals });
  };
  const navigateToProduct = () => {
    if (!product || !singleProduct) return;
    // The data of this product was installed with the app and has no current price. So don't open the product, but say
    // that there is no connection.
    if (toNumber(product.is_preloaded) === 1) return setOffline(true);
    const variants = getVariants(singleProduct);
    runEventClickCarouselItem({
      name_of_carousel: isOnSale
        ? CarouselNames.SUGGESTION_PRODUCT_BLOCK.PROMO_ITEMS_CAROUSEL
        : CarouselNames.FLASH_SALE,
      carousel_item_clicked: variants[0]?.id,
      carousel_position: index,
      merchant_id: product.merchant_id,
      productBlockId,
      current_screen_name,
    });
    navigate('Product', { products: updateCartWithLatestData(variants), index });
  };

  if (voucher) {
    return (
      <TouchableOpacity
        style={styles.voucher}
        activeOpacity={0.8}
        onPress={navigateToSuperDeals}
        accessibilityRole="button"
        {...getID(productID)}
      >
        <ZTImage source={{ uri: voucher.voucher_image }} customStyles={styles.picture} />
        <Text style={styles.value}>{voucher.voucher_value}</Text>
        <Text style={styles.text} numberOfLines={3}>
          {voucher.voucher_description}
        </Text>
      </TouchableOpacity>
    );
  }
  if (!product) return null;
  const discount = Math.floor(toNumber(product.discountRate));
  return (
    <View style={styles.product}>
      <ZTProductCarouselCard product={product} index={index} productID={productID} onPress={navigateToProduct} />
      {discount > 0 && <DiscountTag value={discount} customStyles={styles.tag} />}
      {isOffline && <DumbNoNetworkModal visible onCloseModal={() => setOffline(false)} />}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  // In a view with the direction `row`, the card gets the full height of the view. So it is as high as the cards next
  // to it.
  product: { flexDirection: 'row' },
  tag: { position: 'absolute', top: 0, right: 8, pointerEvents: 'none' },
  voucher: {
    ...cardEdge(theme),
    alignItems: 'center',
    gap: 4,
    width: 148,
    padding: 10,
    backgroundColor: theme.surface,
  },
  picture: { width: 96, height: 72, borderRadius: 8 },
  value: { ...Typography.boldText, fontSize: 15, lineHeight: 20, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textMid },
}));
