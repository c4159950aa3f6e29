import { useMemo } from 'react';
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { push } from '@/core/navigation';
import { splitSevenAmAndNormalFlashSaleProducts } from '@/goods/rules/deals/flashSales';
import { isLive } from '@/goods/rules/deals/isLive';
import { getSevenAmVouchers } from '@/goods/rules/deals/morningDeals';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { BannerItem } from './BannerItem';
import { MorningDealsFrame } from './MorningDealsFrame';
import { openMorningDeals } from './openMorningDeals';

const tiles = 5;
const reported = 6;

interface SevenAmSuperDealsBannerProps {
  screenName?: string;
  style?: StyleProp<ViewStyle>;
}

/** The early-morning deals, while they are open. */
export const SevenAmSuperDealsBanner = ({ screenName = '', style }: SevenAmSuperDealsBannerProps) => {
  const styles = useStyles();
  const { products, isSevenAmDeals } = useSevenAMDeals();
  const skuAndTocVouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  const crpVouchers = useSelector(vouchersSlice.selectors.crpVouchers);
  const merchantId = useSelector(activeMerchantSlice.selectors.merchant).id;
  const { runEventViewCarousel } = view_carousel();
  const deals = useMemo(() => splitSevenAmAndNormalFlashSaleProducts(products).sevenAmFlashSaleProducts, [products]);
  const vouchers = useMemo(
    () => getSevenAmVouchers(skuAndTocVouchers, crpVouchers).filter((voucher) => isLive(voucher)),
    [skuAndTocVouchers, crpVouchers],
  );
  if (!isSevenAmDeals) return null;

  const items = [...deals, ...vouchers];
  const report = () => {
    const promotions = new Set([
      ...deals.map(({ promoData }) => promoData?.promotion_id),
      ...vouchers.map(({ promotion_id }) => promotion_id),
    ]);
    runEventViewCarousel({
      name_of_carousel: CarouselNames.SEVEN_AM_FLASH_SALE_BLOCK,
      ids: items.slice(0, reported).map((item) => ('mother_product_id' in item && item.mother_product_id) || item.id),
      restParams: { promo_id: [...promotions].filter(Boolean).slice(0, reported).join() },
      merchant_id: merchantId,
      current_screen_name: screenName,
    });
  };
  // This banner may be inside a product list. With `push`, that list stays open below the deals.
  const open = () => openMorningDeals(products, { screenName: screenNames.FlashSaleActivity }, push);
  return (
    <MorningDealsFrame
      title={texts.SEVEN_AM_DEALS_TITLE}
      boltColor={styles.bolt.color}
      aside={<Text style={styles.note}>{texts.SEVEN_AM_DEALS_SUB_TITLE}</Text>}
      tiles={
        <>
          {items.slice(0, tiles).map((item) => (
            <BannerItem key={item.id} singleItem={item} onPress={open} screenName={screenName} />
          ))}
          <BannerItem products={deals.slice(tiles, tiles + 4)} onPress={open} screenName={screenName} />
        </>
      }
      onEnter={report}
      style={style}
    />
  );
};

const useStyles = createStyles((theme) => ({
  bolt: { color: theme.flashSale },
  note: { ...Typography.regularText, ...TextSize.note, flexShrink: 1, textAlign: 'right', color: theme.textMid },
}));
