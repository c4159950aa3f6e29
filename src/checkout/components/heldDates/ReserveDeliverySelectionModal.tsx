import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { start_del_date_reservation } from '@/analytics/events/orders';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { DeliveryDateItem } from '@/checkout/components/dates/DeliveryDateItem';
import { dateTexts } from '@/checkout/dateTexts';
import { useGetDeliveryDates } from '@/checkout/requests/useGetDeliveryDates';
import { reservationTexts as texts } from '@/checkout/reservationTexts';
import { getOfferedDates } from '@/checkout/rules/dates/dateOffers';
import { useGetDeliveryFeeModifiers } from '@/checkout/state/useGetDeliveryFeeModifiers';
import { testIds } from '@/checkout/testIds';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { DELIVERY_DATE_RESERVATION_DATA } from '@/goods/rules/deliveryDateConstants';
import { getMerchantWithLowestFulfillment } from '@/goods/rules/merchants/preferredMerchants';
import { isAvailable } from '@/goods/rules/products/orders';
import { DataContext } from '@/goods/state/dataContext';
import { setReservedDeliveryDate } from '@/goods/state/myCartSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';
import { ZTModal } from '@/ui/modals/ZTModal';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SelectionModalProps {
  screenName?: string;
  onClose: () => void;
}

const popup_name = popUpNames.DEL_DATE_RESERVATION;

/** The delivery dates that the owner can reserve. They come from one supplier, which the app chooses. */
const useReservableDates = () => {
  const merchants = useShared(DataContext, (data) => data.merchants);
  const merchant = getMerchantWithLowestFulfillment(merchants, true);
  const merchantId = merchant?.id;
  const hasExistingOrder = merchant?.with_existing_order === true;
  const modifiers = useGetDeliveryFeeModifiers();
  const hasMerchants = merchants.length > 0;
  const [dates, setDates] = useState<readonly DeliveryDate[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const { refetchDeliveryDays } = useGetDeliveryDates({
    handleOnCompleGetDeliveryDate: (fetched) => {
      // Leave out the flexible options, because the same dates are also offered with guaranteed delivery.
      const offered = getOfferedDates(fetched, { modifiers, hasExistingOrder });
      setDates(offered.filter(({ isFlexibleOption }) => !isFlexibleOption));
      setStatus('loaded');
    },
    handleOnErrorGetDeliveryDate: () => setStatus('failed'),
  });
  const load = () => {
    setStatus('loading');
    refetchDeliveryDays({ variables: { merchant_id: merchantId } });
  };
  useEffect(() => {
    if (merchantId) return load();
    if (!hasMerchants) return;
    setStatus('loaded');
    Toast({ message: texts.NO_SUPPLIER_TO_RESERVE });
  }, [merchantId, hasMerchants]);
  return { merchantId, dates, status, load };
};

/** Lets the owner reserve a delivery date while still choosing what to order. */
export const ReserveDeliverySelectionModal = ({ screenName = '', onClose }: SelectionModalProps) => {
  const styles = useStyles();
  const { merchantId, dates, status, load } = useReservableDates();
  const [chosen, setChosen] = useState<DeliveryDate>();
  const common = { popup_name, current_screen_name: screenName };
  useEffect(() => {
    view_popup({ parameters: common });
  }, []);

  const close = () => {
    click_popup_button({ parameters: { ...common, button_name: ButtonNames.CLOSE } });
    onClose();
  };
  const reserve = () => {
    if (!chosen || !merchantId) return;
    const now = Date.now();
    dispatch(
      setReservedDeliveryDate({
        merchantID: merchantId,
        reservedDeliveryDate: chosen,
        startTime: String(now),
        endTime: String(now + DELIVERY_DATE_RESERVATION_DATA.durationMs),
      }),
    );
    start_del_date_reservation({ parameters: { current_screen_name: screenName } });
    click_popup_button({
      parameters: {
        ...common,
        button_name: ButtonNames.RESERVE_DEL_DATE,
        use_case: formatDate(chosen.date, dateFormats.mmDDYyyy),
        component: chosen.isNextDay ? 'next_day_available' : 'no_next_day_available',
      },
    });
    onClose();
  };

  const soonest = dates.find((date) => isAvailable(date.status));
  const list = () => {
    if (status === 'loading') {
      return <ZTRectContentLoader itemHeight={60} borderRadius={12} itemStyle={styles.skeleton} speed={0.8} />;
    }
    if (status === 'failed') return <LoadFailed isSmall text={dateTexts.DATES_NOT_LOADED} onTryAgain={load} />;
    if (!soonest) return <ZTEmptyList message={texts.NO_DELIVERY_DATES_AVAILABLE} />;
    return dates.map((date) => (
      <DeliveryDateItem
        key={date.date}
        item={{ ...date, selected: date.date === chosen?.date }}
        hint={date === soonest ? texts.SOONEST : texts.DELIVERY_SLOT_AVAILABLE}
        handleOnSelectDeliveryDate={() => setChosen(date)}
        testId={testIds.RESERVATION.getDateTestId(date.position)}
      />
    ));
  };

  return (
    <ZTModal onCloseModal={null} onRequestClose={close} animationType="slide" wrapperStyles={styles.ground}>
      <View style={styles.sheet}>
        <View style={styles.handle} />
        <Text style={styles.title} accessibilityRole="header">
          {texts.LIMITED_DELIVERY_SLOTS_TITLE}
        </Text>
        <Text style={styles.text}>
          {texts.PICK_YOUR_TO_RESERVE_DELIVERY_DATE_BEFORE_CHECKOUT}
          <Text style={styles.time}>{` ${texts.DELIVERY_RESERVATION_TIME}.`}</Text>
        </Text>
        <ScrollView style={styles.list}>{list()}</ScrollView>
        <ScreenFoot>
          <LargeButton
            label={texts.SELECT_DELIVERY_DATE}
            onPress={reserve}
            isDisabled={!chosen}
            buttonTestID={testIds.RESERVATION.RESERVE}
          />
          <LargeButton isPlain label={appStrings.CLOSE} onPress={close} buttonTestID={testIds.RESERVATION.CLOSE} />
        </ScreenFoot>
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  ground: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '88%',
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  handle: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: theme.borderPrimary },
  title: { ...Typography.boldText, ...TextSize.title, marginTop: 14, marginHorizontal: 14, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, marginHorizontal: 14, color: theme.textMid },
  time: { ...Typography.semiBoldText, fontSize: 13, color: theme.warningText },
  list: { flexGrow: 0, marginTop: 12 },
  skeleton: { marginHorizontal: 14, marginBottom: 8 },
}));
