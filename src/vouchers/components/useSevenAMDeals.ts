import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { areSevenAmDeals, getFlashSaleProducts } from '@/goods/rules/deals/flashSales';
import { productsSlice } from '@/goods/state/productsSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';

/** The products that are on sale for a short time. Also returns whether the early-morning deals are open. */
export const useSevenAMDeals = () => {
  const vouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  const stored = useSelector(productsSlice.selectors.products);
  const [ended, setEnded] = useState(0);
  useAppEventListener({
    eventName: appEventChannels.SEVEN_AM_DEALS_ENDED,
    callBack: () => setEnded((times) => times + 1),
  });
  return useMemo(() => {
    const products = getFlashSaleProducts(vouchers, stored);
    return { products, isSevenAmDeals: products.length > 0 && areSevenAmDeals(products) };
  }, [vouchers, stored, ended]);
};
