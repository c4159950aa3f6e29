/*
 * Shows a card with one sentence about a refund and a button that opens a bottom sheet. The props
 * pick the sentence: a fixed text for a full refund, or a text built around the formatted amount.
 * The button and the sheet are tied together by one ref, which the card creates, gives to the
 * sheet and uses again when the button is pressed.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { CreditCardInfoContainer } from '@/checkout/components/card/CreditCardInfoContainer';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { orderTexts as texts } from '@/orders/orderTexts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OrderAmountRefundUpdatedCardProps {
  /**
   * Counts as 0 when it is missing. It reaches the screen only if `isFullRefund` is false, because
   * the text for a full refund names no amount.
   */
  updatedRefundAmount?: number;
  isFullRefund?: boolean;
}

/** Tells the owner how much money goes back to their card. A button opens questions and answers about refunds. */
export const OrderAmountRefundUpdatedCard = ({
  updatedRefundAmount = 0,
  isFullRefund = false,
}: OrderAmountRefundUpdatedCardProps) => {
  const styles = useStyles();
  // Stays null until the sheet is mounted. The sheet is part of this card's own tree, so it also
  // goes away with the card.
  const questions = useRef<BottomSheet>(null);
  const learnMore = () => {
    // The press is reported first and then the sheet opens, so the event doesn't depend on what
    // the sheet does.
    click_button({
      parameters: { current_screen_name: screenNames.OrderInvoiceActivity, button_name: ButtonNames.LEARN_MORE_FAQs },
    });
    showBottomSheetByRef(questions, 1000);
  };
  const amount = getFormattedPesos(updatedRefundAmount);
  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        {isFullRefund
          ? texts.A_FULL_REFUND_WILL_BE_PROCESSED
          : `${texts.YOUR_ORDER_TOTAL_HAS_BEEN_UPDATED} ${amount} ${texts.WILL_BE_REFUNDED_TO_YOUR_CARD}`}
      </Text>
      <ZTButton
        label={appStrings.LEARN_MORE}
        iconComponent={<FAIcon icon={iconNames.CIRCLE_INFO} size={16} color={styles.label.color} />}
        buttonStyles={styles.button}
        textStyles={styles.label}
        onPress={learnMore}
      />
      <CreditCardInfoContainer isBottomSheet sheetRef={questions} />
    </View>
  );
};

/**
 * The colour of `label` is used twice, for the button's text and for its icon, so a change here
 * keeps the two alike.
 */
const useStyles = createStyles((theme) => ({
  card: { marginTop: 8, paddingTop: 12, paddingHorizontal: 12, borderRadius: 12, backgroundColor: theme.highlight },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  button: { ...Containers.rowStartCenter, gap: 6, alignSelf: 'flex-start', minHeight: 44 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));
