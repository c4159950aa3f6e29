import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_popup } from '@/analytics/events/popups';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { getNextDayCutoffTime } from '@/checkout/rules/dates/dateOffers';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { oxfordJoin } from '@/core/values/textHelpers';
import { weekdays } from '@/core/values/weekdays';
import { clusterDeliveryInfoSlice } from '@/goods/state/clusterDeliveryInfoSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { ScheduleNotice } from './ScheduleNotice';

interface DeliveryDatesSheetProps {
  merchant?: Partial<MerchantRecord>;
  deliveryDates?: readonly DeliveryDate[];
  loading?: boolean;
  onPressOrderNa?: () => void;
}

/** The content of a sheet with a supplier's delivery dates. The owner sees it before ordering anything. */
export const DeliveryDatesSheet = ({
  merchant,
  deliveryDates = [],
  loading = false,
  onPressOrderNa,
}: DeliveryDatesSheetProps) => {
  const styles = useStyles();
  const served = useSelector(clusterDeliveryInfoSlice.selectors.cluster_delivery_days);
  const cutOffTime = useSelector(clusterDeliveryInfoSlice.selectors.cutOffTime);
  const isEveryDay = served.length === weekdays.length;
  const days = oxfordJoin(served.flatMap((day) => weekdays[day - 1] ?? []));
  useEffect(() => {
    view_popup({
      parameters: {
        popup_name: popUpNames.DeliveryDatesBottomSheet,
        current_screen_name: screenNames.OrderDashBoardActivity,
      },
    });
  }, []);
  return (
    <View style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.DELIVERY_SCHEDULE}
        </Text>
        <Text style={styles.name}>{merchant?.name}</Text>
        <Text style={styles.text}>
          {`${texts.ANG_DELIVERY_SA_INYONG_AREA} ${isEveryDay ? texts.EVERYDAY : texts.TUWING}`}
          <Text style={styles.strong}>{isEveryDay ? ' ' : ` ${days} `}</Text>
          {texts.CHOOSE_DELIVERY_DATE}
        </Text>
        {loading ? (
          <ZTLoader />
        ) : (
          <DeliveryTimes deliveryDates={deliveryDates} cutOffTime={getNextDayCutoffTime(cutOffTime)} />
        )}
      </ScrollView>
      <ScreenFoot>
        <ScheduleNotice />
        <LargeButton label={ButtonNames.ORDER_NA} onPress={onPressOrderNa} isDisabled={loading} />
      </ScreenFoot>
    </View>
  );
};

interface DeliveryTimesProps {
  deliveryDates: readonly DeliveryDate[];
  cutOffTime: string;
}

const DeliveryTimes = ({ deliveryDates, cutOffTime }: DeliveryTimesProps) => {
  const styles = useStyles();
  const [first] = deliveryDates;
  const isTomorrow = first?.isNextDay === true;
  const next = isTomorrow ? deliveryDates.slice(1, 4) : deliveryDates.slice(0, 3);
  return (
    <>
      {isTomorrow && (
        <>
          <View style={styles.times}>
            <FAIcon icon={iconNames.TRUCK_FAST} size={24} color={styles.good.color} />
            <View style={styles.lines}>
              <Text style={styles.name}>{texts.EARLIEST}</Text>
              <Text style={styles.strong}>{`${appStrings.BUKAS} ${first.formattedDate}`}</Text>
              <Text style={styles.good}>{`${texts.UMORDER_BAGO_MAG}${cutOffTime}!`}</Text>
            </View>
          </View>
          <Separator marginLeft={0} />
        </>
      )}
      <View style={styles.times}>
        <FAIcon icon={iconNames.TRUCK} size={24} color={styles.text.color} />
        <View style={styles.lines}>
          <Text style={styles.name}>{appStrings.NEXT_DELIVERY}</Text>
          {next.map(({ date, formattedDate }) => (
            <Text key={date} style={styles.text}>
              {formattedDate}
            </Text>
          ))}
        </View>
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { flex: 1 },
  content: { gap: 4, padding: 14 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  strong: { ...Typography.semiBoldText, ...TextSize.text, color: theme.textHigh },
  good: { ...Typography.regularText, ...TextSize.text, color: theme.accentText },
  times: { ...Containers.rowStartStart, gap: 12, paddingVertical: 12 },
  lines: { flex: 1 },
}));
