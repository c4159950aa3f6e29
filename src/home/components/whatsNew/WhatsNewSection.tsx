import { type ReactNode, useRef } from 'react';
import { Text, View, type ViewProps } from 'react-native';
import { view_carousel } from '@/analytics/events/carousels';
import { activeMerchant, screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CURSOR_TYPES, TYPES, WhatsNewSection as whatsNew } from '@/contract/catalog';
import { CarouselNames } from '@/contract/names/analyticsNames';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { chooseNews } from '@/home/rules/whatsNew';
import { texts } from '@/home/texts';
import { loadMarketingTools } from '@/marketing/requests/marketingTools';
import { handleCursor } from '@/marketing/rules/tools';
import { usePages } from '@/services/requests/usePages';
import { WhatsNewloader } from '@/ui/loaders/WhatsNewloader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { WhatsNewTile } from './WhatsNewTile';

interface WhatsNewSectionProps {
  screenName?: string;
  location?: (typeof whatsNew.location)[keyof typeof whatsNew.location];
  /** Replaces the title. */
  customHeader?: ReactNode;
  /** The largest number of tiles. If it is set, no more pages load. */
  limit?: number;
  /** True to sort the news by priority. */
  sort?: boolean;
}

/**
 * The time at which the news came into view, in seconds since 1970. Two screens show news and share this value, because
 * only one of them is visible at a time.
 */
let shownAt = 0;

const namesOf = (tools: readonly MarketingToolRecord[]) => tools.map(({ name = '' }) => name).join();

const Cell = ({ onEnter, ...view }: ViewProps & { onEnter?: () => void }) =>
  onEnter ? <InViewport onEnter={onEnter} preTriggerRatio={1} {...view} /> : <View {...view} />;

/** News from the app's maker, with two tiles in a row. */
export const WhatsNewSection = ({
  screenName = '',
  location = whatsNew.location.homeScreen,
  customHeader,
  limit,
  sort = false,
}: WhatsNewSectionProps) => {
  const styles = useStyles();
  const { runEventViewCarousel } = view_carousel();
  const tellCarousel = (name_of_carousel: string, tools: readonly MarketingToolRecord[]) => {
    if (!tools.length) return;
    const restParams = { carousel_position: 0 };
    runEventViewCarousel({ name_of_carousel, ids: namesOf(tools), current_screen_name: screenName, restParams });
  };
  const { items, status, loadMore } = usePages(async (after: string = '') => {
    const { tools, cursors } = await loadMarketingTools({ types: [TYPES.WHATS_NEW], location, after });
    tellCarousel(whatsNew.type, chooseNews(tools, { sort, limit }));
    return { items: tools, next: handleCursor(cursors, CURSOR_TYPES.WHATS_NEW_CURSOR) };
  }, location);
  const news = chooseNews(items, { sort, limit });
  const isLoading = status === 'loading';
  const isTimed = useRef(false);

  const enter = () => {
    if (!isTimed.current) shownAt = getCurrentTime();
    tellCarousel(CarouselNames.WHATS_NEW, news);
  };
  const tellTime = () => {
    if (isTimed.current || isLoading) return;
    // The first tile may come into view before the section has set `shownAt`. So this runs a moment later.
    setTimeout(() => {
      if (!shownAt || isTimed.current) return;
      const { currentScreen, previousScreen } = screenHistory();
      callTTIEvent({
        current_screen_name: screenName || currentScreen,
        merchantId: activeMerchant().id,
        componentName: ttiComponentNames.WHATS_NEW,
        startTime: shownAt,
        previousScreenName: previousScreen,
      });
      shownAt = 0;
      isTimed.current = true;
    });
  };

  if (!isLoading && !news.length) return null;
  return (
    <InViewport onEnter={enter} preTriggerRatio={1} style={styles.section}>
      {isLoading ? (
        <View style={styles.loader}>
          <WhatsNewloader />
        </View>
      ) : (
        <>
          {customHeader ?? (
            <Text style={styles.title} accessibilityRole="header">
              {texts.WHATS_NEW_QUESTION_MARK}
            </Text>
          )}
          <View style={styles.grid}>
            {news.map((tool, index) => (
              <Cell key={tool.id} onEnter={index ? undefined : tellTime} style={styles.cell}>
                <WhatsNewTile marketingTool={tool} index={index} current_screen_name={screenName} />
              </Cell>
            ))}
          </View>
          {loadMore && !limit && (
            // An `InViewport` that stays in view doesn't call `loadMore` again. So the key changes after each page, and
            // a new `InViewport` loads the next one.
            <InViewport key={items.length} onEnter={loadMore} preTriggerRatio={0.3} style={styles.end} />
          )}
        </>
      )}
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 16, paddingBottom: 16, backgroundColor: theme.surface },
  loader: { paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginTop: 8, paddingHorizontal: 10 },
  cell: { width: '50%', paddingHorizontal: 4 },
  end: { height: 1 },
}));
