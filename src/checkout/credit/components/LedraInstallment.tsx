import { type LayoutChangeEvent, ScrollView, Text, View } from 'react-native';
import { PayButton } from '@/checkout/components/PayButton';
import { texts } from '@/checkout/credit/texts';
import type { LedraInstallment as Installment } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { type AskedTerms, joinTerms, type Terms } from '@/services/payments/useTerms';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { SummaryEntry } from './useLedraInstallmentSummary';

const SummaryRow = ({ id, entry }: { id: string; entry: SummaryEntry }) => {
  const styles = useStyles();
  const { label, value, labelLeftFAIcon, valueRightZTIcon, type } = entry;
  const look = type && styles[type];
  return (
    <View style={[styles.row, type === 'total' && styles.totalRow]} {...getID(id)}>
      {labelLeftFAIcon && <FAIcon icon={labelLeftFAIcon} size={14} color={styles.good.color} />}
      <Text style={[styles.label, look]}>{label}</Text>
      <Text style={[styles.value, look]}>{value}</Text>
      {valueRightZTIcon && <ZTIcons icon={valueRightZTIcon} width={16} height={16} />}
    </View>
  );
};

interface LedraInstallmentProps {
  summaryDetails?: Readonly<Record<string, SummaryEntry>>;
  installmentSchedule?: readonly Installment[];
  loader?: { loading?: boolean; message?: string };
  /** True while the purchase is being paid. */
  loading?: boolean;
  /** True if the dates of the payments couldn't be loaded. */
  hasFailed?: boolean;
  onTryAgain?: () => void;
  /** The terms that have to be loaded before the owner can agree to the plan. */
  asked?: AskedTerms;
  /** Runs when the owner chooses the plan. */
  handleNavigation: (terms: Terms) => void;
  /** The label of the button. Set it if a press on the button does more than choose the plan. */
  buttonText?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The details of a plan for store credit: its cost, and the date of each payment. */
export const LedraInstallment = ({
  summaryDetails = {},
  installmentSchedule = [],
  loader = {},
  loading = false,
  hasFailed = false,
  onTryAgain = () => {},
  asked = joinTerms([]),
  handleNavigation,
  buttonText = texts.USE_THIS_PLAN,
  onLayout,
}: LedraInstallmentProps) => {
  const styles = useStyles();
  const isWaiting = loader.loading || loading;
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {appStrings.PAYMENT_SUMMARY}
        </Text>
        <View style={styles.card} {...getID('installment-payment-summary')}>
          {Object.entries(summaryDetails).map(([id, entry]) => (
            <SummaryRow key={id} id={id} entry={entry} />
          ))}
        </View>
        <Text style={styles.title} accessibilityRole="header">
          {texts.PAYMENT_SCHEDULE}
        </Text>
        {hasFailed ? (
          <LoadFailed isSmall text={texts.PLAN_NOT_LOADED} onTryAgain={onTryAgain} />
        ) : (
          <View onLayout={onLayout} {...getID('installment-schedule')}>
            {installmentSchedule.map(({ id, title, date, label, amount }, place) => (
              <View key={id} style={styles.part} {...getID(title)}>
                <View style={styles.track}>
                  <View style={[styles.disc, place === 0 && styles.first]}>
                    <Text style={[styles.number, place === 0 && styles.firstNumber]}>{id}</Text>
                  </View>
                  {place < installmentSchedule.length - 1 && <View style={styles.line} />}
                </View>
                <View style={styles.words}>
                  <Text style={styles.date}>{date}</Text>
                  {label ? <Text style={styles.note}>{label}</Text> : null}
                </View>
                <Text style={styles.date}>{amount}</Text>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      <ScreenFoot>
        <PayButton
          asked={asked}
          label={buttonText}
          onPay={handleNavigation}
          isDisabled={!installmentSchedule.length}
          buttonTestID="use-installment-btn"
        />
      </ScreenFoot>
      {isWaiting && (
        <View style={styles.over} {...getID(loader.message)}>
          <ZTLoader loadingText={loader.message} />
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  title: { ...Typography.boldText, ...TextSize.lead, marginTop: 16, marginBottom: 8, color: theme.textHigh },
  card: { ...cardEdge(theme), gap: 8, padding: 12 },
  row: { ...Containers.rowStartStart, gap: 8 },
  totalRow: { paddingTop: 8, borderTopWidth: 1, borderTopColor: theme.borderTertiary },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  total: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  good: { color: theme.accentText },
  part: { ...Containers.rowStartStart, gap: 12 },
  track: { alignItems: 'center' },
  disc: { ...Containers.columnCenterCenter, width: 32, height: 32, borderRadius: 16, backgroundColor: theme.highlight },
  first: { backgroundColor: theme.primaryBase },
  number: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
  firstNumber: { color: theme.colorBGTextHigh },
  line: { width: 2, height: 24, backgroundColor: theme.highlight },
  words: { flex: 1, minHeight: 32, justifyContent: 'center' },
  date: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 32, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, marginTop: -6, color: theme.textMid },
  over: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: theme.surface },
}));
