import { memo, type ReactElement, useRef, useState } from 'react';
import { type FlatList, type FlatListProps, Text, View, type ViewToken } from 'react-native';
import { view_carousel } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { viewRecommendedProducts } from '@/analytics/events/promotions';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { useScrollSpan } from '@/ui/hooks/useScrollSpan';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { InViewport } from '@/ui/viewport/InViewport';

interface HorizontalViewMoreCarouselProps<Item> {
  data?: readonly Item[] | null;
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  getItemLayout?: FlatListProps<Item>['getItemLayout'];
  title: string;
  /** The number of cards that are drawn at first. If there are more cards, a button jumps to the last one. */
  numToRender: number;
  /** The parameters of the event that reports that the owner sees the row. */
  viewPortParams?: {
    merchant_id?: string | number;
    screenName?: string;
    current_screen_name?: string;
    [parameter: string]: unknown;
  };
  showViewMoreAction?: boolean;
  /** The name of the "view more" button in events. The text on the button is always the same. */
  viewMoreLabel?: string;
  triggerViewRecoEvent?: boolean;
}

const sides = 14;
const gap = 8;

/** Gives the positions of cards with the same width. With these, the list can jump past cards that aren't drawn yet. */
export const layoutOfCards = (width: number) => (_: unknown, index: number) => ({
  length: width + gap,
  offset: sides + (width + gap) * index,
  index,
});

const half = { itemVisiblePercentThreshold: 50 };
const nothing = {};

const Carousel = <Item,>({
  data,
  renderItem,
  getItemLayout,
  title,
  numToRender,
  viewPortParams = nothing,
  showViewMoreAction = true,
  viewMoreLabel = '',
  triggerViewRecoEvent = false,
}: HorizontalViewMoreCarouselProps<Item>) => {
  const theme = useTheme();
  const styles = useStyles();
  const list = useRef<FlatList<Item>>(null);
  const [lastVisible, setLastVisible] = useState(-1);
  const [seeRows] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    setLastVisible(viewableItems.at(-1)?.index ?? -1);
  });
  const { screenName, current_screen_name, merchant_id } = viewPortParams;
  const isOnShelf = screenName === screenNames.SKUActivity;
  const { runEventViewCarousel } = view_carousel();
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName: title,
    merchant_id,
    shouldTriggerSideEffects: false,
  });
  const scroll = useScrollSpan(
    ({ contentOffset }) => {
      if (isOnShelf) emitAppEvent(productRefreshEvents.onProductShelfScrollEnd);
      callbackRunScrollCarousel({ depth: contentOffset.x, maxVisibleIndex: numToRender });
    },
    () => {
      if (isOnShelf) emitAppEvent(productRefreshEvents.onProductShelfScrollStart);
    },
  );
  if (!data?.length) return null;

  const isAtEnd = lastVisible === data.length - 1;
  const enter = () => {
    if (triggerViewRecoEvent)
      viewRecommendedProducts({ parameters: { current_screen_name, number_of_slots_displayed: data.length } });
    runEventViewCarousel(viewPortParams);
  };
  const jump = () => {
    const name = isAtEnd ? 'Go Back' : viewMoreLabel || 'View More';
    click_button({ parameters: { 'Button Name': name, current_screen_name: screenName } });
    if (isAtEnd) list.current?.scrollToOffset({ offset: 0 });
    else list.current?.scrollToEnd();
  };
  const chevron = (icon: string) => <FAIcon icon={icon} size={14} color={theme.textPrimary} />;
  return (
    <InViewport onEnter={enter} style={styles.section}>
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        {showViewMoreAction && data.length > numToRender ? (
          <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={jump}>
            {isAtEnd ? chevron(iconNames.CHEVRON_LEFT) : null}
            <Text style={styles.actionText}>{isAtEnd ? appStrings.GO_BACK_SMALL : appStrings.VIEW_MORE}</Text>
            {isAtEnd ? null : chevron(iconNames.CHEVRON_RIGHT)}
          </TouchableOpacity>
        ) : null}
      </View>
      <ZTFlatList
        ref={list}
        horizontal
        data={data}
        renderItem={renderItem}
        getItemLayout={getItemLayout}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={numToRender}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        viewabilityConfig={half}
        onViewableItemsChanged={seeRows}
        onScroll={scroll}
        scrollEventThrottle={16}
      />
    </InViewport>
  );
};

/** A row of cards with a title, and a button that jumps to its end and back. */
export const HorizontalViewMoreCarousel = memo(Carousel) as typeof Carousel;

const useStyles = createStyles((theme) => ({
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: sides },
  title: { ...Typography.boldText, ...TextSize.lead, flex: 1, color: theme.textHigh },
  // The button must be high enough for a finger, so it reaches down to the cards. Don't use `hitSlop` for this. If a
  // finger touched the extra space, the card below would get the press, not the button.
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, marginTop: -12, marginBottom: -8 },
  actionText: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  rows: { gap, paddingHorizontal: sides },
}));
