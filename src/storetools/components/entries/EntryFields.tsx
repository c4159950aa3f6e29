import { Zoda } from '@/core/appTexts/customerBook';
import { SukiDateTextInput } from '@/storetools/components/customers/SukiDateTextInput';
import { SukiTextInput } from '@/storetools/components/customers/SukiTextInput';
import type { FormControl } from '@/storetools/components/customers/useForm';
import { customerTestIds } from '@/storetools/customerTestIds';

interface EntryFieldsProps {
  control: FormControl;
  setFocus: (name: string) => void;
  /** True if the customer buys on credit. If the customer pays, only the amount can be changed. */
  isCredit: boolean;
  autoFocus?: boolean;
  testID: string;
}

const { formKeys, formLabels, formPlaceHolders } = Zoda;
const ids = customerTestIds.SUKI_UTANG_CREDIT_SCREEN_TEST_ID;
const { DATE_PAYMENT_INPUT_FIELD } = customerTestIds.SUKI_UTANG_PAY_SCREEN_TEST_ID;

/** The fields for the amount, the day and the details of an entry. */
export const EntryFields = ({ control, setFocus, isCredit, autoFocus, testID }: EntryFieldsProps) => (
  <>
    <SukiTextInput
      control={control}
      name={formKeys.amount}
      label={isCredit ? formLabels.utangAmount : formLabels.paymentAmount}
      placeholder={formPlaceHolders.amount}
      keyboardType="decimal-pad"
      required
      autoFocus={autoFocus}
      testID={testID + ids.AMOUNT_INPUT_FIELD}
    />
    <SukiDateTextInput
      control={control}
      name={formKeys.date}
      label={isCredit ? formLabels.dueDate : formLabels.datePayment}
      isAvailCredit={isCredit}
      onSubmitEditing={() => setFocus(formKeys.otherDetails)}
      testID={testID + (isCredit ? ids.DUE_DATE_INPUT_FIELD : DATE_PAYMENT_INPUT_FIELD)}
    />
    {isCredit && (
      <SukiTextInput
        control={control}
        name={formKeys.otherDetails}
        label={formLabels.details}
        placeholder={formPlaceHolders.details}
        required
        testID={testID + ids.DETAILS_INPUT_FIELD}
      />
    )}
  </>
);
