import type { RefObject } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { texts } from '@/checkout/credit/texts';
import { getInstallmentAmount } from '@/checkout/rules/payment/installmentAmount';
import { SELECT_INSTALLMENT_PLAN, SELECT_PAYMENT_DATE } from '@/checkout/rules/payment/orderPaymentConstants';
import { LedraInterestTypes } from '@/contract/credit';
import type { CreditService, ExpectedBillingDate } from '@/contract/records/credit';
import { toShortDate } from '@/core/values/dates';
import { getShortPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { getBillingDateByServiceId } from '@/credit/rules/bills';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { SoftTag } from '@/ui/components/SoftTag';
import { RadioMark } from '@/ui/fields/RadioMark';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ConfirmSheetContent } from '@/ui/overlays/ConfirmSheetContent';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

type Option = Partial<CreditService>;

/** "2.5% fee", or "₱15 fee" if the fee doesn't depend on the amount. */
const feeText = ({ credit_interest = 0, interest_type }: Option) => {
  const isInPesos = interest_type?.toUpperCase() === LedraInterestTypes.PESO;
  const rate = isInPesos ? getShortPesos(credit_interest) : `${credit_interest}%`;
  return `${rate} ${texts.PROCESSING_FEE_SMALL}`;
};

const planTexts = (option: Option, amount: number, feeBase?: number) => [
  getInstallmentAmount({
    amount,
    feeBase,
    totalInstallments: toNumber(option.number_of_installments),
    billingPeriod: String(option.billing_period ?? ''),
    billingPeriodText: option.billing_period_txt,
    creditInterest: option.credit_interest,
    interestType: option.interest_type,
  }),
  texts.INSTALLMENTS(toNumber(option.number_of_installments)),
  option.is_first_payment_on_delivery
    ? texts.FIRST_PAYMENT_UPON_DELIVERY
    : texts.FIRST_PAYMENT(toNumber(option.billing_waiting_period)),
];

interface SelectPaymentDatesProps {
  sheetRef?: RefObject<BottomSheet | null>;
  selectedOption?: Option;
  creditServiceOptions?: readonly CreditService[];
  handleBottomSheetClose?: (sheetRef?: RefObject<BottomSheet | null>) => void;
  /** Runs when the owner continues with the chosen option. */
  handleNavigation?: (option: Option) => void;
  /** Runs when the owner changes the choice. An empty option means that nothing is chosen any more. */
  handleSelection?: (option: Option) => void;
  /** True if another sheet opened this one. Then an arrow at the top leads back. */
  isFromBottomSheet?: boolean;
  expectedBillingDates?: readonly ExpectedBillingDate[];
  isInstallmentsSheet?: boolean;
  amount?: number;
  /** The part of the amount from which the fee is calculated, if it isn't the whole amount. */
  feeBase?: number;
}

/** The ways to use store credit for a purchase: with a date for paying it back, or with installments. */
export const SelectPaymentDates = ({
  sheetRef,
  selectedOption = {},
  creditServiceOptions = [],
  handleBottomSheetClose,
  handleNavigation,
  handleSelection,
  isFromBottomSheet = false,
  expectedBillingDates = [],
  isInstallmentsSheet = false,
  amount = 0,
  feeBase,
}: SelectPaymentDatesProps) => {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const words = isInstallmentsSheet ? SELECT_INSTALLMENT_PLAN : SELECT_PAYMENT_DATE;
  const name = isInstallmentsSheet ? 'installment-plan' : 'payment-date';
  // Make the sheet high enough for all rows. If the screen is too short for that, the list scrolls.
  const sheetHeight = Math.min(height * 0.85, 214 + creditServiceOptions.length * 88);
  const close = () => handleBottomSheetClose?.(sheetRef);

  const row = (one: CreditService, index: number) => {
    const { expected_billing_date = '' } =
      getBillingDateByServiceId(expectedBillingDates, one.credit_service_option_id, one) ?? {};
    const isSelected = selectedOption.credit_service_option_id === one.credit_service_option_id;
    const [title, ...notes] = isInstallmentsSheet
      ? planTexts(one, amount, feeBase)
      : [toShortDate(expected_billing_date), one.description, feeText(one)];
    return (
      <TouchableOpacity
        key={String(one.credit_service_option_id)}
        style={[styles.row, isSelected && styles.chosen]}
        onPress={() => handleSelection?.(isSelected ? {} : { ...one, expected_billing_date })}
        activeOpacity={0.8}
        accessibilityRole="radio"
        aria-checked={isSelected}
        {...getID(`${name}-${index}`)}
      >
        <View style={styles.words}>
          <View style={styles.titleLine}>
            <Text style={styles.title}>{title || one.description}</Text>
            {one.tag ? <SoftTag label={`${one.tag.toUpperCase()} !`} /> : null}
          </View>
          {notes
            .filter((note) => note && note !== (title || one.description))
            .map((note) => (
              <Text key={note} style={styles.note}>
                {note}
              </Text>
            ))}
        </View>
        <RadioMark isSelected={isSelected} />
      </TouchableOpacity>
    );
  };
  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={sheetHeight} onBackgroundClose={close}>
      <ConfirmSheetContent
        showXMark
        isFromBottomSheet={isFromBottomSheet}
        onXMarkPress={close}
        headerText={words.header}
        headerStyle={styles.header}
        content={words.content}
        contentStyle={styles.content}
        renderContent={() => (
          <ScrollView style={styles.list} contentContainerStyle={styles.rows} accessibilityRole="radiogroup">
            {creditServiceOptions.map(row)}
          </ScrollView>
        )}
        maxSnap={sheetHeight}
        marginBottom={16}
        buttonsContainerStyle={styles.buttons}
        primaryButtonText={words.buttonText}
        primaryButtonDisableState={selectedOption.credit_service_option_id === undefined}
        onPrimaryButtonPress={() => handleNavigation?.(selectedOption)}
        confirmSheetId={name}
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  header: { ...Typography.boldText, marginLeft: 12, fontSize: 17, lineHeight: 24, color: theme.textHigh },
  content: { ...Typography.regularText, ...TextSize.row, paddingHorizontal: 14, color: theme.textMid },
  /** The list fills the height that the other parts of the sheet leave free. If it needs more, it scrolls. */
  list: { flexGrow: 1, height: 0 },
  rows: { gap: 8, padding: 14 },
  row: cardRow(theme),
  chosen: { margin: -1, borderWidth: 2, borderColor: theme.primaryBase, backgroundColor: theme.primaryBG2Color },
  words: { flex: 1 },
  titleLine: { ...Containers.rowAlignCenterWrap, columnGap: 8 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  buttons: { flexGrow: 0, paddingHorizontal: 14 },
}));
