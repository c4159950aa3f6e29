/*
 * Lays out the screen of one order around a single chosen parcel. The chosen id lives in local
 * state, and on each render the parcel is looked up again in the `order` prop; the status, dates,
 * amounts and buttons are all derived from that parcel. The chips change the id, which redraws
 * every section for another parcel. Changes made by the order's actions come back through
 * `reload`, so fresh data arrives as a new `order` and not through state kept here.
 */
import { useMemo, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { OrderMeta, OrderRecord, ParcelRecord } from '@/contract/records/order';
import { useShared } from '@/core/state/sharedContext';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { sum, toNumber } from '@/core/values/numbers';
import { getMerchant, isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { OrderAgain } from '@/orders/components/again/OrderAgain';
import { OrderActions } from '@/orders/components/cancel/OrderActions';
import { navigateToRateMyDelivery } from '@/orders/components/openActivities';
import { ReturnBanner } from '@/orders/components/returns/ReturnBanner';
import { OrderStagesEducation } from '@/orders/components/tour/OrderStagesEducation';
import { useOrderTour } from '@/orders/components/tour/useOrderTour';
import { orderTexts as texts } from '@/orders/orderTexts';
import {
  ORDER_FEEDBACK_DELIVERED_BTN_NAME,
  ORDER_FEEDBACK_PLACED_BTN_NAME,
} from '@/orders/rules/orderFeedbackConstants';
import { isOrderCancellable, orderStatusDisplay, parcelStatus } from '@/orders/rules/orderStatusDisplay';
import { parcelFigures } from '@/orders/rules/parcelFigures';
import { isReturnsEnabled } from '@/orders/rules/returns';
import { type ParcelIds, shownParcel } from '@/orders/rules/shownParcel';
import { onBoardingModalSlice } from '@/orders/state/onBoardingModalSlice';
import { activitiesTestIds } from '@/orders/testIds';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ChoiceChips } from '@/ui/lists/ChoiceChips';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderMainDetails } from './OrderMainDetails';
import { OrderStatusStagesView } from './OrderStatusStagesView';
import { ParcelsList } from './ParcelsList';
import { PaymentBreakdown } from './PaymentBreakdown';
import { useViewMyOrderDetails } from './useViewMyOrderDetails';

const ids = activitiesTestIds.TRACK_MY_ORDER;
const prefix = 'order-details';
/**
 * These objects are compared by identity further down, so the rating button depends on
 * `parcelStatus` returning these same objects and not copies of them.
 */
const { APPROVED, DELIVERED } = orderStatusDisplay;
/**
 * A missing date gives an empty string, and `OrderMainDetails` leaves out a line whose date is
 * empty.
 */
const shownDate = (date?: string) => (date ? formatDate(date, dateFormats.dddMMMD) : '');

interface OrderDetailsProps {
  order: OrderRecord;
  /** The parcel to show first. */
  opened: ParcelIds;
  /**
   * Handed to `OrderActions` as `onChanged`; this component never calls it itself.
   */
  reload: () => void;
  onLeave: () => void;
}

/** One order. It shows one supplier's parcel at a time, and all details and buttons are about that parcel. */
export const OrderDetails = ({ order, opened, reload, onLeave }: OrderDetailsProps) => {
  const styles = useStyles();
  // An order without parcels still renders: the list is empty, no chips appear, and the parcel
  // below becomes an empty record.
  const { parcels = [] } = order;
  // If the order loads again with new states, the same parcel stays open.
  const [chosenId, setChosenId] = useState(() => shownParcel(parcels, opened)?.id);
  // The id in state wins over `opened`. While it is undefined or empty, the lookup uses `opened`
  // again, so an order that had no parcels at first can still find the right one after it loads
  // again. The empty record at the end lets the code below read fields without checks.
  const parcel = shownParcel(parcels, chosenId ? { merchantOrderId: chosenId } : opened) ?? {};
  // The hook and the lists below take an array of parcels, so the one parcel is wrapped. The memo
  // keeps the same array as long as the parcel is the same object, for example when only the
  // tour's state changes.
  const shown = useMemo(() => [parcel], [parcel]);
  const merchants = useShared(DataContext, (data) => data.merchants);
  // This is the display record with name, icons and step, while `parcel.status` is the raw value.
  // Both are passed on, so take care not to swap them.
  const status = parcelStatus(parcel);
  useViewMyOrderDetails(shown, parcel.status);
  const scroller = useRef<ScrollView>(null);
  // The tour receives the scroller's ref and whether the parcel can still be cancelled. The
  // function it returns runs whenever a touch starts in the scroll view.
  const holdTour = useOrderTour(scroller, isOrderCancellable(status.name));
  // Comes from the store, so the explanation of the stages at the end of the tree appears and
  // disappears as the store's current step changes.
  const tourStep = useSelector(onBoardingModalSlice.selectors.toDisplayModal);

  // The shared list of merchants comes first. The name inside the parcel's `meta` JSON is parsed
  // only if the list gives no name.
  const nameOf = ({ merchant_id = '', meta }: ParcelRecord) =>
    getMerchant(merchant_id, merchants)?.name ?? parseJSONObjectString<OrderMeta>(meta).merchantName;
  const { total, fees } = parcelFigures(parcel, order);
  // If `fees` is 0, the charge is 0 as well, whatever `delivery_charges` says. Otherwise the
  // parcel's own charge is converted to a number.
  const deliveryCharges = fees && toNumber(parcel.delivery_charges);
  // The charge is taken out here because `OrderMainDetails` adds it again, except for a cancelled
  // parcel. With a total of 500 and a charge of 50, 450 is passed on; the screen shows 500, or 450
  // if the parcel is cancelled.
  const amount = sum([total, -deliveryCharges]);
  // With `||`, an empty `delivery_date` also falls back to the requested date. The payment section
  // gets this same text.
  const deliveryDate = shownDate(parcel.delivery_date || parcel.requested_delivery_date);
  const rate = () => {
    const current_screen_name = screenNames.OrderInvoiceActivity;
    // The name in the event follows the label on the button: one for an approved order, the other
    // for a delivered one.
    const button = status === APPROVED ? ORDER_FEEDBACK_PLACED_BTN_NAME : ORDER_FEEDBACK_DELIVERED_BTN_NAME;
    click_button({ parameters: { 'Button Name': button, current_screen_name } });
    // The answer flags belong to the whole order, while the status and reference sent with them
    // belong to the chosen parcel. Missing flags become false in `navigateToRateMyDelivery`.
    const { id: orderId, isAnswered, isPositive } = order;
    navigateToRateMyDelivery({
      isAnswered,
      isPositive,
      order: { orderId, orderStatus: parcel.status, referenceId: parcel.reference_id },
      screenName: current_screen_name,
    });
  };
  // The chips need at least two parcels and stand outside the scroll view, so they stay in place
  // while the details scroll. `ReturnBanner` has the parcel's id as its key, so choosing another
  // parcel mounts a new banner without the old one's state.
  return (
    <>
      {parcels.length > 1 && (
        <ChoiceChips
          choices={parcels.map((one) => ({ id: one.id ?? '', name: nameOf(one) }))}
          chosenId={parcel.id}
          onChoose={({ id }) => setChosenId(id)}
        />
      )}
      <ScrollView ref={scroller} onTouchStart={holdTour} contentContainerStyle={styles.content}>
        <View style={[styles.section, styles.state]}>
          <OrderMainDetails
            orderId={order.id}
            referenceId={parcel.reference_id}
            dateCreated={shownDate(order.created_at)}
            orderDeliveryDate={deliveryDate}
            cancellationDate={shownDate(parcel.cancellation_date)}
            totalAmount={amount}
            finalAmount={amount}
            deliveryCharges={deliveryCharges}
            status={status}
            parcelStatus={parcel.status}
            testID={prefix}
          />
          <OrderStatusStagesView
            status={status}
            statusDescription={parcel.status_description}
            statusReason={parcel.status_reason}
            testID={prefix}
          />
          {[APPROVED, DELIVERED].includes(status) && (
            <LargeButton
              label={status === DELIVERED ? texts.RATE_DELIVERY : texts.RATE_ORDER}
              iconComponent={<FAIcon icon={iconNames.STAR} size={20} color={styles.star.color} />}
              buttonStyles={styles.rate}
              textStyles={styles.rateLabel}
              onPress={rate}
              buttonTestID={prefix + ids.RATE_MY_ORDER}
            />
          )}
          {isReturnsEnabled({
            status: parcel.status,
            orderMerchantId: parcel.merchant_id,
            orderMerchantCode: getMerchant(parcel.merchant_id, merchants)?.code,
          }) && (
            <ReturnBanner
              key={parcel.id}
              screenName={screenNames.OrderInvoiceActivity}
              dateDelivered={parcel.delivery_date}
              order={parcel}
            />
          )}
        </View>
        <View style={[styles.section, styles.foldable]}>
          <ParcelsList parcels={shown} testID={prefix + ids.ORDER_SUMMARY_CONTAINER} />
        </View>
        <View style={styles.section}>
          <PaymentBreakdown
            order={order}
            parcel={parcel}
            isZentaro={isZentaroFulFillment(getMerchant(parcel.merchant_id ?? '', merchants))}
            requestedDeliveryDate={deliveryDate}
            testID={prefix + ids.PAYMENT_BREAKDOWN_CONTAINER}
          />
        </View>
        <View style={[styles.section, styles.foot]}>
          <OrderAgain
            merchantId={parcel.merchant_id}
            parcels={shown}
            orderId={order.id}
            testID={`${prefix}-order-again-btn`}
          />
          <OrderActions
            // The key gives each parcel its own `OrderActions`, because parcels are cancelled separately.
            key={parcel.id}
            orderId={order.id}
            parcel={parcel}
            onChanged={reload}
            onLeave={onLeave}
            testID={prefix}
          />
        </View>
      </ScrollView>
      {tourStep === storageKeys.ORDER_TRACK_ORDER_STATUSES && (
        <OrderStagesEducation screenName={screenNames.OrderInvoiceActivity} />
      )}
    </>
  );
};

/**
 * `flexGrow` on both `content` and `foot` makes a short order fill the screen: the last section
 * takes the height that is left, so its surface reaches the bottom.
 */
const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, gap: 8, backgroundColor: theme.backgroundColor },
  section: { paddingVertical: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  state: { gap: 16 },
  foot: { flexGrow: 1, gap: 8 },
  foldable: { paddingVertical: 4 },
  rate: { minHeight: 44, backgroundColor: theme.highlight },
  rateLabel: { fontSize: 14, lineHeight: 20, color: theme.textHigh },
  star: { color: theme.textPrimary },
}));
