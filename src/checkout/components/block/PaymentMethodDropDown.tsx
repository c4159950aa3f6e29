import { Text } from 'react-native';
import { blockTexts as texts } from '@/checkout/blockTexts';
import { paymentTexts } from '@/checkout/paymentTexts';
import { isPaymentUsingCOD } from '@/checkout/rules/payment/paymentTests';
import type { SelectedPayment } from '@/contract/records/payment';
import { getFormattedPesos, roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { DropDownButton, type DropDownButtonProps } from './DropDownButton';

interface PaymentMethodDropDownProps extends Omit<DropDownButtonProps, 'text' | 'children'> {
  /** The chosen way to pay, with the sum that it pays. It is empty if nothing is chosen. */
  paymentOption?: Pick<SelectedPayment, 'title' | 'mode'> & { amount?: number | string };
  cartTotalAmount?: number;
}

/** Shows how a supplier's order is paid. If one way to pay isn't enough, the rest is paid in cash. */
export const PaymentMethodDropDown = ({
  paymentOption = {},
  cartTotalAmount = 0,
  textStyles,
  ...row
}: PaymentMethodDropDownProps) => {
  const styles = useStyles();
  const { title, mode, amount } = paymentOption;
  const isCash = isPaymentUsingCOD(mode);
  const rest = amount === undefined ? 0 : sum([roundNumberToTwoDecimals(cartTotalAmount), -toNumber(amount)]);
  const part = (name: string, paid: unknown) => (
    <>
      <Text style={[styles.name, textStyles]}>{name}</Text>
      <Text style={styles.paid}>{`${texts.PAYMENT}: ${getFormattedPesos(paid)}`}</Text>
    </>
  );
  return (
    <DropDownButton {...row}>
      {title && isCash ? <Text style={[styles.name, textStyles]}>{title}</Text> : null}
      {title && !isCash ? part(title, amount) : null}
      {rest > 0 && !isCash ? part(paymentTexts.CASH_ON_DELIVERY, rest) : null}
    </DropDownButton>
  );
};

const useStyles = createStyles((theme) => ({
  name: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'right', color: theme.textHigh },
  paid: { ...Typography.regularText, ...TextSize.note, textAlign: 'right', color: theme.textMid },
}));
