import { View } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { billTexts as texts } from '@/credit/billTexts';
import { texts as creditTexts } from '@/credit/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';

interface BillSummaryButtonsProps {
  /** Called when the owner presses the button to pay. Without this function, the button isn't shown. */
  handleBillPayment?: () => void;
  handleReportIssue?: () => void;
  showReportIssueOption?: boolean;
  /** True if the owner has begun to pay the bill at a bank. */
  isAtBank?: boolean;
  testID?: string;
}

/** The buttons to pay a bill and to report a problem. The current bill only has a button to pay early. */
export const BillSummaryButtons = ({
  handleBillPayment,
  handleReportIssue,
  showReportIssueOption = true,
  isAtBank = false,
  testID = '',
}: BillSummaryButtonsProps) => {
  const label = isAtBank
    ? texts.GO_ON_AT_BANK
    : showReportIssueOption
      ? creditTexts.LEDRA_PAY_BILL_NOW
      : texts.PAY_EARLY;
  return (
    <View style={styles.buttons}>
      {handleBillPayment && (
        <LargeButton label={label} onPress={handleBillPayment} buttonTestID={`${testID}-${label}`} />
      )}
      {showReportIssueOption && handleReportIssue && (
        <LargeButton
          isPlain
          label={texts.REPORT_ISSUE}
          onPress={handleReportIssue}
          buttonTestID={`${testID}-${ButtonNames.REPORT_ISSUE}`}
        />
      )}
    </View>
  );
};

const styles = { buttons: { gap: 4, paddingVertical: 12, paddingHorizontal: 14 } };
