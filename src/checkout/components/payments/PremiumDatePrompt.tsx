import { click_button } from '@/analytics/events/popups';
import { useChangedDay } from '@/checkout/components/dates/useOfferedDates';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { orderContextOf } from '@/checkout/rules/order/orderContext';
import { changePurchase } from '@/checkout/state/paymentDetailsSlice';
import { testIds } from '@/checkout/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { PaymentInProgress } from '@/contract/records/payment';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch, read } from '@/core/state/store';
import { dateFormats } from '@/core/values/dateFormats';
import { currentUtcDate, formatDate, isCurrentDay, isNextDay } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { myCartSlice, removeReservedDeliveryDate } from '@/goods/state/myCartSlice';
import { Dialog } from '@/ui/modals/Dialog';

const isPremiumDate = ({ isSameDayDeliveryDate, isNextDayDeliveryDate, priorityFee = 0 }: PaymentInProgress) =>
  isSameDayDeliveryDate || isNextDayDeliveryDate || priorityFee > 0;

/** True if the owner still has to confirm an early delivery date. Such a date can cost more. */
export const isDateToConfirm = (purchase: PaymentInProgress) =>
  Boolean(isPremiumDate(purchase) && !purchase.isPremiumDateConfirmed);

const arrival = (date?: string) => {
  if (isCurrentDay(date)) return texts.ARRIVES_TODAY;
  return isNextDay(date) ? texts.ARRIVES_TOMORROW : texts.ARRIVES_ON(formatDate(date, dateFormats.dddMMMD));
};

interface PremiumDatePromptProps {
  purchase: PaymentInProgress;
  /** The cost of a delivery on the chosen date. */
  fees: number;
  screenName: string;
  onClose: () => void;
  handleConfirmPaymentPressed: () => void;
}

/** Tells the owner what the early delivery costs, and offers to choose another date. */
export const PremiumDatePrompt = ({
  purchase,
  fees,
  screenName,
  onClose,
  handleConfirmPaymentPressed,
}: PremiumDatePromptProps) => {
  const { selectedDeliveryDate, isSameDayDeliveryDate, isNextDayDeliveryDate } = purchase;
  // After midnight, the chosen date may not be offered any more.
  const isDayOver = useChangedDay(purchase) === 'over';
  const report = (button_name: string) =>
    click_button({ parameters: { button_name, current_screen_name: screenName } });

  const confirm = () => {
    const isFlexible = isFlagEnabled(featureFlagKeys.IS_FLEXIBLE_DELIVERY_DATES_ENABLED);
    report(isFlexible ? ButtonNames.SPIN_THE_WHEEL_BUTTON_FLEXIBLE_DATE : ButtonNames.SPIN_THE_WHEEL_BUTTON);
    changePurchase({ isPremiumDateConfirmed: true });
    onClose();
    handleConfirmPaymentPressed();
  };
  const turnDown = (mark: string) => {
    // Save the time at which the owner declined this date. The list then leaves this date out for the rest of the day.
    keyValueStore.set(mark, currentUtcDate());
    if (read(myCartSlice.selectors.reservedDeliveryDates)?.reservedDeliveryDate.date === selectedDeliveryDate) {
      dispatch(removeReservedDeliveryDate());
    }
  };
  const chooseAnother = () => {
    report(isSameDayDeliveryDate ? ButtonNames.SAME_DAY_PROMPT_BUTTON : ButtonNames.NEXT_DAY_PROMPT_BUTTON);
    if (isSameDayDeliveryDate) turnDown(storageKeys.SAME_DAY_DELIVERY_DATE);
    else if (isNextDayDeliveryDate) turnDown(storageKeys.NEXT_DAY_DELIVERY_DATE);
    onClose();
    navigate('OrderDelivery', { ...orderContextOf(purchase), fromPaymentSummary: true });
  };
  const another = {
    label: texts.PUMILI_NG_BAGONG_DELIVERY_DATE,
    onPress: chooseAnother,
    buttonTestID: testIds.ORDER_PAYMENT_SCREEN.OTHER_DATE,
  };
  return (
    <Dialog
      isDark
      isVisible
      onCloseModal={onClose}
      {...(isDayOver
        ? {
            title: texts.PASENSYA_NA_TOVRANI,
            message: `${texts.DELIVERY_DATE_IS_AVAILABLE_FOR} ${formatDate(selectedDeliveryDate, dateFormats.dddMMMD)}.`,
            primary: another,
          }
        : {
            title: arrival(selectedDeliveryDate),
            message: fees > 0 ? texts.SOON_FEES(getFormattedPesos(fees)) : texts.SOON_FREE,
            primary: {
              label: texts.KEEP_DATE,
              onPress: confirm,
              buttonTestID: testIds.ORDER_PAYMENT_SCREEN.KEEP_DATE,
            },
            secondary: another,
          })}
    />
  );
};
