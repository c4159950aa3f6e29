import { useRef, useState } from 'react';
import { MobileNumberPrefix, numberStyle } from '@/auth/components/MobileNumberPrefix';
import { formatDate } from '@/core/values/dates';
import type { RegistrationField } from '@/eservices/insurance/rules/insuranceConstants';
import { hasTenDigits } from '@/eservices/insurance/rules/registrationAnswers';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { ChoiceField } from './ChoiceField';
import { Datepicker } from './Datepicker';
import { OwnBirthday } from './OwnBirthday';

interface RegistrationFieldsProps {
  fields: readonly RegistrationField[];
  values: InsuranceDetails;
  onChange: (change: InsuranceDetails) => void;
  /** Gives the first field the focus at the start. */
  autoFocus?: boolean;
}

/** The fields of a registration. After one is filled in, the next one gets the focus. */
export const RegistrationFields = ({ fields, values, onChange, autoFocus = false }: RegistrationFieldsProps) => {
  const entries = useRef<({ focus: () => void } | null)[]>([]);
  const [left, setLeft] = useState<readonly string[]>([]);

  return fields.map((field, index) => {
    const { key, label, kind, isOptional, items: _, sheetTitle: __, ...text } = field;
    const value = values[key];
    const testID = `insurance-${key}`;
    const noteEntry = (entry: { focus: () => void } | null) => {
      entries.current[index] = entry;
    };
    const goOn = () => entries.current[index + 1]?.focus();
    if (kind === 'choice') {
      const choose = (chosen: string) => {
        onChange({ [key]: chosen });
        if (fields[index + 1]?.kind === 'choice') triggerBottomSheetViewState(goOn, 400);
      };
      return <ChoiceField key={key} ref={noteEntry} field={field} value={value} testID={testID} onChange={choose} />;
    }
    if (kind === 'date' || kind === 'ownBirthday') {
      const Field = kind === 'date' ? Datepicker : OwnBirthday;
      const format = kind === 'date' ? 'YYYY-M-D' : undefined;
      return (
        <Field
          key={key}
          label={label}
          rightLabel={isOptional && texts.OPTIONAL}
          date={value}
          onChange={(date) => onChange({ [key]: formatDate(date, format) })}
          isRequired={!isOptional}
          testID={testID}
        />
      );
    }
    const isMobile = kind === 'mobile';
    const isWrong = isMobile && Boolean(value) && left.includes(key) && !hasTenDigits(value);
    const isBeforeText = fields[index + 1]?.kind === undefined && index < fields.length - 1;
    return (
      <ZTTextInput
        key={key}
        {...text}
        ref={noteEntry}
        label={label}
        value={value ?? ''}
        onChangeText={(typed) => onChange({ [key]: typed })}
        isRequired
        hasClearButton
        onClearText={() => onChange({ [key]: '' })}
        autoFocus={autoFocus && index === 0}
        autoCapitalize="words"
        autoCorrect={false}
        leftComponent={isMobile ? () => <MobileNumberPrefix /> : undefined}
        textInputStyles={isMobile && value ? numberStyle : undefined}
        onFocus={() => setLeft((keys) => keys.filter((one) => one !== key))}
        onBlur={() => setLeft((keys) => [...keys, key])}
        error={isWrong ? texts.TEN_DIGITS : ''}
        returnKeyType={index < fields.length - 1 ? 'next' : 'done'}
        submitBehavior={isBeforeText ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={goOn}
        textInputID={testID}
        isFSMasked
      />
    );
  });
};
