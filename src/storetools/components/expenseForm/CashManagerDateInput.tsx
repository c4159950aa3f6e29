import { Text, View } from 'react-native';
import { select_checkbox } from '@/analytics/events/popups';
import { expenseTypes } from '@/contract/cashManager';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { useShared } from '@/core/state/sharedContext';
import { dateFormats } from '@/core/values/dateFormats';
import { formatCurrentLocalDate, formatDate } from '@/core/values/dates';
import { pickDate } from '@/platform/device/datePicker';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { generateMinMaxExpenseDate } from '@/storetools/rules/cashManager/expenseForm';
import { CashManagerContext, fillExpenseForm, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconLabel } from '@/ui/components/IconLabel';
import { RadioMark } from '@/ui/fields/RadioMark';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const { PREVIOUS, FUTURE } = expenseTypes;
const prefix = ids.CASH_MANAGER_ADD_CASH_EXPENSE_PREFIX;
const { DATE_TODAY, FUTURE_EXPENSE, DATE_PICKER } = ids.CASH_MANAGER_ADD_EXPENSE_SCREEN;

const choose = async () => {
  const { formDate } = CashManagerContext.get();
  const { minimumDate, maximumDate } = generateMinMaxExpenseDate({ startdate: new Date() });
  const date = await pickDate({
    value: formDate ? new Date(`${formDate}T00:00:00`) : undefined,
    earliest: minimumDate,
    latest: maximumDate,
  });
  if (date) fillExpenseForm('date', { formDate: formatDate(date) });
};

const Calendar = () => {
  const { lightBGError, lightBGLow } = useTheme();
  const isWrong = useShared(CashManagerContext, ({ formErrors }) => Boolean(formErrors?.date));
  return <FAIcon icon={iconNames.CALENDAR} size={20} color={isWrong ? lightBGError : lightBGLow} />;
};

/** A field for the day of an expense: today or a later day. */
export const CashManagerDateInput = ({ screenName }: { screenName: string }) => {
  const styles = useStyles();
  const type = useShared(CashManagerContext, ({ formDateType }) => formDateType);
  const date = useShared(CashManagerContext, ({ formDate }) => formDate);
  const error = useShared(CashManagerContext, ({ formErrors }) => formErrors?.date) ?? '';
  const isPlanned = type === FUTURE;
  const shownDate = date ? formatDate(date, dateFormats.mmmmDdYyyy) : '';

  const choice = (id: string, position: number, label: string, suffix: string) => {
    const press = () => {
      fillExpenseForm('date', { formDate: id === PREVIOUS ? formatCurrentLocalDate() : null });
      select_checkbox({ parameters: { position, current_screen_name: screenName } });
      if (id !== type) updateCashManagerContext({ formDateType: id, formCategory: null, formCategoryDetails: null });
    };
    return (
      <TouchableOpacity
        style={styles.choice}
        activeOpacity={0.8}
        onPress={press}
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={id === type}
        {...getID(prefix + suffix)}
      >
        <Text style={styles.label}>{label}</Text>
        <RadioMark isSelected={id === type} />
      </TouchableOpacity>
    );
  };
  // If the owner has chosen "today", the form keeps that day even after midnight.
  const today = type === PREVIOUS && shownDate ? shownDate : formatDate(new Date(), dateFormats.mmmmDdYyyy);
  return (
    <View style={styles.input}>
      <Text style={styles.caption}>{appStrings.DATE}</Text>
      <View style={styles.card} accessibilityRole="radiogroup">
        {choice(PREVIOUS, 1, texts.TODAY + today, DATE_TODAY)}
        <View style={styles.line} />
        {choice(FUTURE, 2, texts.LATER, FUTURE_EXPENSE)}
        <ZTFakeTextInput
          value={isPlanned ? shownDate : ''}
          placeholder={texts.CHOOSE_DAY}
          onPress={choose}
          isDisabled={!isPlanned}
          error={isPlanned ? error : ''}
          rightComponent={Calendar}
          containerStyles={styles.field}
          fakeTextInputId={prefix + DATE_PICKER}
        />
      </View>
      {error && !isPlanned ? (
        <IconLabel
          source={iconNames.CIRCLE_EXCLAMATION}
          size={16}
          color={styles.error.color}
          label={error}
          textStyle={styles.error}
          containerStyle={styles.errorRow}
        />
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  input: { paddingBottom: 18 },
  caption: { ...Typography.semiBoldText, ...TextSize.row, paddingBottom: 4, paddingLeft: 4, color: theme.textMid },
  card: { ...cardEdge(theme), padding: 12, paddingTop: 0 },
  choice: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 50 },
  label: { ...Typography.titleText, flex: 1, lineHeight: 20, color: theme.textHigh },
  line: { height: 1, backgroundColor: theme.borderTertiary },
  field: { paddingTop: 0, paddingBottom: 0 },
  errorRow: { gap: 6, paddingTop: 4, paddingLeft: 4 },
  error: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.errorText },
}));
