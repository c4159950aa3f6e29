import { useCallback } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { view_banner } from '@/analytics/events/promotions';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { getDeliveryReservationStateDescription, isCartMode } from '@/checkout/rules/dates/reservation';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import type { DeliveryReservation } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import {
  DELIVERY_DATE_RESERVATION_DATA,
  type DELIVERY_RESERVATION_NUDGE_MODES,
} from '@/goods/rules/deliveryDateConstants';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const urgentSeconds = DELIVERY_DATE_RESERVATION_DATA.urgentDurationMs / 1000;
const banner_id = customBannerIds.DEL_DATE_RESERVATION;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
/** For example "29m : 05s", or "01h : 29m : 05s" if there is an hour or more. */
const toClock = (seconds: number) =>
  [
    seconds >= 3600 && `${twoDigits(seconds / 3600)}h`,
    `${twoDigits((seconds % 3600) / 60)}m`,
    `${twoDigits(seconds % 60)}s`,
  ]
    .filter(Boolean)
    .join(' : ');

export interface DeliveryDateReservationNudgeProps {
  reservedDeliveryDates: DeliveryReservation;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  leftContentStyles?: StyleProp<ViewStyle>;
  mode?: (typeof DELIVERY_RESERVATION_NUDGE_MODES)[keyof typeof DELIVERY_RESERVATION_NUDGE_MODES];
  screenName?: string;
  customListID?: string;
}

/** Shows the reserved delivery date, what the cart still needs for it, and when the reservation ends. */
export const DeliveryDateReservationNudge = ({
  reservedDeliveryDates: { merchantID, reservedDeliveryDate, startTime, endTime },
  onPress,
  containerStyle,
  leftContentStyles,
  mode,
  screenName = '',
  customListID = '',
}: DeliveryDateReservationNudgeProps) => {
  const styles = useStyles();
  const { merchant } = useMerchant({ merchant_id: merchantID });
  const { amountNoShippingFee } = useCartDataPerMerchant({ merchantId: merchantID });
  const hasTimer = Boolean(Number(startTime) && Number(endTime));
  const secondsLeft = useCountdown(hasTimer ? Number(endTime) : 0);
  const isUrgent = hasTimer && secondsLeft <= urgentSeconds;

  const reportView = useCallback(() => {
    view_banner({
      parameters: {
        banner_name: banner_id,
        banner_id,
        state: isUrgent ? 'urgent' : 'default',
        current_screen_name: screenName,
        ...(customListID && { customListID }),
      },
    });
  }, [isUrgent, screenName, customListID]);
  useScreenFocusEffect(reportView);

  const minimum = toNumber(merchant.allowed_checkout_amount) || toNumber(merchant.minimum_order);
  const missing = minimum - amountNoShippingFee;
  const title = getDeliveryReservationStateDescription(
    missing <= 0,
    amountNoShippingFee > 0,
    missing,
    minimum,
    isUrgent,
    mode,
  );
  const { date, isNextDay } = reservedDeliveryDate;
  const day = isNextDay
    ? `${appStrings.BUKAS} ${formatDate(date, dateFormats.MMMD)}`
    : formatDate(date, dateFormats.ddddMMMD);
  return (
    <TouchableOpacity
      style={[styles.nudge, isUrgent && styles.urgent, containerStyle]}
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole={onPress && 'button'}
      activeOpacity={0.8}
    >
      <View style={[styles.words, leftContentStyles]}>
        <Text style={styles.title} numberOfLines={3}>
          {title}
        </Text>
        <Text style={styles.text} numberOfLines={2}>{`${texts.DELIVERY_RESERVED}: ${day}`}</Text>
      </View>
      <View style={styles.arrows}>
        {[0.4, 0.7, 1].map((opacity) => (
          <FAIcon
            key={opacity}
            icon={iconNames.CHEVRON_RIGHT}
            size={10}
            color={styles.title.color}
            style={{ opacity }}
          />
        ))}
      </View>
      {hasTimer && (
        <View style={styles.timer}>
          {!isCartMode(mode) && <Text style={styles.text}>{texts.EXPIRES_IN}</Text>}
          <Text style={styles.clock}>{toClock(secondsLeft)}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  nudge: {
    ...Containers.rowStartCenter,
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 14,
    backgroundColor: theme.accentDark,
  },
  urgent: { backgroundColor: theme.negativeDark },
  words: { flex: 1 },
  title: { ...Typography.semiBoldText, ...TextSize.row, color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.note, color: theme.colorBGTextHigh },
  arrows: { ...Containers.rowStartCenter },
  timer: { alignItems: 'flex-end' },
  clock: {
    ...Typography.boldText,
    fontSize: 14,
    lineHeight: 19,
    color: theme.colorBGTextHigh,
    fontVariant: ['tabular-nums'],
  },
}));
