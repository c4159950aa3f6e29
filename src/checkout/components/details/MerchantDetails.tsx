import type { StyleProp, ViewStyle } from 'react-native';
import { OrderingMerchant } from '@/catalog/components/pieces/OrderingMerchant';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { getPaymentDetailsTexts } from '@/checkout/rules/payment/paymentServiceConstants';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { Payee } from '@/contract/records/payment';
import { isMerchants } from '@/core/eServices/serviceTests';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { createStyles } from '@/ui/theme/createStyles';

interface MerchantDetailsProps {
  eService?: string;
  merchant?: Partial<MerchantRecord> | Payee;
  /**
   * Aligns the parts of the row at the top instead of the middle. The name is misleading, because the amount is always
   * shown.
   */
  displayAmount?: boolean;
  amount?: number;
  /** The name of the balance that pays, such as the coins. Only orders show it, in the text "… can pay". */
  paidBy?: string;
  containerStyles?: StyleProp<ViewStyle>;
  additionalDiscount?: number;
}

const services: Readonly<Record<string, object>> = ESERVICE_MERCHANT_DATA;
const titleOf = (eService: string) => (services[eService] as { title?: string } | undefined)?.title;

/** The payee and the amount. */
export const MerchantDetails = ({
  eService = '',
  merchant = {},
  displayAmount = true,
  amount = 0,
  paidBy = '',
  containerStyles,
  additionalDiscount = 0,
}: MerchantDetailsProps) => {
  const styles = useStyles();
  const { name, merchant_name = '' } = merchant as Payee;
  const { merchantLabel } = getPaymentDetailsTexts({
    title: titleOf(eService),
    label: name || merchant_name,
  });
  // Show "To pay" only after the owner has entered an amount.
  const toPay = amount > 0 ? `${texts.TO_PAY}:  ` : '';
  return (
    <OrderingMerchant
      merchant={{ ...(merchant as Partial<MerchantRecord>), name: merchantLabel }}
      customStyles={[styles.row, displayAmount && styles.top, containerStyles]}
      bottomText={isMerchants(eService) ? `${texts.PAYABLE_BY(paidBy)}: ` : toPay}
      amount={amount - additionalDiscount}
      totalDiscountFromPromo={additionalDiscount}
      slashedAmount={amount}
    />
  );
};

const useStyles = createStyles((theme) => ({
  row: { paddingVertical: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  top: { alignItems: 'flex-start' },
}));
