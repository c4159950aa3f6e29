import type { RefObject } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { paymentTexts } from '@/checkout/paymentTexts';
import type { ReceiptOption } from '@/contract/records/biller';
import type { FormField } from '@/contract/records/form';
import type { Payee } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { entryRows } from '@/eservices/bills/rules/billEntry';
import type { BillSums } from '@/eservices/bills/rules/billSums';
import { billTexts as texts } from '@/eservices/bills/texts';
import { ConfirmSaleSheet } from '@/eservices/components/ConfirmSaleSheet';
import { DetailLine } from '@/eservices/components/DetailLine';
import { isEmail, isSMS } from '@/eservices/rules/billForm';
import { ZTImage } from '@/ui/components/ZTImage';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ConfirmBillSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  biller: Payee;
  fields: readonly FormField[];
  sums: BillSums;
  /** True for vouchers. The sheet then shows the SMS fee even if it is 0. */
  showsSmsFee?: boolean;
  receipts?: readonly ReceiptOption[];
  onConfirm: () => void;
  /** Also runs when the owner presses the cross, or outside the sheet. */
  onEdit: () => void;
}

/** Shows what is paid, for whom and how much, so that the owner can read it to the customer. */
export const ConfirmBillSheet = ({ sheetRef, onConfirm, onEdit, ...bill }: ConfirmBillSheetProps) => {
  const styles = useStyles();
  return (
    <ConfirmSaleSheet
      sheetRef={sheetRef}
      height={580}
      title={texts.CONFIRM_BILL}
      renderContent={() => <Overview {...bill} />}
      renderCaption={() => (
        <Text style={styles.caption}>
          <Text style={styles.strongCaption}>{texts.CAPTION_1}</Text>
          {texts.CAPTION_2}
        </Text>
      )}
      confirm={texts.CONFIRM}
      onConfirm={onConfirm}
      edit={texts.EDIT}
      onEdit={onEdit}
      onClose={onEdit}
      testID="confirm-bill"
    />
  );
};

type OverviewProps = Omit<ConfirmBillSheetProps, 'sheetRef' | 'onConfirm' | 'onEdit'>;

const Overview = ({ biller, fields, sums, showsSmsFee, receipts = [] }: OverviewProps) => {
  const styles = useStyles();
  const { bill, fee, smsFee, due } = sums;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <View style={styles.frame}>
          <ZTImage source={{ uri: biller.image }} customStyles={styles.logo} resizeMode="contain" />
        </View>
        <Text style={styles.name} numberOfLines={3}>
          {biller.short_name || biller.name}
        </Text>
      </View>
      <Text style={styles.heading}>{texts.PAYMENT_OVERVIEW}</Text>
      <DetailLine label={paymentTexts.BILL_AMOUNT} value={getFormattedPesos(bill)} />
      <DetailLine label={paymentTexts.BILLERS_FEE} value={getFormattedPesos(fee)} />
      {smsFee > 0 || showsSmsFee ? <DetailLine label={paymentTexts.SMS_FEE} value={getFormattedPesos(smsFee)} /> : null}
      <DetailLine label={appStrings.TOTAL} value={getFormattedPesos(due)} isStrong />
      {entryRows(fields, biller).map((row) => (
        <DetailLine {...row} key={row.key} />
      ))}
      {receipts
        .filter(({ comms_type, value }) => !isSMS(comms_type) && value)
        .map(({ id, comms_type, name, value }) => (
          <DetailLine key={id} label={isEmail(comms_type) ? texts.CUSTOMER_EMAIL_ADDRESS : name} value={value} />
        ))}
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  caption: { ...Typography.regularText, paddingVertical: 8, fontSize: 13, lineHeight: 20, color: theme.textMid },
  strongCaption: { ...Typography.boldText, fontSize: 13, color: theme.textHigh },
  /** Fills the space above the buttons. A long list scrolls. */
  page: { flexGrow: 1, height: 0 },
  content: { paddingHorizontal: 14, paddingBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: {
    width: 48,
    height: 48,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.border,
    overflow: 'hidden',
    backgroundColor: theme.colorBGTextHigh,
  },
  logo: { width: 46, height: 46 },
  name: { ...Typography.boldText, flex: 1, fontSize: 17, lineHeight: 24, color: theme.textHigh },
  heading: { ...Typography.boldText, paddingTop: 12, fontSize: 13, lineHeight: 20, color: theme.textMid },
}));
