import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PaymentOption } from '@/checkout/rules/payment/orderPaymentConstants';
import { toSelectedPayment } from '@/checkout/rules/payment/paymentOptions';
import { isPaymentTypeUsingLedra } from '@/checkout/rules/payment/paymentTests';
import type { SelectedPayment } from '@/contract/records/payment';
import { Option } from './Option';

interface PaymentOptionsProps {
  /** The options that `getPaymentOptions` returns. */
  options: readonly PaymentOption[];
  selectedId?: string | number;
  onChangeSelected: (payment: SelectedPayment) => void;
  paymentAmount: number;
  displayMerchantName?: string;
  /** The name of the payee. Each payee has its own promotions. */
  payee?: string;
  /** True while the promotions are still loading. */
  isLate?: boolean;
  /** The card fee, or the date for paying back credit. It is shown in the chosen row. */
  children?: ReactNode;
}

/** The ways to pay for a purchase. The owner chooses one of them. */
export const PaymentOptions = ({ options, selectedId, onChangeSelected, children, ...promo }: PaymentOptionsProps) => {
  const shown = options.filter(({ showComponent }) => showComponent);
  // If store credit can be used in two ways, its row has no radio button. Both ways are listed in the row instead.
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
