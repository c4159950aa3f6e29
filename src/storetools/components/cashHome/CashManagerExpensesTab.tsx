import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { expenseTypes } from '@/contract/cashManager';
import { screenNames } from '@/contract/names/screenNames';
import { useShared } from '@/core/state/sharedContext';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import { CashManagerContext, updateCashManagerContext } from '@/storetools/state/cashManagerContext';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const { PREVIOUS_BTN, FUTURE_BTN } = ids.CASH_MANAGER_HOME_SCREEN;
const tabs = [
  { id: expenseTypes.PREVIOUS, label: texts.SPENT, testID: ids.CASH_MANAGER_HOME_PREFIX + PREVIOUS_BTN },
  { id: expenseTypes.FUTURE, label: texts.PLANNED, testID: ids.CASH_MANAGER_HOME_PREFIX + FUTURE_BTN },
];

const CashManagerExpensesTabItem = ({ tabItem: { id, label, testID } }: { tabItem: (typeof tabs)[number] }) => {
  const styles = useStyles();
  const isActive = useShared(CashManagerContext, ({ activeExpensesTab }) => activeExpensesTab === id);
  const count = useShared(CashManagerContext, ({ activeExpenseTabItemLength }) => activeExpenseTabItemLength);
  const open = () => {
    click_button({
      parameters: { 'Button Name': label, current_screen_name: screenNames.CashManager.CashManagerHome },
    });
    updateCashManagerContext({ activeExpensesTab: id });
  };
  return (
    <TouchableOpacity
      style={[styles.tab, isActive && styles.activeTab]}
      activeOpacity={0.8}
      onPress={open}
      disabled={isActive}
      accessibilityRole="tab"
      aria-selected={isActive}
      {...getID(testID)}
    >
      <Text style={[styles.label, isActive && styles.activeLabel]}>
        {isActive && count ? `${label} (${count})` : label}
      </Text>
    </TouchableOpacity>
  );
};

/** The tabs for spent and planned expenses. */
export const CashManagerExpensesTab = () => (
  <View style={useStyles().tabs}>
    {tabs.map((tab) => (
      <CashManagerExpensesTabItem key={tab.id} tabItem={tab} />
    ))}
  </View>
);

const useStyles = createStyles((theme) => ({
  tabs: { flexDirection: 'row', gap: 8, marginHorizontal: 14 },
  tab: { ...Containers.columnCenterCenter, flex: 1, minHeight: 44, borderRadius: 22, backgroundColor: theme.highlight },
  activeTab: { backgroundColor: theme.primaryBase },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  activeLabel: { color: theme.colorBGTextHigh },
}));
