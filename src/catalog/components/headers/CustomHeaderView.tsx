import type { Ref } from 'react';
import { Text, View } from 'react-native';
import { FlashSaleTimer } from '@/catalog/components/FlashSaleTimer';
import { ProductSkeleton } from '@/catalog/components/lists/ProductSkeleton';
import { Timer } from '@/catalog/components/Timer';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { isNuro } from '@/core/settings/editions';
import { getTimerValues } from '@/core/values/dates';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { CatalogImage } from './CatalogImage';

interface CustomHeaderViewProps {
  categoryName: string;
  customListName: string;
  banner?: string;
  description: string;
  /** The recommended products of this list, with their own banner. */
  recommendations?: { id?: string; image?: string; borderColor?: string; products?: readonly ProductRecord[] };
  /** The time when the countdown ends, in UTC. */
  end_time?: string;
  show_timer?: number | string | boolean;
  /** Runs when the countdown has ended. */
  onEnd?: () => void;
  /** Despite its name, this shows only a heading. It separates the recommended products from the other products. */
  showVoucherCarousel?: boolean;
  shelfWidth?: number;
  isShelfUI?: boolean;
  isRecommendationLoading?: boolean;
  hasRecommendations?: boolean;
  isSevenAmDeals?: boolean;
  screenName?: string;
  merchantHeaderTextId?: string;
  bannerRef?: Ref<View>;
  onBannerLoadEnd?: () => void;
}

export const CustomHeaderViewSkeleton = () => {
  const styles = useStyles();
  return (
    <View style={styles.skeleton}>
      <SkeletonLoader width={344} customContainerStyles={styles.bannerSkeleton} />
      <ProductSkeleton />
      <ProductSkeleton />
    </View>
  );
};

/** This is a separate component, so that only the countdown is redrawn each second. */
const Countdown = ({
  end_time,
  isSevenAmDeals,
  isShelfUI,
  onEnd,
}: Pick<CustomHeaderViewProps, 'end_time' | 'isSevenAmDeals' | 'isShelfUI' | 'onEnd'>) => {
  const styles = useStyles();
  const left = useCountdown(end_time, onEnd);
  return isSevenAmDeals ? (
    <FlashSaleTimer targetDateTime={end_time} timerStyle={styles.overlapping} />
  ) : (
    <Timer {...getTimerValues(left)} timerStyle={!isShelfUI && styles.inset} />
  );
};

/** The header of a list of products: its banner, its countdown and its description. */
export const CustomHeaderView = ({
  categoryName,
  customListName,
  banner,
  description,
  recommendations,
  end_time,
  show_timer,
  onEnd,
  showVoucherCarousel = true,
  shelfWidth = 0,
  isShelfUI = false,
  isRecommendationLoading = false,
  hasRecommendations = false,
  isSevenAmDeals = false,
  screenName = '',
  merchantHeaderTextId = '',
  bannerRef,
  onBannerLoadEnd,
}: CustomHeaderViewProps) => {
  const theme = useTheme();
  const styles = useStyles();
  if (hasRecommendations && isRecommendationLoading) return <CustomHeaderViewSkeleton />;

  const hasRecommended = Boolean(recommendations?.products?.length);
  const borderColor = recommendations?.borderColor || theme.overlay60;
  const strip = showVoucherCarousel ? texts.otherProducts(categoryName) : '';
  return (
    <View>
      <View ref={bannerRef} collapsable={false}>
        <CatalogImage
          screenName={screenName}
          customListName={customListName}
          isShelfUI={isShelfUI}
          shelfWidth={shelfWidth}
          isSevenAmDeals={isSevenAmDeals}
          onBannerLoadEnd={onBannerLoadEnd}
          bannerId={recommendations?.id}
          backgroundColor={borderColor}
          banner={hasRecommended ? recommendations?.image : banner}
        />
      </View>
      {Number(show_timer) ? (
        <Countdown end_time={end_time} isSevenAmDeals={isSevenAmDeals} isShelfUI={isShelfUI} onEnd={onEnd} />
      ) : null}
      {hasRecommended ? (
        <View style={[styles.band, { borderColor, backgroundColor: borderColor }]}>
          {description ? (
            <Text style={[styles.description, { color: theme.colorBGTextHigh }]} numberOfLines={2}>
              {description}
            </Text>
          ) : null}
        </View>
      ) : null}
      {!hasRecommended && description && !isNuro() ? (
        <Text style={[styles.description, styles.plain]} numberOfLines={2}>
          {description}
        </Text>
      ) : null}
      {recommendations && strip ? (
        <Text style={styles.strip} {...getID(merchantHeaderTextId && `${merchantHeaderTextId}-${strip}`)}>
          {strip}
        </Text>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  skeleton: { gap: 8, padding: 8, backgroundColor: theme.overlay },
  bannerSkeleton: { height: 120, maxWidth: '100%', borderRadius: 8 },
  overlapping: { marginTop: -12 },
  inset: { marginHorizontal: 14, marginTop: -8, borderRadius: 12 },
  band: { minHeight: 8, borderWidth: 1 },
  description: { ...Typography.regularText, ...TextSize.row, paddingHorizontal: 14, paddingVertical: 8 },
  plain: { color: theme.textLow },
  strip: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingHorizontal: 14,
    paddingVertical: 8,
    color: theme.textHigh,
    backgroundColor: theme.backgroundColor,
  },
}));
