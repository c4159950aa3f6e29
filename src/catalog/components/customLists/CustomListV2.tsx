import { useEffect, useMemo, useRef, useState } from 'react';
import { Text, type ViewToken } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { getCustomListTiles } from '@/catalog/rules/customLists';
import { texts } from '@/catalog/shelfTexts';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { productsSlice } from '@/goods/state/productsSlice';
import { superDealsSlice } from '@/goods/state/superDealsSlice';
import { customListSlice } from '@/marketing/state/customListSlice';
import { useScrollSpan } from '@/ui/hooks/useScrollSpan';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { CustomListItem } from './CustomListItem';
import { useGetCustomList } from './useGetCustomList';

const carouselName = CarouselNames.CUSTOM_LIST;
const { TTI_START_CUSTOM_LIST_V2 } = storageKeys;
const barely = { itemVisiblePercentThreshold: 3 };

/** The lists in a supplier's shop, in a row. */
export const CustomListV2 = ({ merchantId, screenName }: { merchantId: string; screenName: string }) => {
  const styles = useStyles();
  const getMoreCustomLists = useGetCustomList(merchantId);
  const { customList, pinakamabentaList } = useSelector(customListSlice.selectors.all);
  const superDeals = useSelector(superDealsSlice.selectors.superDeals);
  const storedProducts = useSelector(productsSlice.selectors.products);
  const tiles = useMemo(
    () => getCustomListTiles({ merchantId, customList, pinakamabentaList, superDeals, storedProducts }),
    [merchantId, customList, pinakamabentaList, superDeals, storedProducts],
  );
  const isDoneTTI = useRef(false);
  useEffect(() => setTTIStartTime({ key: TTI_START_CUSTOM_LIST_V2 }), []);
  useViewComponentTTI({
    predicate: tiles.some(({ merchant_id }) => merchant_id === merchantId),
    isDoneTTI,
    screenName,
    merchantId,
    componentName: ttiComponentNames.ORDER_DASHBOARD_ACTIVITY.customList,
    startTimeToInteractionKey: TTI_START_CUSTOM_LIST_V2,
    shouldRemoveTTIKey: true,
  });
  const { runEventViewCarousel } = view_carousel();
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName,
    merchant_id: merchantId,
    shouldTriggerSideEffects: false,
  });
  const highest = useRef(0);
  const [see] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    highest.current = viewableItems.at(-1)?.index ?? 0;
  });
  const scroll = useScrollSpan(({ contentOffset }) =>
    callbackRunScrollCarousel({
      depth: contentOffset.x,
      maxVisibleIndex: tiles.length === 1 ? 0 : highest.current || 1,
    }),
  );
  if (!tiles.length) return null;
  return (
    <InViewport
      style={styles.strip}
      onEnter={() =>
        runEventViewCarousel({
          name_of_carousel: carouselName,
          merchant_id: merchantId,
          current_screen_name: screenName,
        })
      }
    >
      <Text style={styles.title} accessibilityRole="header">
        {texts.RECOMMENDED_FOR_YOU}
      </Text>
      <ZTFlatList
        horizontal
        data={tiles}
        keyExtractor={({ id, customListName = '' }) => id ?? customListName}
        renderItem={({ item, index }) => (
          <CustomListItem item={item} index={index} merchantId={merchantId} screenName={screenName} />
        )}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
        viewabilityConfig={barely}
        onViewableItemsChanged={see}
        onScroll={scroll}
        onEndReached={tiles.length > 1 ? getMoreCustomLists : undefined}
      />
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  strip: { gap: 8, paddingVertical: 12, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  tiles: { gap: 12, paddingHorizontal: 14 },
}));
