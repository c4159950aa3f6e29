import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { texts } from '@/checkout/credit/texts';
import { getFormattedAmount } from '@/checkout/rules/payment/paymentAmounts';
import { renderProcessingFeeLabel } from '@/checkout/rules/payment/paymentSummary';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditService } from '@/contract/records/credit';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { toWeekdayFullDateName } from '@/core/values/dates';
import { isRebateVoucher } from '@/goods/rules/deals/kinds';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RenderProcessingFeeProps {
  processingFee?: number;
  /** 0 until the owner types an amount. */
  amountEntered?: number;
  totalLedraRequired?: number;
  selectedCreditOption?: Partial<CreditService>;
  /** Removes the word "pay" from the description. */
  updateDescription?: boolean;
  paymentPromoInfo?: { promoInfo1?: string; promoValue1?: string };
  paymentPromoOption?: VoucherRecord | null;
}

/** The cost of a payment with store credit, and the date for paying it back. */
export const RenderProcessingFee = ({
  processingFee = 0,
  amountEntered = 0,
  totalLedraRequired = 0,
  selectedCreditOption: option = {},
  updateDescription = true,
  paymentPromoInfo: { promoInfo1 = '', promoValue1 = '' } = {},
  paymentPromoOption,
}: RenderProcessingFeeProps) => {
  const styles = useStyles();
  const isRebate = Boolean(paymentPromoOption && isRebateVoucher(paymentPromoOption));
  const sum = (amount: number, free?: string) =>
    amountEntered ? (amount === 0 && free) || getFormattedAmount(amount) : '—';
  const row = (label: string, value: string): ReactNode => (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
  const total = row(texts.LEDRA_TOTAL, sum(totalLedraRequired));
  const promo = paymentPromoOption && (
    <View style={styles.promo}>
      <FAIcon icon={iconNames.TAG} size={16} color={styles.promoText.color} />
      <Text style={styles.promoText}>{promoInfo1}</Text>
      {promoValue1 ? <Text style={[styles.value, isRebate && styles.rebate]}>{promoValue1}</Text> : null}
      {promoValue1 && isRebate ? <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={16} height={16} /> : null}
    </View>
  );
  const [weekday, date] = toWeekdayFullDateName(option.expected_billing_date);
  const description = option.description ?? '';
  return (
    <View style={styles.block}>
      {row(
        renderProcessingFeeLabel(option.credit_interest, option.interest_type),
        sum(processingFee, `${appStrings.FREE_DELIVERY}!`),
      )}
      {isRebate && total}
      {promo}
      {!isRebate && total}
      <View style={styles.strip}>
        {date ? <Text style={styles.due}>{`${appStrings.DUE_ON} ${date} (${weekday})`}</Text> : null}
        {description ? (
          <Text style={styles.note}>
            {updateDescription ? description.replace(appStrings.PAY, '').trim() : description}
          </Text>
        ) : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { ...cardEdge(theme), gap: 8, padding: 12 },
  row: { ...Containers.rowBetweenStart, gap: 12 },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  promo: { ...Containers.rowStartCenter, gap: 8 },
  promoText: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.accentText },
  rebate: { color: theme.textPrimary },
  strip: { padding: 8, borderRadius: 8, backgroundColor: theme.highlight },
  due: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
}));
