import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';
import { browse_screen } from '@/analytics/events/browsing';
import { useEngagedCapitancyBanner } from '@/analytics/viewing/useEngagedCapitancyBanner';
import { isProductEntry, type ShelfListEntry } from '@/catalog/rules/shelf/shelfEntries';
import { VIEWED_PRODUCT_TIMEOUT } from '@/goods/rules/productConstants';
import { isTotalSKUOOS } from '@/goods/rules/products/stock';

interface Place {
  categoryId?: string;
  category: string;
  merchantId?: string;
  screenName: string;
}

/** Remembers how far the owner has scrolled, for events. `marks` is changed in place, so scrolling redraws nothing. */
export const useScrollMarks = ({ categoryId, category, merchantId, screenName }: Place) => {
  const { checkViewableCapitancyBanners } = useEngagedCapitancyBanner({ delay: VIEWED_PRODUCT_TIMEOUT, screenName });
  const { runEventBrowseScreen } = browse_screen();
  const [marks] = useState(() => ({ highest: 0, highestOutOfStock: 0, hasSeenOutOfStock: false }));
  const [seeRows] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<ShelfListEntry>[] }) => {
    checkViewableCapitancyBanners(viewableItems);
    const last = Math.max(0, ...viewableItems.map(({ index }) => index ?? 0));
    marks.highest = Math.max(marks.highest, last);
    if (viewableItems.some(({ item }) => isProductEntry(item) && isTotalSKUOOS(item.product))) {
      marks.hasSeenOutOfStock = true;
      marks.highestOutOfStock = Math.max(marks.highestOutOfStock, last);
    }
  });
  useEffect(
    () => () =>
      runEventBrowseScreen({
        screenName,
        name_of_category_viewed: category,
        merchant_id: merchantId,
        scroll_depth: marks.highest,
        restParams: {
          has_seen_out_of_stock: marks.hasSeenOutOfStock,
          out_of_stock_scroll_depth: marks.highestOutOfStock,
        },
      }),
    [categoryId],
  );
  return { marks, seeRows };
};
