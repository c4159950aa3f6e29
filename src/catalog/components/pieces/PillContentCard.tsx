import { useEffect, useRef, useState } from 'react';
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { SEVEN_AM_CONTENT_CARD_LOCATIONS } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import { getContentCards } from '@/marketing/requests/marketingTools';
import { getSevenAmContentCards } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';
import { Pill } from './Pill';

interface PillContentCardProps {
  /** The part of the app that shows the pill. It decides which message is shown. */
  pillLocation?: string;
  onPress?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
}

const timedComponents: Readonly<Record<string, string>> = {
  [screenNames.AccountActivity]: ttiComponentNames.ACCOUNT_OPTIONS.sevenAmAccountActivityPill,
  [screenNames.SearchBrandCategoryActivity]: ttiComponentNames.SEARCH_BRAND_ACTIVITY.sevenAmSearchRecommendation,
};

/** Tells the owner about the morning deals while they are open. */
export const PillContentCard = ({ pillLocation = '', onPress, containerStyles }: PillContentCardProps) => {
  const styles = useStyles();
  const cards = useSelector(contentCardsSlice.selectors.contentCards);
  const isFetched = useSelector(contentCardsSlice.selectors.isDataFetchedAlready);
  const { products, isSevenAmDeals } = useSevenAMDeals();
  const [card, setCard] = useState<ContentCardRecord>();
  const isShown = isSevenAmDeals && card !== undefined;

  useEffect(() => {
    // If the cards can't load, nothing is shown here. The request itself reports the failure.
    if (!isFetched && isSevenAmDeals) getContentCards().catch(() => {});
  }, [isFetched, isSevenAmDeals]);
  useEffect(() => {
    const [first] = isSevenAmDeals ? getSevenAmContentCards(cards, pillLocation) : [];
    if (first) setCard(first);
  }, [cards, isSevenAmDeals, pillLocation, products]);

  const screenName = screenHistory().currentScreen;
  const componentName = timedComponents[screenName];
  useViewComponentTTI({
    predicate: isShown && componentName !== undefined,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_PILL_CONTENT_CARD,
    shouldRemoveTTIKey: true,
    componentName,
    screenName,
  });

  if (!isShown) return null;
  const { header_title, header_text_color, body_text, body_text_color, card_bg_color, element1, image, icon } = card;
  return (
    <TouchableOpacity
      style={[styles.row, containerStyles]}
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole={onPress && 'button'}
    >
      {pillLocation !== SEVEN_AM_CONTENT_CARD_LOCATIONS.ACCOUNT_OPTIONS && (
        <Text style={[styles.title, header_text_color ? { color: header_text_color } : null]}>{header_title}</Text>
      )}
      <Pill
        text={body_text}
        textStyles={body_text_color ? { color: body_text_color } : null}
        containerStyles={card_bg_color ? { backgroundColor: card_bg_color } : null}
        showIcon={false}
        showImage={element1 === 'image' || element1 === 'icon'}
        image={image || icon}
        iconContainerStyles={styles.picture}
      />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  title: { ...Typography.mediumText, ...TextSize.row, flex: 1, color: theme.textHigh },
  picture: { width: 14, height: 14 },
}));
