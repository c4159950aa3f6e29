import { Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { toAmountEntry } from '@/core/values/typedAmount';
import { ZTTextInput, type ZTTextInputProps } from '@/ui/fields/ZTTextInput';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface AmountInputProps extends Pick<ZTTextInputProps, 'label' | 'error' | 'textInputID' | 'onFocus' | 'onBlur'> {
  value: string;
  onChange: (amount: string) => void;
}

/** A field for pesos and centavos. */
export const AmountInput = ({ onChange, ...field }: AmountInputProps) => {
  const styles = useStyles();
  return (
    <ZTTextInput
      {...field}
      onChangeText={(text) => onChange(toAmountEntry(text))}
      accessibilityLabel={appStrings.AMOUNT}
      placeholder="0.00"
      keyboardType="decimal-pad"
      maxLength={12}
      leftComponent={() => <Text style={[styles.amount, field.error && styles.wrong]}>{appStrings.PESOS}</Text>}
      textInputStyles={styles.amount}
    />
  );
};

const useStyles = createStyles((theme) => ({
  amount: { ...Typography.boldText, fontSize: 20, color: theme.lightBGHigh },
  wrong: { color: theme.lightBGError },
}));
