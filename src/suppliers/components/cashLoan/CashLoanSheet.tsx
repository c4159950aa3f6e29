import { type RefObject, useState } from 'react';
import { Text, View } from 'react-native';
import type { CreditService } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { paySuppliersTestIds } from '@/suppliers/testIds';
import { supplierTexts as texts } from '@/suppliers/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { RadioMark } from '@/ui/fields/RadioMark';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface CashLoanSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  options: readonly Partial<CreditService>[];
  chosen?: Partial<CreditService>;
  onChoose: (option: Partial<CreditService>) => void;
  onContinue: (supplierName: string) => void;
}

const testId = paySuppliersTestIds.CASH_SHEET;

const dateOf = ({ expected_billing_date, display_name }: Partial<CreditService>) =>
  expected_billing_date ? toShortDate(expected_billing_date) : display_name;

/**
 * Asks which supplier gets the cash. If there are several `options`, it also asks when the store will pay the cash
 * back.
 */
export const CashLoanSheet = ({ sheetRef, options, chosen, onChoose, onContinue }: CashLoanSheetProps) => {
  const styles = useStyles();
  const [name, setName] = useState('');
  const supplier = name.trim();
  const goOn = () => {
    setName('');
    onContinue(supplier);
  };
  const hasChoice = options.length > 1;
  return (
    <ZTBottomSheet ref={sheetRef} maxHeight={284 + (hasChoice ? 32 + 48 * options.length : 0)} testID={testId}>
      <View style={styles.sheet}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.WHO_IS_PAID}
        </Text>
        <ZTTextInput
          label={texts.SUPPLIER_NAME}
          value={name}
          onChangeText={setName}
          maxLength={60}
          returnKeyType="done"
          textInputID={`${testId}supplier`}
        />
        {hasChoice && (
          <View accessibilityRole="radiogroup">
            <Text style={styles.label}>{texts.PAY_BACK_ON}</Text>
            {options.map((option) => {
              const isSelected = option.credit_service_option_id === chosen?.credit_service_option_id;
              return (
                <TouchableOpacity
                  key={option.credit_service_option_id}
                  style={styles.option}
                  activeOpacity={0.8}
                  accessibilityRole="radio"
                  aria-checked={isSelected}
                  onPress={() => onChoose(option)}
                  {...getID(`${testId}option-${option.credit_service_option_id}`)}
                >
                  <RadioMark isSelected={isSelected} />
                  <Text style={styles.date}>{dateOf(option)}</Text>
                </TouchableOpacity>
              );
            })}
          </View>
        )}
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={goOn}
          isDisabled={!supplier}
          buttonTestID={`${testId}continue`}
        />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { gap: 16, paddingTop: 20, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  label: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 24, color: theme.textHigh },
  option: { ...Containers.rowStartCenter, gap: 12, minHeight: 48 },
  date: { ...Typography.regularText, ...TextSize.lead, color: theme.textHigh },
}));
