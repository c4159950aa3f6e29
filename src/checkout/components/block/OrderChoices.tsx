import { useRef } from 'react';
import { summaryTexts } from '@/cart/summaryTexts';
import { blockTexts as texts } from '@/checkout/blockTexts';
import { DeliveryDatesBottomSheet } from '@/checkout/components/dates/DeliveryDatesBottomSheet';
import { DeliveryDateLine } from '@/checkout/components/summary/DeliveryDateLine';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import type { PayloadChange } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { Separator } from '@/ui/components/Separator';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { DropDownButton } from './DropDownButton';
import { OrderDeal } from './OrderDeal';
import { OrderPaymentChoice } from './OrderPaymentChoice';
import type { useCartDates } from './useCartDates';

interface OrderChoicesProps {
  payload: MerchantOrderPayload;
  orderPayload: readonly MerchantOrderPayload[];
  onPayloadChanged: (change: PayloadChange) => void;
  dates: ReturnType<typeof useCartDates>;
  screenName?: string;
}

const dateStates = { loading: texts.GETTING_DATES, failed: texts.DATES_NOT_LOADED, loaded: texts.NO_DATES };

/** The owner's choices for a supplier's order: the delivery date, the payment and the deal. */
export const OrderChoices = ({ payload, orderPayload, onPayloadChanged, dates, screenName }: OrderChoicesProps) => {
  const { merchant_id, deliveryDates, isSelected, earliest_delivery_day } = payload;
  const dateSheet = useRef<BottomSheet>(null);
  const date = deliveryDates.find(({ selected }) => selected)?.date;
  if (!isSelected) {
    const day = formatDate(date ?? earliest_delivery_day, dateFormats.dddMMMD);
    return <DeliveryDateLine prefix={day && texts.EARLIEST_DELIVERY} date={day || summaryTexts.PLEASE_SELECT_ORDER} />;
  }
  const pickDate = () => (dates.status === 'failed' ? dates.reload() : showBottomSheetByRef(dateSheet));
  return (
    <>
      <DropDownButton
        showLeftIcon
        leftIcon={iconNames.CALENDAR}
        title={texts.DELIVERY}
        text={date ? formatDate(date, dateFormats.dddMMMD) : dateStates[dates.status]}
        rightIcon={iconNames.CHEVRON_DOWN}
        onPressDropDown={dates.status === 'loading' ? undefined : pickDate}
        testID={`delivery-of-${merchant_id}`}
      />
      <Separator height={1} marginLeft={0} />
      <OrderPaymentChoice
        payload={payload}
        orderPayload={orderPayload}
        onPayloadChanged={onPayloadChanged}
        screenName={screenName}
      />
      <OrderDeal payload={payload} onPayloadChanged={onPayloadChanged} />
      <DeliveryDatesBottomSheet
        sheetRef={dateSheet}
        merchantId={merchant_id}
        hasMetCheckoutMOQ
        merchantPayload={payload}
        onSelectDeliveryDate={dates.onSelectDeliveryDate}
        screenName={screenName}
      />
    </>
  );
};
