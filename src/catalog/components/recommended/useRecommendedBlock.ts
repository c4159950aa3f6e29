import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { loadBonusProducts } from '@/catalog/requests/bonusProducts';
import { getRecommendationByScreen, type RecommendationBlock } from '@/catalog/rules/recommendations/blocks';
import { getCartBonusRecoProducts } from '@/catalog/rules/recommendations/products';
import { recommendationsSlice } from '@/catalog/state/recommendationsSlice';
import type { ProductRecord } from '@/contract/records/product';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';
import { productsSlice } from '@/goods/state/productsSlice';
import { useLoad } from '@/services/requests/useLoad';

const none: readonly ProductRecord[] = [];

/** Products that count towards the cart bonus. If they can't load, the list is empty. */
const useBonusProducts = (isBonus: boolean) => {
  const { data } = useLoad(() => loadBonusProducts(true), isBonus && 'bonus');
  return usePricedProducts(data?.items ?? none);
};

interface Wanted {
  screenName: string;
  limit: number;
  /** True to use the products of the cart bonus instead of the screen's recommendations. */
  isBonus: boolean;
}

/** The products that a screen recommends now. They change with the cart. */
export const useRecommendedBlock = ({ screenName, limit, isBonus }: Wanted): RecommendationBlock => {
  const recommendations = useSelector(recommendationsSlice.selectors.recommendations);
  const storedProducts = useSelector(productsSlice.selectors.products);
  const objProductList = useSelector(myCartSlice.selectors.objProductList);
  const bonus = useBonusProducts(isBonus);
  return useMemo(
    () =>
      isBonus
        ? getCartBonusRecoProducts({ products: bonus, objProductList, isBuyLandingPage: true })
        : getRecommendationByScreen({
            screenName,
            recommendations,
            storedProducts,
            objProductList,
            limit,
            addViewMore: true,
          }),
    [isBonus, bonus, screenName, recommendations, storedProducts, objProductList, limit],
  );
};
