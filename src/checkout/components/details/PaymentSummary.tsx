import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { getSummaryDetails } from '@/checkout/rules/serviceSummary';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { testIds } from '@/checkout/testIds';
import type { CreditService } from '@/contract/records/credit';
import type { SelectedPayment } from '@/contract/records/payment';
import { Separator } from '@/ui/components/Separator';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { DisplaySkuText } from './DisplaySkuText';

interface PaymentSummaryProps {
  selectedPayment?: SelectedPayment;
  title?: string;
  selectedCreditOption?: Partial<CreditService>;
}

/** The sums of a phone load, a bill or a cash-in, with their fees. */
export const PaymentSummary = ({ title = '', ...chosen }: PaymentSummaryProps) => {
  const styles = useStyles();
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const rows = getSummaryDetails({ ...purchase, ...chosen });
  const name = purchase.category || purchase.eService || '';
  return (
    <View>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View style={styles.box} {...getID(`${name}${testIds.PAYMENT_DETAILS_SCREEN.PAYMENT_SUMMARY}`)}>
        {rows.map((row, index) => (
          <Fragment key={row.label}>
            {index > 0 && <Separator marginLeft={0} marginVertical={4} />}
            <DisplaySkuText
              {...row}
              textStyle={(row.isTotalAmount && styles.total) || (row.hasTagIcon && styles.light)}
              amountStyle={(row.isTotalAmount && styles.total) || (row.hasTagIcon && styles.light)}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 8, color: theme.textHigh },
  box: { padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  total: { ...Typography.boldText, color: theme.textHigh },
  light: { color: theme.accentText },
}));
