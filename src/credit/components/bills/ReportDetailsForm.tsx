import { FormFieldType } from '@/contract/eServices';
import { MyLedraIcons } from '@/credit/components/MyLedraIcons';
import { LedraReportIssue } from '@/credit/rules/content/reportIssue';
import { ZTCalendar } from '@/ui/fields/ZTCalendar';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';

interface ReportDetailsFormProps {
  /** The values, with the names of the fields as keys. */
  formValues?: Readonly<Record<string, string>>;
  onChangeText?: (value: string, name: string) => void;
  testID?: string;
}

/** The form for a payment that the owner made to a rider: the amount, the rider's name and the day. */
export const ReportDetailsForm = ({ formValues = {}, onChangeText, testID = '' }: ReportDetailsFormProps) =>
  LedraReportIssue.details.formFields.map(({ name, label, icon }, position) =>
    name === FormFieldType.DATE ? (
      <ZTCalendar
        key={name}
        data={{ label, value: formValues[name] }}
        position={position}
        leftComponent={<MyLedraIcons iconName={icon} />}
        isTodayMaxDate
        onDataEntry={({ value = '' }) => onChangeText?.(value, name)}
        ztCalendarID={testID}
      />
    ) : (
      <ZTTextInput
        key={name}
        label={label}
        value={formValues[name] ?? ''}
        onChangeText={(value) => onChangeText?.(value, name)}
        keyboardType={name === FormFieldType.AMOUNT ? 'decimal-pad' : 'default'}
        leftComponent={icon && (() => <MyLedraIcons iconName={icon} />)}
        textInputID={testID}
      />
    ),
  );
