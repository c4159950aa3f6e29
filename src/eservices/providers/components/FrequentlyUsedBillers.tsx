import { useMemo, useRef } from 'react';
import { Text, View } from 'react-native';
import { useClickCarouselItem, view_carousel } from '@/analytics/events/carousels';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Biller } from '@/contract/records/biller';
import { eServiceTypes } from '@/contract/settings';
import { useStoredValue } from '@/core/keyValueStore';
import type { StartTime } from '@/core/routes';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { getFrequentlyUsedBillers } from '@/eservices/state/frequentBillers';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';

interface FrequentlyUsedBillersProps {
  /** All billers that the store can pay. */
  billersData: readonly Biller[];
  onPress: (biller: Biller) => void;
  screenName: string;
  ttiTimeStart?: StartTime;
}

const name_of_carousel = CarouselNames.FREQUENTLY_USED_BILLERS;
const use_case = ESERVICE_MERCHANT_DATA.billers.USE_CASE.DEFAULT;
const { runEventViewCarousel } = view_carousel();

/** The last few billers that the store has paid, the latest first. */
export const FrequentlyUsedBillers = ({
  billersData,
  onPress,
  screenName,
  ttiTimeStart,
}: FrequentlyUsedBillersProps) => {
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  // `stored` is only a dependency of `useMemo`. It updates this list after the owner has paid a bill.
  const stored = useStoredValue(storageKeys.FREQUENTLY_USED_BILLERS);
  const shown = useMemo(
    () =>
      getFrequentlyUsedBillers().flatMap((id) => billersData.find((biller) => String(biller.id) === String(id)) ?? []),
    [billersData, stored],
  );
  useViewComponentTTI({
    predicate: shown.length > 0,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.BILLER_CATEGORIES.frequentlyUsedBiller,
    startTime: ttiTimeStart,
    screenName,
    service: eServiceTypes.DB_BILLERS,
    provider: '',
  });
  if (!shown.length) return null;

  const report = () =>
    runEventViewCarousel({
      name_of_carousel,
      merchant_id: '',
      ids: shown.map(({ id }) => id).join(','),
      restParams: { use_case },
      current_screen_name: screenNames.ServicesItemsActivity,
    });
  const press = (biller: Biller, carousel_position: number) => {
    runEventClickCarouselItem({
      carousel_item_clicked: biller.name,
      name_of_carousel,
      carousel_position,
      current_screen_name: screenName,
      otherParameters: { use_case },
    });
    onPress(biller);
  };
  return (
    <InViewport onEnter={report}>
      <Text style={styles.heading} accessibilityRole="header">
        {texts.FREQUENTLY_USED_BILLERS}
      </Text>
      <View style={styles.row}>
        {shown.map((biller, index) => (
          <TouchableOpacity
            key={biller.id}
            style={styles.biller}
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={() => press(biller, index)}
            {...getID(`frequent-biller-${index}`)}
          >
            <View style={styles.frame}>
              <ZTImage isFastImage source={{ uri: biller.image }} customStyles={styles.logo} resizeMode="contain" />
            </View>
            <Text style={styles.name} numberOfLines={2}>
              {biller.short_name}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </InViewport>
  );
};

const useStyles = createStyles((theme) => ({
  heading: {
    ...Typography.boldText,
    ...TextSize.lead,
    paddingTop: 8,
    paddingBottom: 8,
    paddingHorizontal: 14,
    color: theme.textHigh,
  },
  row: { flexDirection: 'row', paddingHorizontal: 10 },
  biller: { alignItems: 'center', width: '25%', gap: 4, paddingHorizontal: 4 },
  frame: { ...cardEdge(theme), padding: 3 },
  logo: { width: 42, height: 42, borderRadius: 8 },
  name: { ...Typography.mediumText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textHigh },
}));
