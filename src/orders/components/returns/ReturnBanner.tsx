import { useEffect } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { ORDER_STATUSES } from '@/contract/orders';
import type { ParcelRecord } from '@/contract/records/order';
import { navigate } from '@/core/navigation';
import { getRemainingDays } from '@/core/values/dates';
import { GET_ORDER } from '@/orders/requests/orderDocuments';
import type { OrderAnswer, OrderIds } from '@/orders/requests/useGetOrder';
import { returnTexts as texts } from '@/orders/returnTexts';
import { isReturnPending } from '@/orders/rules/returns';
import { shownParcel } from '@/orders/rules/shownParcel';
import { useLoaded } from '@/services/requests/useLoaded';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { navigateToOrderHistory } from './navigateToOrderHistory';

interface ReturnBannerProps {
  screenName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows a picture instead of the remaining days. A press on the picture opens the list of orders. */
  isNextActionNudge?: boolean;
  dateDelivered?: string | null;
  /** If the delivery date is unknown, the banner loads the order by this id, or else by the next one. */
  orderUUID?: string | null;
  /** Despite its name, this is the supplier's number for the parcel. */
  merchantOrderId?: string | null;
  status?: string | null;
  order?: ParcelRecord;
}

const idsOf = ({ orderUUID, merchantOrderId }: ReturnBannerProps): OrderIds | false => {
  if (orderUUID) return { id: orderUUID };
  return merchantOrderId ? { reference_id: merchantOrderId } : false;
};

/**
 * Shows how many days are left for returning unsold items, and opens the return. Use the parcel's id as `key`.
 * Otherwise, only the first parcel's banner is reported as seen.
 */
export const ReturnBanner = (props: ReturnBannerProps) => {
  const { screenName, containerStyle, isNextActionNudge = false, dateDelivered, merchantOrderId, status } = props;
  const styles = useStyles();
  const parameters = { current_screen_name: screenName, banner_name: customBannerIds.RETURNS_BANNER };
  const isUnknown = !dateDelivered && status === ORDER_STATUSES.DELIVERED;
  const ids = isUnknown && idsOf(props);
  const loaded = useLoaded<OrderAnswer, OrderIds>({ query: GET_ORDER, location: 'GET_ORDER' }, ids);
  useEffect(() => {
    view_banner({ parameters });
  }, []);

  if (isNextActionNudge) {
    const open = () => {
      click_banner({ parameters });
      navigateToOrderHistory();
    };
    return (
      <TouchableOpacity
        style={styles.picture}
        onPress={open}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={texts.RETURN_UNSOLD_ITEMS}
      >
        <ZTIcons icon={illustrationNames.INTERACT_SHIPPER} />
        <Text style={styles.pictureText}>{texts.RETURN_UNSOLD_ITEMS}</Text>
      </TouchableOpacity>
    );
  }
  if (ids && loaded.status === 'loading') {
    return (
      <ZTContentLoader height={46}>
        <ZTRect width="100%" height="46" rx="8" />
      </ZTContentLoader>
    );
  }
  const found = loaded.data?.response?.parcels;
  const named = merchantOrderId ?? undefined;
  const parcel = ids ? shownParcel(found, { merchantOrderId: named, fmcgOrderId: named }) : props.order;
  const orderDetails = parcel ?? {};
  const days = getRemainingDays(dateDelivered || orderDetails.delivery_date);
  if (!days) return null;
  const open = () => {
    click_banner({ parameters });
    const screen = isReturnPending(orderDetails.reference_id) ? 'ProcessingReturns' : 'ReturnsEducation';
    navigate('ConsignmentStack', { screen, params: { orderDetails } });
  };
  return (
    <TouchableOpacity
      style={[styles.row, containerStyle]}
      onPress={open}
      activeOpacity={0.8}
      accessibilityRole="button"
      testID="return-banner"
    >
      <View style={styles.holder}>
        <FAIcon icon={iconNames.ARROW_RIGHT_ARROW_LEFT} size={14} color={styles.holderIcon.color} />
      </View>
      <Text style={styles.text}>{days + (days === 1 ? texts.DAY_LEFT_TO_RETURN : texts.DAYS_LEFT_TO_RETURN)}</Text>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.text.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: theme.consignmentBG2,
  },
  holder: {
    ...Containers.columnCenterCenter,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.consignmentBG,
  },
  holderIcon: { color: theme.consignmentBG2 },
  text: { ...Typography.semiBoldText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.colorBGTextHigh },
  picture: { ...Containers.columnCenterCenter, gap: 12, height: 225, backgroundColor: theme.consignmentBG },
  pictureText: { ...Typography.boldText, ...TextSize.title, color: theme.consignmentBG2 },
}));
