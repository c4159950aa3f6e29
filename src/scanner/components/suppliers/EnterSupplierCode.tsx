import { Text, View } from 'react-native';
import { scannerTexts as texts } from '@/scanner/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface EnterSupplierCodeProps {
  label?: string;
  /** The typed code, or the placeholder. */
  textToDisplay: string | number;
  isError: boolean;
  isEmpty?: boolean;
  message?: string;
  handleToggleSheet?: () => void;
  testID?: string;
}

/** A field that the owner fills with the app's own number keys. */
export const EnterSupplierCode = ({
  label = texts.SUPPLIER_CODE,
  textToDisplay,
  isError,
  isEmpty = false,
  message = '',
  handleToggleSheet,
  testID,
}: EnterSupplierCodeProps) => {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <Text style={styles.label}>{label}</Text>
      <TouchableOpacity
        style={[styles.field, isError && styles.wrong]}
        onPress={handleToggleSheet}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={`${label}, ${textToDisplay}`}
        {...getID(testID)}
      >
        <Text style={[styles.code, isEmpty && styles.placeholder]} numberOfLines={1}>
          {textToDisplay}
        </Text>
      </TouchableOpacity>
      {message ? <Text style={[styles.message, isError && styles.fault]}>{message}</Text> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  column: { gap: 8 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  field: customStyles.textInput.textInputBox(theme, false, true),
  wrong: { borderColor: theme.negativeBase },
  code: { ...Typography.regularText, ...TextSize.lead, letterSpacing: 0.75, color: theme.lightBGHigh },
  placeholder: { color: theme.lightBGLow },
  message: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textLow },
  fault: { color: theme.errorText },
}));
