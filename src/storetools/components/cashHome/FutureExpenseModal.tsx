import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { close_popup, view_popup } from '@/analytics/events/popups';
import { expenseTypes } from '@/contract/cashManager';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { useTellInFront } from '@/core/screenFocus';
import { useShared } from '@/core/state/sharedContext';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { runGetExpensesByTypeDate } from '@/storetools/requests/cashManager/cashManagerRequests';
import { serviceDay } from '@/storetools/rules/cashManager/expenseForm';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTModal } from '@/ui/modals/ZTModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { FutureExpenseItem } from './FutureExpenseItem';

const prefix = ids.CASH_MANAGER_FUTURE_EXPENSE_PREFIX;
const { TITLE, CLOSE_ICON_BTN } = ids.CASH_MANAGER_FUTURE_EXPENSE_MODAL;
const lastCheck = storageKeys.LAST_CASH_MANAGER_FUTURE_EXPENSE_DATE_CHECKED;

interface FutureExpenseModalProps {
  screenName: string;
  /** Runs when the owner closes the pop-up, or if there is nothing to ask. */
  onClose: () => void;
}

/** Asks once a day, when the cash manager opens, about the expenses that are planned for this day. */
export const FutureExpenseModal = ({ screenName, onClose }: FutureExpenseModalProps) => {
  const styles = useStyles();
  const expenses = useShared(CashManagerContext, ({ futureExpensesToday }) => futureExpensesToday);
  const [isShown, setShown] = useState(false);
  const tellInFront = useTellInFront();
  const about = { parameters: { popup_name: popUpNames.CashManager.FutureExpense, current_screen_name: screenName } };

  const check = async () => {
    if (keyValueStore.get(lastCheck) === serviceDay()) return onClose();
    const due = await runGetExpensesByTypeDate({ type: expenseTypes.FUTURE, date: null });
    // If nothing is planned for today, the service may send the next planned day.
    const isLater = (due.current ?? '') > serviceDay();
    const futureExpensesToday = isLater ? [] : due.expenses;
    updateCashManagerContext({ futureExpensesToday });
    const keep = () => keyValueStore.set(lastCheck, isLater ? serviceDay() : (due.current ?? ''));
    if (!futureExpensesToday.length) {
      keep();
      return onClose();
    }
    tellInFront(() => {
      keep();
      setShown(true);
    });
  };
  useEffect(() => {
    view_popup(about);
    check().catch(onClose);
  }, []);

  const close = () => {
    close_popup(about);
    emitAppEvent(appEventChannels.EVENT_RESET_CASH_MANAGER_EXPENSE_LIST);
    setShown(false);
    onClose();
  };
  if (!isShown) return null;
  return (
    <ZTModal onCloseModal={null} onRequestClose={close} aria-label={texts.DUE_TODAY}>
      <View style={styles.card}>
        <TouchableOpacity
          style={styles.close}
          onPress={close}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
          {...getID(prefix + CLOSE_ICON_BTN)}
        >
          <FAIcon icon={iconNames.XMARK} size={22} color={styles.title.color} />
        </TouchableOpacity>
        <Text style={styles.title} accessibilityRole="header" {...getID(prefix + TITLE)}>
          {texts.DUE_TODAY}
        </Text>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.list}>
          {expenses.map((item, index) => (
            <FutureExpenseItem key={item.id} item={item} index={index} screenName={screenName} />
          ))}
        </ScrollView>
      </View>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    width: '80%',
    maxWidth: 420,
    maxHeight: '95%',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  close: { alignSelf: 'flex-end', padding: 11 },
  title: {
    ...Typography.boldText,
    ...TextSize.title,
    marginHorizontal: 20,
    textAlign: 'center',
    color: theme.textHigh,
  },
  scroll: { flexGrow: 0 },
  list: { gap: 8, padding: 14 },
}));
