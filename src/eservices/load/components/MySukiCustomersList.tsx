import { useEffect, useMemo, useRef, useState } from 'react';
import { Text, View, type ViewToken } from 'react-native';
import { useSelector } from 'react-redux';
import { useClickCarouselItem, view_carousel } from '@/analytics/events/carousels';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { SukiRecord } from '@/contract/records/customer';
import { isTelcoCategory } from '@/core/eServices/serviceTests';
import type { StartTime } from '@/core/routes';
import { removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { customerNumber } from '@/eservices/load/rules/customerNumber';
import { shownMobile } from '@/eservices/rules/customerNumber';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { getSukisByService } from '@/storetools/rules/customers/sukiList';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { useScrollSpan } from '@/ui/hooks/useScrollSpan';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface MySukiCustomersListProps {
  /** The part of the number that is typed so far. */
  filterCriteria?: string;
  onSukiPress?: (customer: SukiRecord, index: number) => void;
  screenName?: string;
  merchantCategory?: string;
  /** The provider's key. */
  provider?: string;
  ttiTimeStart?: StartTime;
}

const { runEventViewCarousel } = view_carousel();
const name_of_carousel = CarouselNames.TELCO_SUKI_CUSTOMERS;
const mostlySeen = { itemVisiblePercentThreshold: 90 };
const header = ESERVICE_MERCHANT_DATA.telco.MOBILE_NUMBER_SCREEN.SUKI_CUSTOMER_HEADER;

/** The customers who have bought load before and whose numbers match what is typed. */
export const MySukiCustomersList = ({
  filterCriteria = '',
  onSukiPress,
  screenName = '',
  merchantCategory = '',
  provider,
  ttiTimeStart,
}: MySukiCustomersListProps) => {
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const sukis = useSelector(sukiCustomersSlice.selectors.sukis);
  const digits = removeFormatForMobileNumber(filterCriteria);
  const customers = useMemo(() => getSukisByService(sukis) ?? [], [sukis]);
  const shown = customers.filter(({ phone_number }) => phone_number?.includes(digits));
  useViewComponentTTI({
    predicate: !useSelector(sukiCustomersSlice.selectors.sukisLoading),
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.LOAD_ACTIVITY.mySukiCustomersList,
    startTime: ttiTimeStart,
    screenName,
    provider,
    service: merchantCategory,
    count: customers.length,
  });
  const { callbackRunScrollCarousel } = useScrollCarousel({
    carouselName: name_of_carousel,
    merchant_id: '',
    shouldTriggerSideEffects: false,
  });
  const lowest = useRef(0);
  const [see] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<SukiRecord>[] }) => {
    lowest.current = viewableItems.at(-1)?.index || lowest.current;
  });
  const scroll = useScrollSpan(({ contentOffset }) =>
    callbackRunScrollCarousel({ depth: contentOffset.y, maxVisibleIndex: lowest.current }),
  );
  const hasAny = useRef(customers.length > 0);
  useEffect(() => {
    if (hasAny.current) {
      runEventViewCarousel({ name_of_carousel, merchant_id: '', current_screen_name: screenName });
    }
  }, [screenName]);
  if (!isTelcoCategory(merchantCategory)) return null;

  const choose = (customer: SukiRecord, index: number) => {
    runEventClickCarouselItem({
      name_of_carousel,
      carousel_position: index,
      merchant_id: '',
      search_query: digits,
      current_screen_name: screenName,
      carousel_item_clicked: String(Math.floor(Date.now() / 1000)).slice(-4),
    });
    onSukiPress?.(customer, index);
  };
  return (
    <ZTFlatList
      data={shown}
      keyExtractor={({ id }) => id}
      viewabilityConfig={mostlySeen}
      onViewableItemsChanged={see}
      onScroll={scroll}
      ListHeaderComponent={
        shown.length ? (
          <Text style={styles.header} numberOfLines={1}>
            {header}
          </Text>
        ) : undefined
      }
      renderItem={({ item, index }) => (
        <TouchableOpacity
          style={styles.row}
          onPress={() => choose(item, index)}
          accessibilityRole="button"
          {...getID(`load-customer-${index}`)}
        >
          <View style={styles.words}>
            <Text style={styles.name} numberOfLines={lineLimit(1)} {...getFullStoryClass()}>
              {[item.first_name, item.last_name].filter(Boolean).join(' ')}
            </Text>
            <Text style={styles.number} {...getFullStoryClass()}>
              {shownMobile(customerNumber(item.phone_number))}
            </Text>
          </View>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.number.color} />
        </TouchableOpacity>
      )}
    />
  );
};

const useStyles = createStyles((theme) => ({
  header: { ...Typography.boldText, paddingBottom: 4, fontSize: 13, lineHeight: 20, color: theme.textMid },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  words: { flex: 1 },
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 21, color: theme.textHigh },
  number: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
