import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PaymentOption } from '@/checkout/rules/payment/orderPaymentConstants';
import { toSelectedPayment } from '@/checkout/rules/payment/paymentOptions';
import { isPaymentTypeUsingLedra } from '@/checkout/rules/payment/paymentTests';
import type { SelectedPayment } from '@/contract/records/payment';
import { Option } from './Option';

interface PaymentOptionsProps {
  /** As `getPaymentOptions` gives them. */
  options: readonly PaymentOption[];
  selectedId?: string | number;
  onChangeSelected: (payment: SelectedPayment) => void;
  paymentAmount: number;
  displayMerchantName?: string;
  /** Who is paid, and has promotions of its own. */
  payee?: string;
  /** These are still to come. */
  isLate?: boolean;
  /** Stands in the chosen row. */
  children?: ReactNode;
}

/** The ways to pay a purchase, of which one is chosen. */
export const PaymentOptions = ({ options, selectedId, onChangeSelected, children, ...promo }: PaymentOptionsProps) => {
  const shown = options.filter(({ showComponent }) => showComponent);
  // Where store credit can be used in two ways, these stand in its row.
  const group = shown.find(({ noInteractions }) => noInteractions);
  const kinds = group ? shown.filter((one) => one !== group && isPaymentTypeUsingLedra(one.type)) : [];
  return (
    <View style={styles.list} accessibilityRole="radiogroup">
      {shown
        .filter((option) => !kinds.includes(option))
        .map((option) => (
          <Option
            key={option.id}
            paymentOption={option}
            subOptions={option === group ? kinds : undefined}
            selectedId={selectedId}
            onPress={(row) => onChangeSelected(toSelectedPayment(row, options))}
            {...promo}
          >
            {children}
          </Option>
        ))}
    </View>
  );
};

const styles = { list: { gap: 8 } } as const;
