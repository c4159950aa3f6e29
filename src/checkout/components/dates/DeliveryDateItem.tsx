import { memo } from 'react';
import { Text, View } from 'react-native';
import { dateTexts as texts } from '@/checkout/dateTexts';
import { isDateBlocked } from '@/checkout/rules/dates/isDateBlocked';
import { iconNames } from '@/contract/names/iconNames';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate, isCurrentDay, isNextDay } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { isAvailable } from '@/goods/rules/products/orders';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { SoftTag } from '@/ui/components/SoftTag';
import { FAIcon } from '@/ui/icons/FAIcon';
import { iconFamilies } from '@/ui/icons/iconFamilies';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export type SelectDeliveryDate = (date: string, position?: number) => unknown;

/** The facts about an order that a list of delivery dates needs. */
export interface DeliveryDateOrder {
  /** True if the supplier still has to deliver an earlier order to the store. */
  merchantWithExistingOrder?: boolean;
  cartTotalAmount?: number;
  minOrderAmount?: number;
  merchantShippingFeeAlwaysOn?: boolean;
  /** The delivery fee for the current cart. */
  cartDeliveryFee?: number;
}

interface DeliveryDateItemProps extends DeliveryDateOrder {
  item: DeliveryDate;
  handleOnSelectDeliveryDate?: SelectDeliveryDate;
  /** True if the store already has an order on every date in the list. Then the dates don't mention these orders. */
  allDatesHaveExistingOrders?: boolean;
  isPriorityFeeFlow?: boolean;
  /** Shown under a date that has no other note. */
  hint?: string;
  testId?: string;
}

const soonness = (date: string) => (isCurrentDay(date) && texts.TODAY) || (isNextDay(date) && appStrings.BUKAS) || '';

/** One date on which a supplier can deliver. */
export const DeliveryDateItem = memo(
  ({
    item,
    handleOnSelectDeliveryDate,
    merchantWithExistingOrder = false,
    cartTotalAmount = 0,
    minOrderAmount = 0,
    merchantShippingFeeAlwaysOn = false,
    cartDeliveryFee = 0,
    allDatesHaveExistingOrders = false,
    isPriorityFeeFlow = false,
    hint = '',
    testId,
  }: DeliveryDateItemProps) => {
    const styles = useStyles();
    const { date, position, selected = false, with_existing_order, priorityFee = 0 } = item;
    const isOpen = isAvailable(item.status);
    const isBlocked =
      !merchantShippingFeeAlwaysOn &&
      isDateBlocked(item, {
        hasExistingOrder: merchantWithExistingOrder,
        minimumOrder: minOrderAmount,
        cartAmount: cartTotalAmount,
        deliveryFee: cartDeliveryFee,
      });
    const canBeChosen = isOpen && !isBlocked;
    const soon = soonness(date);

    const note = () => {
      if (!isOpen) return texts.NO_DELIVERY;
      if (isBlocked) return texts.BELOW_MINIMUM(getFormattedPesos(minOrderAmount - cartTotalAmount));
      // Name the delivery option, because the same date can be in the list twice, with different prices.
      if (item.isGuaranteedOption) return texts.GUARANTEED_DELIVERY;
      if (item.isFlexibleOption) return texts.FLEXIBLE_DELIVERY;
      if (item.isPriorityOption || (isPriorityFeeFlow && item.isPriorityDate)) return texts.PRIORITY_DELIVERY;
      return with_existing_order && !allDatesHaveExistingOrders ? texts.HAS_ORDER : hint;
    };
    const words = note();

    return (
      <TouchableOpacity
        style={[styles.row, selected && styles.chosen]}
        onPress={() => handleOnSelectDeliveryDate?.(date, position)}
        disabled={!canBeChosen}
        activeOpacity={0.8}
        accessibilityRole="radio"
        aria-checked={selected}
        aria-disabled={!canBeChosen}
        {...getID(testId)}
      >
        <View style={styles.words}>
          <View style={styles.dateLine}>
            <Text style={[styles.date, !canBeChosen && styles.off]}>
              {item.formattedDate || formatDate(date, dateFormats.ddddMMMD)}
            </Text>
            {soon ? <SoftTag label={soon} /> : null}
          </View>
          {words ? <Text style={[styles.note, !canBeChosen && styles.off]}>{words}</Text> : null}
        </View>
        {priorityFee > 0 && <Text style={styles.fee}>+{getFormattedPesos(priorityFee)}</Text>}
        {canBeChosen && (
          <FAIcon
            icon={selected ? iconNames.CIRCLE_CHECK : iconNames.CIRCLE}
            iconType={selected ? iconFamilies.fAS : iconFamilies.fAR}
            size={26}
            color={selected ? styles.mark.color : styles.ring.color}
          />
        )}
      </TouchableOpacity>
    );
  },
);

const useStyles = createStyles((theme) => ({
  row: {
    ...cardRow(theme),
    minHeight: 60,
    marginHorizontal: 14,
    marginBottom: 8,
    paddingVertical: 7,
  },
  // A thicker border needs a smaller padding, so that the content stays in place.
  chosen: {
    paddingVertical: 6,
    paddingHorizontal: 11,
    borderWidth: 2,
    borderColor: theme.primaryBase,
    backgroundColor: theme.primaryBG2Color,
  },
  words: { flex: 1 },
  dateLine: { ...Containers.rowAlignCenterWrap, columnGap: 8 },
  date: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  off: { color: theme.textDisabled },
  fee: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  mark: { color: theme.primaryBase },
  ring: { color: theme.borderSecondary },
}));
