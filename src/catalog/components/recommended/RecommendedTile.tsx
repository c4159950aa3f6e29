import { useState } from 'react';
import { Text } from 'react-native';
import { clickRecommendedProduct } from '@/analytics/events/promotions';
import { getCurrentTime } from '@/analytics/timing';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { viewMoreRecommendations } from '@/catalog/rules/recommendations/blocks';
import { BonusCoinSource } from '@/contract/catalog';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { navigate } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { getAddToCartEventAdditionalParams } from '@/goods/components/adding/addToCartEvent';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';
import { RECO_PROMO } from '@/goods/rules/cart/lines/uptrade';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ProductSummary } from './ProductSummary';

interface RecommendedTileProps {
  /** A product, or the tile that leads to more products. */
  product: ProductRecord & { name?: string };
  index: number;
  merchant?: MerchantRecord;
  screenName: string;
  recommendationId: string;
}

/** A recommended product. A press opens it with all its packs. */
export const RecommendedTile = ({ product, index, merchant, screenName, recommendationId }: RecommendedTileProps) => {
  const styles = useStyles();
  // True if the deals were still loading when this tile appeared. The tile then keeps its height when they arrive.
  const [wasEarly] = useState(useAreDealsLoading());
  const isMore = product.id === viewMoreRecommendations.id;
  const open = () => {
    if (isMore) return navigateToMerchantHome({ merchant });
    clickRecommendedProduct({
      parameters: {
        current_screen_name: screenName,
        recommendation_id: recommendationId,
        product_id: product.id,
        promotion: isEmpty(product.promoData) ? '' : RECO_PROMO,
        index,
        mother_product_id: product.mother_product_id ?? '',
        ...(recommendationId === CART_BONUS_CATEGORY.cartBonusID && {
          product_name: product.display_name,
          component: '1',
        }),
      },
    });
    const { wholesaleItems = [] } = product;
    navigate('Product', {
      products: updateCartWithLatestData([product, ...wholesaleItems]),
      ttiTimeStart: getCurrentTime(),
      addToCartAdditionalParams: getAddToCartEventAdditionalParams({ source: screenName, product, index }),
    });
  };
  return (
    <TouchableOpacity
      style={[styles.tile, isMore && styles.more]}
      activeOpacity={0.8}
      onPress={open}
      accessibilityRole="button"
      {...getID(`recommended-${index}`)}
    >
      {isMore ? (
        <>
          <Text style={styles.moreLabel}>{product.name}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.moreLabel.color} />
        </>
      ) : (
        <ProductSummary product={product} pictureSize={56}>
          {wasEarly ? null : <BonusCoins product={product} option={BonusCoinSource.BUY_RECOMMENDATIONS} />}
        </ProductSummary>
      )}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 8, minHeight: 68 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: theme.primaryBase,
  },
  moreLabel: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.primaryBase },
}));
