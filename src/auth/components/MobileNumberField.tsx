import { MobileNumberPrefix } from '@/auth/components/MobileNumberPrefix';
import { signUpTexts } from '@/auth/signUpTexts';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import { ZTTextInput } from '@/ui/components/ZTTextInput';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

interface MobileNumberFieldProps {
  label: string;
  /** As it is shown: "917 123 4567". */
  value: string;
  onInputChange: (text: string) => void;
  onSubmit: () => void;
  error?: string;
  textInputID: string;
}

/** Takes a mobile number behind the country's part. */
export const MobileNumberField = ({
  label,
  value,
  onInputChange,
  onSubmit,
  error,
  textInputID,
}: MobileNumberFieldProps) => {
  const styles = useStyles(build);
  return (
    <ZTTextInput
      label={label}
      placeholder={signUpTexts.MOBILE_NUMBER_PLACEHOLDER}
      value={value}
      onChangeText={onInputChange}
      pattern={MASKED_MOBILE_NUMBER_FORMAT}
      maxLength={MASKED_MOBILE_NUMBER_FORMAT.length}
      keyboardType="numeric"
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      submitBehavior="submit"
      leftComponent={MobileNumberPrefix}
      textInputStyles={value !== '' && styles.number}
      error={error}
      isRequired
      hasClearButton
      onClearText={() => onInputChange('')}
      autoFocus
      isFSMasked
      textInputID={textInputID}
    />
  );
};

const build = (theme: Palette) => ({
  number: { ...Typography.semiBoldText, fontSize: 17, letterSpacing: 0.5, color: theme.lightBGHigh },
});
