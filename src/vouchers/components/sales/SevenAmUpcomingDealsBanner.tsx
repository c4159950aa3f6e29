import { useMemo, useRef } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useClickCarouselItem, view_carousel } from '@/analytics/events/carousels';
import { click_button } from '@/analytics/events/popups';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { FlashSaleTimer } from '@/catalog/components/FlashSaleTimer';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { currencySign } from '@/core/settings/currency';
import { getNearestUpcoming7AmPromotion } from '@/goods/rules/deals/morningDeals';
import { sevenAmSlice } from '@/goods/state/sevenAmSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { MorningDealsFrame } from './MorningDealsFrame';

interface SevenAmUpcomingDealsBannerProps {
  screenName?: string;
  /** Announces the next day's deals, even while today's deals are open. */
  isUpcomingDeals?: boolean;
  style?: StyleProp<ViewStyle>;
}

const previews = ['Preview1', 'Preview2', 'Preview3'];

/** Shows how long it is until the next early-morning deals start. The deals themselves are still hidden. */
export const SevenAmUpcomingDealsBanner = ({
  screenName = '',
  isUpcomingDeals = false,
  style,
}: SevenAmUpcomingDealsBannerProps) => {
  const styles = useStyles();
  const { products, isSevenAmDeals } = useSevenAMDeals();
  const upcoming = useSelector(sevenAmSlice.selectors.upcomingSevenAmPromos);
  // `products` changes when deals begin or end. Then find out again when the next deals start.
  const start = useMemo(() => getNearestUpcoming7AmPromotion(upcoming), [upcoming, products]);
  const { runEventViewCarousel } = view_carousel();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  useViewComponentTTI({
    predicate: products.length > 0 && upcoming.length > 0,
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: storageKeys.TTI_START_SEVEN_AM_FLASH_SALE_UPCOMING_DEALS,
    componentName: ttiComponentNames.SEVEN_AM_FLASH_SALE_UPCOMING_DEALS,
    shouldRemoveTTIKey: true,
  });
  if (!start || (isSevenAmDeals && !isUpcomingDeals)) return null;

  const report = () =>
    runEventViewCarousel({
      name_of_carousel:
        screenName === screenNames.SevenAmDealsActivity
          ? CarouselNames.SEVEN_AM_UPCOMING_DEALS_CAROUSEL
          : CarouselNames.SEVEN_AM_DEALS_PREVIEW,
      current_screen_name: screenName,
    });
  // The deals can't be opened yet, so a press tells the owner when they open.
  const tellOpening = () => Toast({ message: texts.DEALS_STILL_CLOSED, kind: 'note' });
  const tellItem = (carousel_item_clicked: string) => () => {
    runEventClickCarouselItem({
      name_of_carousel: CarouselNames.SEVEN_AM_DEALS_PREVIEW,
      carousel_position: 0,
      carousel_item_clicked,
      current_screen_name: screenName,
    });
    tellOpening();
  };
  const tellButton = (button_name: string) => () => {
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    tellOpening();
  };
  const bell = <FAIcon icon="bell" size={16} color={styles.name.color} />;
  return (
    <MorningDealsFrame
      title={isUpcomingDeals ? texts.UPCOMING_DEALS_TITLE : texts.SEVEN_AM_DEALS_TITLE}
      boltColor={(isUpcomingDeals ? styles.next : styles.bolt).color}
      aside={
        <TouchableOpacity
          activeOpacity={0.8}
          hitSlop={16}
          accessibilityRole="button"
          onPress={tellButton(ButtonNames.CAROUSEL_TIMER)}
        >
          <FlashSaleTimer
            timerLabel={texts.STARTS_IN}
            targetDateTime={start}
            isSevenAmDeals={isSevenAmDeals}
            timerStyle={styles.timer}
            timerTextStyle={styles.time}
          />
        </TouchableOpacity>
      }
      tiles={
        <>
          {previews.map((name) => (
            <TouchableOpacity
              key={name}
              style={styles.tile}
              activeOpacity={0.8}
              onPress={tellItem(name)}
              accessibilityRole="button"
              accessibilityLabel={texts.LOCKED_DEAL}
            >
              <View style={styles.locked}>
                <FAIcon icon="lock" size={20} color={styles.lock.color} />
              </View>
              <View style={styles.line}>
                <Text style={styles.name}>???</Text>
                <ZTCoin width={14} height={14} />
              </View>
              <Text style={styles.name}>
                {currencySign}??.?? <Text style={styles.slashed}>{currencySign}???.??</Text>
              </Text>
            </TouchableOpacity>
          ))}
          <View style={styles.last}>
            <ZTButton
              label={texts.AND_MANY_MORE}
              onPress={tellItem(ButtonNames.AND_MANY_MORE)}
              buttonStyles={styles.more}
              textStyles={styles.moreLabel}
            />
            <ZTButton
              label={texts.REMIND_ME}
              iconComponent={bell}
              onPress={tellItem(ButtonNames.REMIND_ME)}
              buttonStyles={styles.small}
              textStyles={styles.name}
            />
          </View>
        </>
      }
      onEnter={report}
      style={style}
    >
      <View style={styles.footer}>
        <Text style={styles.note}>{texts.SEVEN_AM_DEALS_SUB_TITLE}</Text>
        <ZTButton
          label={texts.REMIND_ME}
          rightIconComponent={bell}
          onPress={tellButton(ButtonNames.CAROUSEL_REMIND_ME)}
          buttonStyles={styles.button}
          textStyles={styles.label}
        />
      </View>
    </MorningDealsFrame>
  );
};

const useStyles = createStyles((theme) => ({
  bolt: { color: theme.lightningBoltColor },
  next: { color: theme.flashSale },
  timer: { marginVertical: 0, paddingHorizontal: 0 },
  time: { color: theme.textHigh, backgroundColor: theme.highlight },
  tile: { width: 84 },
  locked: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    marginBottom: 4,
    borderRadius: 8,
    backgroundColor: theme.lightBGLow,
  },
  lock: { color: theme.colorBGTextHigh },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { ...Typography.boldText, ...TextSize.note, color: theme.textHigh },
  slashed: { ...Typography.regularText, fontSize: 10, textDecorationLine: 'line-through', color: theme.textLow },
  last: { gap: 4 },
  more: {
    justifyContent: 'center',
    width: 108,
    minHeight: 60,
    padding: 8,
    borderRadius: 8,
    backgroundColor: theme.highlight,
  },
  moreLabel: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textHigh },
  small: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 32 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingHorizontal: 12,
  },
  note: { ...Typography.regularText, ...TextSize.row, flexGrow: 1, color: theme.textMid },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  label: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
}));
