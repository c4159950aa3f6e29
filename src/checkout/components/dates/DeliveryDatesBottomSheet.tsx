import { type RefObject, useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { useGetDeliveryDates } from '@/checkout/requests/useGetDeliveryDates';
import { withDateText } from '@/checkout/rules/dates/deliveryDates';
import { testIds } from '@/checkout/testIds';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { formatDate } from '@/core/values/dates';
import { isMerchantWithExistingOrder } from '@/goods/rules/merchants/merchantHelpers';
import { isAvailable } from '@/goods/rules/products/orders';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Loader } from '@/ui/loaders/Loader';
import { NetworkErrorModal } from '@/ui/modals/NetworkErrorModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { SheetBar } from '@/ui/overlays/SheetBar';
import { Toast } from '@/ui/overlays/Toast';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { useTheme } from '@/ui/theme/themeContext';
import { DeliveryDateSelectionPane } from './DeliveryDateSelectionPane';
import { ScheduleNotice } from './ScheduleNotice';
import { UnavailableDeliveryDate } from './UnavailableDeliveryDate';

type Dates = readonly DeliveryDate[];

interface DeliveryDatesBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  merchantId?: string;
  /** True if the supplier's cart is large enough for an order. */
  hasMetCheckoutMOQ?: boolean;
  /** Runs when the owner has picked a date that is still available. It gets all dates, with the picked one marked. */
  onSelectDeliveryDate?: (dates: DeliveryDate[]) => unknown;
  merchantPayload?: Pick<MerchantOrderPayload, 'deliveryDates'>;
  screenName?: string;
}

const none: Dates = [];

/** Starts with the given dates, and keeps the owner's pick until the given dates change. */
const useOwnDates = (given: Dates) => {
  const [dates, setDates] = useState(given);
  const text = JSON.stringify(given);
  useEffect(() => setDates(JSON.parse(text)), [text]);
  return [dates, setDates] as const;
};

/**
 * The sheet in which the owner picks the date of one supplier's order. Before it closes, it checks that the date is
 * still available.
 */
export const DeliveryDatesBottomSheet = ({
  sheetRef,
  merchantId = '',
  hasMetCheckoutMOQ = false,
  onSelectDeliveryDate,
  merchantPayload,
  screenName,
}: DeliveryDatesBottomSheetProps) => {
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const [dates, setDates] = useOwnDates(merchantPayload?.deliveryDates ?? none);
  const [isOffline, setOffline] = useState(false);
  const [isGone, setGone] = useState(false);
  const { merchant } = useMerchant({ merchant_id: merchantId });
  const cart = useCartDataPerMerchant({ merchantId });
  const selected = dates.find((date) => date.selected);

  const recheck = (answer: Dates) => {
    const picked = formatDate(selected?.date);
    const isPicked = ({ date, status }: DeliveryDate) =>
      picked !== '' && isAvailable(status) && formatDate(date) === picked;
    const fresh = answer.map((date, index) => ({
      ...withDateText(date, index),
      selected: hasMetCheckoutMOQ && isPicked(date),
    }));
    if (!picked) return setDates(fresh);
    if (!fresh.some(isPicked)) return triggerBottomSheetViewState(() => setGone(true));
    closeBottomSheetByRef(sheetRef, 200);
    onSelectDeliveryDate?.(fresh);
  };
  const { refetchDeliveryDays, loading } = useGetDeliveryDates({
    handleOnCompleGetDeliveryDate: recheck,
    handleOnErrorGetDeliveryDate: () => setOffline(true),
  });
  const load = () => {
    setOffline(false);
    refetchDeliveryDays({ variables: { merchant_id: merchantId } });
  };
  const goOn = () => {
    if (formatDate(selected?.date)) load();
    else Toast({ message: texts.NO_DELIVERY_DATE_SELECTED });
  };
  const select = (picked: string) =>
    setDates(
      dates.map((date) => {
        const isPicked = date.date === picked;
        return { ...date, selected: isPicked, textColor: isPicked ? theme.mainText : theme.disabledText };
      }),
    );

  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={Math.round(height * 0.85)}>
      <SheetBar title={texts.CHOOSE_YOUR_DELIVERY_DATE} onClose={() => closeBottomSheetByRef(sheetRef, 200)} />
      <View style={styles.body}>
        {!loading && (
          <DeliveryDateSelectionPane
            isBottomSheet
            deliveryDates={dates}
            handleOnSelectDeliveryDate={select}
            onPullToRefresh={load}
            merchantWithExistingOrder={isMerchantWithExistingOrder(merchant)}
            cartTotalAmount={cart.amount}
            minOrderAmount={cart.minimumOrder}
            merchantShippingFeeAlwaysOn={merchant.shipping_fee_always_on === true}
            cartDeliveryFee={cart.shippingFee}
            screenName={screenName}
          />
        )}
      </View>
      <ScreenFoot>
        <ScheduleNotice />
        <LargeButton
          label={selected ? appStrings.CONTINUE : texts.CHOOSE_A_DATE}
          onPress={goOn}
          isDisabled={!selected}
          buttonTestID={testIds.DELIVERY_DATES_SHEET}
        />
      </ScreenFoot>
      {loading && <Loader modalType message={texts.LOADING_DELIVERY_DATES} />}
      {isOffline && <NetworkErrorModal title={texts.UNABLE_TO_GET_DELIVERY_DATES} onCloseModal={load} />}
      <UnavailableDeliveryDate
        selectedDate={selected?.date}
        visible={isGone}
        onCloseModal={() => setGone(false)}
        screenName={screenName}
      />
    </ZTBottomSheet>
  );
};

const styles = { body: { flex: 1 } };
