import { Text, View } from 'react-native';
import type { BillSummary, BillSummaryLine } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { billTexts as texts } from '@/credit/billTexts';
import { isLateFee } from '@/credit/rules/bills';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SummaryDetailsProps {
  summary: readonly BillSummaryLine[];
  payments?: BillSummary['payments_summary'];
  totalDue: number | string;
  testID: string;
  onViewBreakdown?: () => void;
}

interface LineProps {
  name: string;
  value: string;
  isMain?: boolean;
}

const Line = ({ name, value, isMain }: LineProps) => {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={[styles.name, isMain && styles.main]}>{name}</Text>
      <Text style={[styles.value, isMain && styles.main]}>{value}</Text>
    </View>
  );
};

const orFree = (amount: unknown) => (toNumber(amount) > 0 ? getFormattedPesos(amount) : texts.FREE);

/** The purchases on a bill, the payments for it, and the amount that is still unpaid. */
export const SummaryDetails = ({ summary, payments = [], totalDue, testID, onViewBreakdown }: SummaryDetailsProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.card, onViewBreakdown && styles.withButton]}>
      <Text style={styles.title} accessibilityRole="header" {...getID(`${testID}-title`)}>
        {texts.SUMMARY}
      </Text>
      <View {...getID(`${testID}-detail`)}>
        {summary.map(({ service_name, service_display_name, total_principal, total_interest }) =>
          isLateFee(service_name) ? (
            <Line
              key={service_name}
              name={texts.LATE_FEE}
              value={orFree(toNumber(total_principal) + toNumber(total_interest))}
            />
          ) : (
            <View key={service_name}>
              <Line isMain name={service_display_name} value={getFormattedPesos(total_principal)} />
              <Line name={appStrings.PROCESSING_FEE} value={orFree(total_interest)} />
            </View>
          ),
        )}
        {payments.length > 0 && <Text style={styles.title}>{texts.PAYMENTS}</Text>}
        {payments.map(({ paid_on, amount }) => (
          <Line key={paid_on} name={toShortDate(paid_on)} value={getFormattedPesos(-toNumber(amount))} />
        ))}
        <View style={styles.total}>
          <Line isMain name={appStrings.TOTAL_AMOUNT_DUE_CAPITAL} value={getFormattedPesos(totalDue)} />
        </View>
      </View>
      {onViewBreakdown && (
        <LargeButton
          isPlain
          label={texts.SEE_BREAKDOWN}
          onPress={onViewBreakdown}
          buttonTestID={`${testID}-breakdown-btn`}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), padding: 14 },
  withButton: { paddingBottom: 0 },
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 4, color: theme.textHigh },
  line: { ...Containers.rowBetweenStart, gap: 12 },
  name: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textMid },
  value: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  main: { ...Typography.semiBoldText, color: theme.textHigh },
  total: { marginTop: 8, paddingTop: 8, borderTopWidth: 1, borderTopColor: theme.borderTertiary },
}));
