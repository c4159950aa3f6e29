import { useState } from 'react';
import { view_banner_engaged } from '@/analytics/events/promotions';
import { useInFront } from './useInFront';

interface Row {
  item?: { id?: string | number; type?: string; banner?: unknown; recoId?: string | number };
}

const watchBanners = (delay: number, screenName: string) => {
  const reported = new Set<unknown>();
  const pending = new Map<unknown, ReturnType<typeof setTimeout>>();
  let rows: readonly Row[] = [];

  const stop = (stillSeen?: ReadonlySet<unknown>) => {
    for (const [id, timer] of pending) {
      if (stillSeen?.has(id)) continue;
      clearTimeout(timer);
      pending.delete(id);
    }
  };

  const checkViewableCapitancyBanners = (viewableItems: readonly Row[]) => {
    rows = viewableItems;
    const banners = rows.flatMap(({ item }) =>
      item?.type === 'SUB_CATEGORY' && item.banner && !reported.has(item.id) ? [item] : [],
    );
    stop(new Set(banners.map(({ id }) => id)));
    for (const { id, recoId = '' } of banners) {
      if (pending.has(id)) continue;
      const report = () => {
        pending.delete(id);
        reported.add(id);
        view_banner_engaged({ parameters: { current_screen_name: screenName, bannerId: recoId } });
      };
      pending.set(id, setTimeout(report, delay));
    }
  };

  return { checkViewableCapitancyBanners, check: () => checkViewableCapitancyBanners(rows), stop };
};

/**
 * "Capitancy banners" are the banners of sub-categories in a list. Reports each of them once, when its row has stayed
 * in view for `delay` milliseconds.
 */
export const useEngagedCapitancyBanner = ({ delay, screenName }: { delay: number; screenName: string }) => {
  const [{ checkViewableCapitancyBanners, check, stop }] = useState(() => watchBanners(delay, screenName));
  useInFront({ start: check, stop: () => stop() });
  return { checkViewableCapitancyBanners };
};
