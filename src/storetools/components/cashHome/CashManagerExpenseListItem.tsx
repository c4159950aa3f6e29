import { memo } from 'react';
import { Text, View } from 'react-native';
import { click_item_card } from '@/analytics/events/browsing';
import { expenseTypes } from '@/contract/cashManager';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { CashManagerExpense } from '@/contract/records/cashManager';
import { navigate } from '@/core/navigation';
import { getFormattedPesos } from '@/core/values/money';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { categoryName } from '@/storetools/rules/cashManager/categoryName';
import { toForm } from '@/storetools/rules/cashManager/expenseForm';
import { updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const prefix = ids.CASH_MANAGER_HOME_PREFIX;
const { EXPENSE_NAME_TXT, EXPENSE_AMOUNT_TXT } = ids.CASH_MANAGER_HOME_SCREEN;

/** An expense in the list. The owner can open a planned expense to change or delete it. */
export const CashManagerExpenseListItem = memo(({ expenseitem }: { expenseitem: CashManagerExpense }) => {
  const styles = useStyles();
  const { id, amount, type, date, category, details } = expenseitem;
  const isEditable = type === expenseTypes.FUTURE;
  const open = () => {
    click_item_card({
      parameters: {
        id,
        amount,
        type,
        date,
        category,
        details,
        searchString: null,
        current_screen_name: screenNames.CashManager.CashManagerHome,
      },
    });
    updateCashManagerContext(toForm(expenseitem));
    navigate('CashManagerExpenseForm', { formType: 'edit' });
  };
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      onPress={open}
      disabled={!isEditable}
      accessibilityRole={isEditable ? 'button' : undefined}
    >
      <View style={styles.words}>
        <Text style={styles.name} {...getID(prefix + EXPENSE_NAME_TXT)}>
          {categoryName(category)}
        </Text>
        {details ? <Text style={styles.details}>{details}</Text> : null}
      </View>
      <Text style={styles.amount} {...getID(prefix + EXPENSE_AMOUNT_TXT)}>
        {getFormattedPesos(amount)}
      </Text>
      {isEditable && <FAIcon icon={iconNames.RIGHT_ARROW} size={16} color={styles.arrow.color} />}
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 8,
    minHeight: 40,
    marginHorizontal: 14,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderColor: theme.borderTertiary,
  },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  details: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  amount: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  arrow: { color: theme.textDisabled },
}));
