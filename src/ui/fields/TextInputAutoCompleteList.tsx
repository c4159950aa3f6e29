import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_suggested_search, search_keyword } from '@/analytics/events/browsing';
import { view_carousel } from '@/analytics/events/carousels';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { dismissKeyboard } from '@/platform/device/keyboard';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { useScrollSpan } from '@/ui/hooks/useScrollSpan';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { matchingSuggestions, type Suggestion } from './matchingSuggestions';

interface TextInputAutoCompleteListProps<T extends Suggestion> {
  autoSuggestData?: readonly T[];
  /** The text in the field above. */
  searchQueryString?: string;
  autoSuggestHeader?: string;
  onPressAutoSuggest?: (suggestion: T) => void;
  filterkey?: string;
  regexRule?: string;
  /** Extra values for the events that report a search, a press, and the first appearance of the list. */
  autoCompleteEventParams?: object;
  /** Sent with the event that reports how long the list took to appear the first time. */
  autoCompleteTTIParams?: object;
}

const none: never[] = [];
const { runEventSearchKeyword } = search_keyword();
const { runEventViewCarousel } = view_carousel();

const List = <T extends Suggestion>({
  autoSuggestData = none,
  searchQueryString = '',
  autoSuggestHeader = '',
  onPressAutoSuggest,
  filterkey = 'key',
  regexRule,
  autoCompleteEventParams,
  autoCompleteTTIParams,
}: TextInputAutoCompleteListProps<T>) => {
  const styles = useStyles();
  const [startTime] = useState(getCurrentTime);
  const wasShown = useRef(false);
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName: autoSuggestHeader,
    merchant_id: '',
    shouldTriggerSideEffects: false,
  });
  const scroll = useScrollSpan(({ contentOffset }) => callbackRunScrollCarousel({ depth: contentOffset.y }));
  const suggestions = matchingSuggestions(autoSuggestData, { query: searchQueryString, filterkey, regexRule });
  const count = suggestions.length;

  useEffect(() => {
    if (!count || wasShown.current) return;
    wasShown.current = true;
    const { currentScreen, previousScreen } = screenHistory();
    callTTIEvent({
      current_screen_name: currentScreen,
      previousScreenName: previousScreen,
      componentName: ttiComponentNames.BILLER_PAYMENT_ACTIVITY.BillsSukiList,
      startTime,
      shouldRemoveTTIKey: true,
      ...autoCompleteTTIParams,
    });
    runEventViewCarousel({
      name_of_carousel: CarouselNames.BILLS_SUKI_CUSTOMERS,
      restParams: autoCompleteEventParams,
      current_screen_name: currentScreen,
    });
  });

  useEffect(() => {
    if (!searchQueryString) return;
    runEventSearchKeyword({
      searchString: searchQueryString,
      otherParams: {
        description: count ? '1' : '0',
        current_screen_name: screenHistory().currentScreen,
        ...autoCompleteEventParams,
      },
    });
  }, [searchQueryString, count, autoCompleteEventParams]);

  const pick = (suggestion: T, position: number) => {
    if (!suggestion.key) return;
    click_suggested_search({
      parameters: {
        suggested_search_result_clicked: suggestion.searchitemId ?? '',
        position,
        search_query: searchQueryString,
        ...autoCompleteEventParams,
        current_screen_name: screenHistory().currentScreen,
      },
    });
    onPressAutoSuggest?.(suggestion);
    dismissKeyboard();
  };

  if (!count) return null;
  return (
    <View style={styles.block}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" onScroll={scroll} scrollEventThrottle={16}>
        {autoSuggestHeader ? <Text style={styles.header}>{autoSuggestHeader}</Text> : null}
        {suggestions.map((suggestion, position) => (
          <ZTButton
            key={position}
            label={suggestion.key}
            onPress={() => pick(suggestion, position)}
            buttonStyles={[styles.item, searchQueryString === suggestion.label && styles.chosen]}
            textStyles={styles.label}
            buttonTestID={`suggestion-${position}`}
          />
        ))}
      </ScrollView>
    </View>
  );
};

/** Suggestions under a text field. Only those that match the typed text are shown. */
export const TextInputAutoCompleteList = memo(List) as typeof List;

const useStyles = createStyles((theme) => ({
  block: {
    width: '100%',
    maxHeight: 200,
    marginTop: 8,
    paddingVertical: 8,
    paddingHorizontal: 2,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.colorBGTextHigh,
    elevation: 2,
  },
  header: { ...Typography.semiBoldText, fontSize: 11, paddingHorizontal: 14, color: theme.lightBGLow },
  item: { minHeight: 44, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 14, borderRadius: 8 },
  chosen: { backgroundColor: theme.lightBGSelected },
  label: { ...Typography.regularText, fontSize: 15, lineHeight: 22, color: theme.lightBGHigh },
}));
