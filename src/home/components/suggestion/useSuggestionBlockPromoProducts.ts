import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { productsSlice } from '@/catalog/state/productsSlice';
import type { PromoProducts } from '@/home/rules/suggestionBlocks';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';
import { getNonFlashSalePromoProducts } from '@/vouchers/rules/flashSales';

/** The flash sales. While there are none, the home offers what is on promotion for longer. */
export const useSuggestionBlockPromoProducts = ({
  isOnSale = false,
  isFromProductBlock = false,
} = {}): PromoProducts => {
  const { products, isSevenAmDeals } = useSevenAMDeals();
  const stored = useSelector(productsSlice.selectors.products);
  const isLonger = isOnSale || (isFromProductBlock && !products.length);
  const onSale = useMemo(() => (isLonger ? getNonFlashSalePromoProducts(stored) : []), [isLonger, stored]);
  return { products: isLonger ? onSale : products, isOnSale: isLonger, isSevenAmDeals: !isLonger && isSevenAmDeals };
};
