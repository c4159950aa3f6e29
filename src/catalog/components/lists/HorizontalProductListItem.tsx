import { useMemo, useState } from 'react';
import type { useClickRecommendedProductInSearch } from '@/analytics/events/browsing';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { clickRecommendedProduct, useViewPromoBanner } from '@/analytics/events/promotions';
import {
  categoryOf,
  eventFactsOf,
  reportItemPressed,
  reportPromotedItemsViewed,
} from '@/catalog/components/card/itemEvents';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import { CarouselNames } from '@/contract/names/analyticsNames';
import type { ProductRecord } from '@/contract/records/product';
import { goBack, navigate, push } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { getAddToCartEventAdditionalParams } from '@/goods/components/adding/addToCartEvent';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';
import { readCartData } from '@/goods/state/useCartDataPerMerchant';
import { DumbNoNetworkModal } from '@/ui/modals/DumbNoNetworkModal';

type SearchSender = ReturnType<typeof useClickRecommendedProductInSearch>['runEventClickRecommendedProductInSearch'];

interface HorizontalProductListItemProps {
  product: ProductRecord;
  /** The product with all its packs. Pass it if `product` is only one of these packs. */
  singleProduct?: ProductRecord;
  index?: number;
  /** Runs after a press has opened the details, for example to scroll the list back to its first card. */
  toIndexTop?: () => void;
  shouldNavigateGoback?: boolean;
  isPushNavigation?: boolean;
  runEventClickRecommendedProductInSearch?: SearchSender;
  screenName?: string;
  showOrderingMerchant?: boolean;
  showSkuTag?: boolean;
  /** If true, a press is also reported as a press on a recommendation. */
  triggerClickRecoEvent?: boolean;
}

/** A product in a row of products. A press opens its details. */
export const HorizontalProductListItem = ({
  product,
  singleProduct,
  index = 0,
  toIndexTop,
  shouldNavigateGoback = false,
  isPushNavigation = false,
  runEventClickRecommendedProductInSearch,
  screenName,
  showOrderingMerchant = false,
  showSkuTag = false,
  triggerClickRecoEvent = false,
}: HorizontalProductListItemProps) => {
  const [isOffline, setIsOffline] = useState(false);
  const { runViewPromoBanner } = useViewPromoBanner();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const source = singleProduct && !isEmpty(singleProduct) ? singleProduct : product;
  const variants = useMemo(() => getVariants(source), [source]);

  const press = () => {
    // The data of this product was installed with the app. It has no current price, so the product can't be ordered.
    if (product.is_preloaded === 1) return setIsOffline(true);
    if (triggerClickRecoEvent)
      clickRecommendedProduct({
        parameters: {
          current_screen_name: screenName,
          product_id: product.id,
          promotion: isEmpty(product.promoData) ? '' : 'reco_promo',
          index,
          mother_product_id: product.mother_product_id ?? '',
        },
      });
    reportItemPressed({ variants, index, screenName, runViewPromoBanner });
    runEventClickCarouselItem({
      carousel_item_clicked: variants[0]?.id,
      name_of_carousel: CarouselNames.SKU_RECOMMENDED_PRODUCTS,
      carousel_position: index,
      merchant_id: product.merchant_id,
      current_screen_name: screenName,
    });
    const { amount, quantity } = readCartData(product.merchant_id);
    for (const pack of variants) {
      const { name, id, price } = eventFactsOf(pack);
      runEventClickRecommendedProductInSearch?.({
        category: categoryOf(pack),
        price: String(price),
        index,
        productName: name,
        productId: id,
        cartSize: String(amount),
        cartItemsCount: quantity,
        current_screen_name: screenName,
      });
    }
    const products = updateCartWithLatestData(variants);
    if (shouldNavigateGoback) goBack();
    const open = isPushNavigation ? push : navigate;
    open('Product', {
      products,
      index,
      addToCartAdditionalParams: getAddToCartEventAdditionalParams({ source: screenName, product, index }),
    });
    toIndexTop?.();
  };
  return (
    <>
      <ZTProductCarouselCard
        product={product}
        index={index}
        showOrderingMerchant={showOrderingMerchant}
        maxLinesOfMerchantName={2}
        showSkuTag={showSkuTag}
        onPress={press}
        onViewportEnter={() => reportPromotedItemsViewed({ variants, index, screenName })}
      />
      {isOffline ? <DumbNoNetworkModal visible onCloseModal={() => setIsOffline(false)} /> : null}
    </>
  );
};
