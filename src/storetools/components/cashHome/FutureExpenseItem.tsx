import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { expenseTypes } from '@/contract/cashManager';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { CashManagerExpense } from '@/contract/records/cashManager';
import { appStrings } from '@/core/appStrings';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { usePending } from '@/core/usePending';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { TwoButtons } from '@/storetools/components/cashManager/TwoButtons';
import { runUpdateFutureExpenseAPI } from '@/storetools/requests/cashManager/cashManagerRequests';
import { categoryName } from '@/storetools/rules/cashManager/categoryName';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingDots } from '@/ui/loaders/LoadingDots';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const prefix = ids.CASH_MANAGER_FUTURE_EXPENSE_PREFIX;
const { YES_BTN, NO_BTN, ADDED_AS_EXPENSE_BTN } = ids.CASH_MANAGER_FUTURE_EXPENSE_MODAL;

interface FutureExpenseItemProps {
  item: CashManagerExpense;
  index: number;
  screenName: string;
}

/** Asks whether a planned expense was spent today. "Yes" changes it to a spent expense, and "no" changes nothing. */
export const FutureExpenseItem = ({ item, index, screenName }: FutureExpenseItemProps) => {
  const styles = useStyles();
  const { id, amount, category, details, date = null } = item;
  const [answer, setAnswer] = useState<'spent' | 'notSpent'>();
  const { pending, waitFor } = usePending();
  const isGone = useRef(false);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );

  const report = (button: string) =>
    click_popup_button({
      parameters: {
        'Button Name': button,
        popup_name: popUpNames.CashManager.FutureExpense,
        position: index,
        current_screen_name: screenName,
      },
    });
  const approve = () => {
    report(ButtonNames.CashManager.YES);
    const expense = { amount: String(amount), category, details, date, type: expenseTypes.PREVIOUS };
    return runUpdateFutureExpenseAPI({ ...expense, expenseId: id, deleteDate: date }).then(
      () => {
        setAnswer('spent');
        // If the pop-up closed before this change was saved, load the list of expenses again.
        if (isGone.current) emitAppEvent(appEventChannels.EVENT_RESET_CASH_MANAGER_EXPENSE_LIST);
      },
      () => {},
    );
  };
  const decline = () => {
    report(ButtonNames.CashManager.NO);
    setAnswer('notSpent');
  };

  const foot = () => {
    if (pending) {
      return (
        <View style={styles.foot} accessibilityLiveRegion="polite">
          <LoadingDots />
          <Text style={styles.details}>{pending}</Text>
        </View>
      );
    }
    if (!answer) {
      return (
        <TwoButtons
          filled={{
            label: appStrings.YES,
            onPress: () => void waitFor(texts.SAVING, approve),
            buttonTestID: prefix + YES_BTN,
          }}
          outlined={{ label: appStrings.NO, onPress: decline, buttonTestID: prefix + NO_BTN }}
        />
      );
    }
    const isSpent = answer === 'spent';
    const color = isSpent ? styles.spent.color : styles.notSpent.color;
    return (
      <View style={styles.foot} accessibilityLiveRegion="polite" {...getID(prefix + ADDED_AS_EXPENSE_BTN)}>
        <FAIcon icon={isSpent ? iconNames.CIRCLE_CHECK : iconNames.CIRCLE_XMARK} size={20} color={color} />
        <Text style={[styles.notice, { color }]}>{isSpent ? texts.ADDED_AS_EXPENSE : texts.STILL_PLANNED}</Text>
      </View>
    );
  };
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text style={styles.name}>{categoryName(category)}</Text>
          {details ? <Text style={styles.details}>{details}</Text> : null}
          {date ? <Text style={styles.details}>{formatDate(date, dateFormats.mmmmDdYyyy)}</Text> : null}
        </View>
        <Text style={styles.name}>{getFormattedPesos(amount, true)}</Text>
      </View>
      {foot()}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  item: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  head: { ...Containers.rowBetweenStart, gap: 8 },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  details: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  foot: { ...Containers.rowCenterCenter, gap: 8, minHeight: 44 },
  notice: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1 },
  spent: { color: theme.accentText },
  notSpent: { color: theme.errorText },
}));
